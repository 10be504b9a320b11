// `npm test`: everything that must hold before a change lands.
// `npm test unit phones` runs some of its steps, `npm test sarvo_lock e2e/lock.test.ts` the tests of some places.
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from './chromium.ts';
import { findTests } from './findTests.ts';

/**
 * One program to run; `rounds` decides what it may run beside.
 */
interface Step {
  readonly name: string;
  readonly args: readonly string[];
  /** Needs Chromium, which is installed where there is none. */
  readonly isInBrowser?: true;
  /** Its program runs single tests, takes paths of them, and writes a report with these options. */
  readonly tests?: { readonly folders: readonly string[]; readonly report: readonly string[] };
}

const bin = (name: string) => `node_modules/.bin/${name}`;

/**
 * The default reporter keeps output for people, while the JSON one goes to the file that
 * `readCounts` reads.
 */
const vitestReport = ['--reporter=default', '--reporter=json'];

/** What needs the whole machine comes after what runs side by side. */
const rounds: readonly (readonly Step[])[] = [
  [
    { name: 'types', args: [bin('tsc')] },
    { name: "phones' types", args: [bin('tsc'), '-p', 'phone'] },
    { name: 'lint', args: [bin('biome'), 'check', '.'] },
    { name: 'structure', args: ['scripts/manifests.ts'] },
    { name: "Android's manifest", args: ['scripts/androidManifest.ts'] },
    { name: 'text accessors', args: ['scripts/l10n.ts', '--check'] },
    { name: 'texts', args: ['scripts/l10n-check.ts'] },
  ],
  [{ name: 'gallery', args: ['gallery/run.ts'], isInBrowser: true }],
  [
    {
      name: 'unit',
      args: [bin('vitest'), 'run'],
      tests: { folders: ['packages', 'sandbox', 'scripts'], report: vitestReport },
    },
  ],
  [
    {
      name: 'phones',
      args: [bin('jest'), '-c', 'phone/jest.config.cjs', '--forceExit'],
      tests: { folders: ['phone'], report: ['--json'] },
    },
  ],
  [
    {
      name: 'journeys',
      args: [bin('vitest'), 'run', '-c', 'e2e/vitest.config.ts'],
      isInBrowser: true,
      tests: { folders: ['e2e'], report: vitestReport },
    },
  ],
];

/**
 * A new folder for each run, so a report found there can only come from this run.
 */
const reports = mkdtempSync(join(tmpdir(), 'tiro-check-'));
let passed = 0;
let failed = 0;

async function run({ name, args, isInBrowser, tests }: Step, paths: readonly string[] = []): Promise<void> {
  // Set before the program is spawned, because the child inherits this environment.
  if (isInBrowser) process.env.CHROMIUM = chromium();
  const report = join(reports, `${name}.json`);
  // Only steps that run single tests write a report. The others are judged by their exit code and
  // count as one.
  const reporting = tests ? [...tests.report, `--outputFile=${report}`] : [];
  const startedAt = performance.now();
  const { code, output } = await execute([...args, ...reporting, ...paths]);
  const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  // The output of a step that passes is not shown.
  if (code !== 0) console.log(output);
  const counts = tests ? readCounts(report) : undefined;
  for (const shaky of counts?.shaky ?? []) console.log(`  passed only at the second try: ${shaky}`);
  passed += counts?.passed ?? (code === 0 ? 1 : 0);
  // `||` and not `??`, because a report may count 0 failures although the program ended badly: 120
  // passed, 0 failed and exit code 1 still add one failure, so the whole run fails.
  failed += counts?.failed || (code === 0 ? 0 : 1);
}

function execute([program = '', ...args]: readonly string[]): Promise<{ code: number; output: string }> {
  // Scripts in TypeScript are run by the same Node.js as this one; anything else is started as a
  // program itself.
  const isScript = program.endsWith('.ts');
  const child = isScript ? spawn(process.execPath, [program, ...args]) : spawn(program, args);
  let output = '';
  const keep = (chunk: Buffer) => {
    output += chunk;
  };
  child.stdout.on('data', keep);
  child.stderr.on('data', keep);
  // Waits for `close`, when both output streams have ended, so no last lines are lost. A program
  // killed by a signal has no code and counts as 1.
  return new Promise((resolve) => child.on('close', (code) => resolve({ code: code ?? 1, output })));
}

interface Counts {
  readonly passed: number;
  readonly failed: number;
  /** Which tests failed first, and why. */
  readonly shaky: readonly string[];
}

interface TestResult {
  readonly fullName: string;
  readonly status: string;
  readonly failureMessages: readonly string[];
}

/**
 * Without a readable report the result is undefined, and `run` falls back to the exit code.
 */
function readCounts(report: string): Counts | undefined {
  try {
    const { numPassedTests, numFailedTests, testResults } = JSON.parse(readFileSync(report, 'utf8'));
    const results: readonly TestResult[] = testResults.flatMap(
      (file: { readonly assertionResults: readonly TestResult[] }) => file.assertionResults,
    );
    // A test that passed but still has failure messages failed at an earlier try.
    const shaky = results
      .filter(({ status, failureMessages }) => status === 'passed' && failureMessages.length > 0)
      .map(({ fullName, failureMessages }) => `${fullName}\n${failureMessages.join('\n')}`);
    return { passed: numPassedTests, failed: numFailedTests, shaky };
  } catch {
    return undefined; // The program ended before it ran a test.
  }
}

/** Steps by name, tests by place. A place's tests run with the step that they belong to. */
function choose(wanted: readonly string[]): (step: Step) => readonly string[] | undefined {
  // An empty list means the whole step, and `undefined` means to leave it out. Without arguments,
  // every step runs whole.
  if (wanted.length === 0) return () => [];
  const names = rounds.flat().map(({ name }) => name);
  // Whatever is not the name of a step is looked up as a place of tests. `npm test unit
  // e2e/lock.test.ts` runs all of `unit`, and of `journeys` only that file.
  const files = wanted.filter((it) => !names.includes(it)).flatMap(findTests);
  return ({ name, tests }) => {
    if (wanted.includes(name)) return [];
    // The slash keeps the folder `phone` from also claiming files of a folder such as `phones`.
    // Steps without `tests` never match a place.
    const own = files.filter((file) => tests?.folders.some((folder) => file.startsWith(`${folder}/`)));
    return own.length > 0 ? own : undefined;
  };
}

const chosen = choose(process.argv.slice(2));
for (const round of rounds) {
  // Steps of a round run side by side, and the next round waits for all of them, even if some
  // failed. A round with nothing chosen is over at once.
  await Promise.all(
    round.map(async (step) => {
      const paths = chosen(step);
      if (paths) await run(step, paths);
    }),
  );
}
rmSync(reports, { recursive: true });
console.log(`${passed} passed, ${failed} failed`);
// Sets the code instead of exiting, so that output still being written is not cut off.
process.exitCode = failed > 0 ? 1 : 0;
