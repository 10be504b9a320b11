// `npm test`: everything that must hold before a change lands. `npm test unit journeys` runs some of it.
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from './chromium.ts';

interface Step {
  readonly name: string;
  readonly args: readonly string[];
  /** Its program writes a report of single tests. */
  readonly countsTests?: true;
}

const bin = (name: string) => `node_modules/.bin/${name}`;

/** What needs the whole machine comes after what runs side by side. */
const rounds: readonly (readonly Step[])[] = [
  [
    { name: 'types', args: [bin('tsc')] },
    { name: "phones' types", args: [bin('tsc'), '-p', 'tsconfig.phone.json'] },
    { name: 'lint', args: [bin('biome'), 'check', '.'] },
    { name: 'manifests', args: ['scripts/manifests.ts'] },
    { name: 'text accessors', args: ['scripts/l10n.ts', '--check'] },
    { name: 'texts', args: ['scripts/l10n-check.ts'] },
  ],
  [{ name: 'gallery', args: ['gallery/run.ts'] }],
  [{ name: 'unit', args: [bin('vitest'), 'run'], countsTests: true }],
  [{ name: 'journeys', args: [bin('vitest'), 'run', '-c', 'e2e/vitest.config.ts'], countsTests: true }],
];

const reports = mkdtempSync(join(tmpdir(), 'tiro-check-'));
const wanted = process.argv.slice(2);
let passed = 0;
let failed = 0;

async function run(step: Step): Promise<void> {
  const report = join(reports, `${step.name}.json`);
  const reporters = step.countsTests
    ? ['--reporter=default', '--reporter=json', `--outputFile=${report}`]
    : [];
  const startedAt = performance.now();
  const { code, output } = await execute([...step.args, ...reporters]);
  const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
  console.log(`${code === 0 ? '✓' : '✗'} ${step.name} (${seconds} s)`);
  if (code !== 0) console.log(output);
  const counts = step.countsTests ? readCounts(report) : undefined;
  passed += counts?.passed ?? (code === 0 ? 1 : 0);
  failed += counts?.failed || (code === 0 ? 0 : 1);
}

function execute([program = '', ...args]: readonly string[]): Promise<{ code: number; output: string }> {
  const isScript = program.endsWith('.ts');
  const child = isScript ? spawn(process.execPath, [program, ...args]) : spawn(program, args);
  let output = '';
  const keep = (chunk: Buffer) => {
    output += chunk;
  };
  child.stdout.on('data', keep);
  child.stderr.on('data', keep);
  return new Promise((resolve) => child.on('close', (code) => resolve({ code: code ?? 1, output })));
}

function readCounts(report: string): { passed: number; failed: number } | undefined {
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    return { passed: numPassedTests, failed: numFailedTests };
  } catch {
    return undefined; // The program ended before it ran a test.
  }
}

process.env.CHROMIUM = chromium();
for (const round of rounds) {
  await Promise.all(round.filter(({ name }) => wanted.length === 0 || wanted.includes(name)).map(run));
}
rmSync(reports, { recursive: true });
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed > 0 ? 1 : 0;
