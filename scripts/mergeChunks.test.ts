/*
 * Checks `mergeChunks` against a small made-up web build on the disk. Each test calls `build`,
 * which writes scripts, a page and perhaps source maps into one temporary folder, merges them
 * there and gives the names of the scripts that are left. The tests then read those files back
 * from the same folder. It is emptied after each test, so no build sees the files of another
 * unless a test builds twice.
 */
import { randomBytes } from 'node:crypto';
import { globSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test } from 'vitest';
import { mergeChunks } from './mergeChunks.ts';

const folder = mkdtempSync(join(tmpdir(), 'tiro-chunks-'));
// Without `force` this throws if the folder is gone, so each test has to call `build`, which makes
// it anew.
afterEach(() => rmSync(folder, { recursive: true }));

const place = '/_expo/static/js/web/';
/**
 * `first` becomes `first-first000….js`, with 32 characters after the hyphen: `mergeChunks` cuts
 * off just such a tail before it adds its own hash.
 */
const nameOf = (name: string) => `${name}-${name.padEnd(32, '0')}.js`;
const ending = '(function(){var k="__expo_chunk_completion__";})();';

interface Build {
  readonly hasMaps?: boolean;
  readonly end?: string;
  /** What the page names for the first screen. */
  readonly next?: readonly string[];
}

/** Two screens that need the same two files, and a third that needs one of them. */
function build({ hasMaps = false, end = ending, next = [] }: Build = {}): readonly string[] {
  mkdirSync(join(folder, place), { recursive: true });
  const listOf = (...names: string[]) => JSON.stringify(names.map((name) => place + nameOf(name)));
  const chunks = {
    main: `__d(0,{"paths":{"1":${listOf('first', 'kit', 'forms')},"2":${listOf('second', 'forms', 'kit')},"5":${listOf('third', 'kit')}}});`,
    first: `__d(1);\n${end}`,
    second: `__d(2);\n${end}`,
    third: `__d(5);\n${end}`,
    kit: `__d(3);\n${end}`,
    forms: `__d(4);\n${end}`,
  };
  // Long enough to make a file too large for others.
  const note = `\n//# debugId=${randomBytes(30_000).toString('hex')}`;
  // The note's 60,000 random hex digits still take about 30,000 bytes when compressed. Were they
  // counted, `kit` and `forms` would stay apart: two shared imports spare only 2 × 8000.
  for (const [name, text] of Object.entries(chunks)) {
    const path = join(folder, place, nameOf(name));
    writeFileSync(path, hasMaps ? text + note : text);
    if (hasMaps) writeFileSync(`${path}.map`, '{"version":3,"sources":[],"mappings":""}');
  }
  // Each link has a line of its own, since `mergeChunks` drops repeated lines whole.
  const links = next.map((name) => `<link data-next href="${place}${nameOf(name)}" />`);
  const page = [`<script src="${place}${nameOf('main')}" defer></script>`, ...links].join('\n');
  writeFileSync(join(folder, 'index.html'), page);
  mergeChunks(folder);
  return globSync('*.js', { cwd: join(folder, place) }).sort();
}

test('what two screens need comes in one file, and each import names it once', () => {
  const files = build();
  const textOf = (file: string) => readFileSync(join(folder, place, file), 'utf8');
  const shared = files.filter((file) => /__d\([34]\)/.test(textOf(file)));
  expect(shared).toHaveLength(1);
  expect(textOf(shared[0] ?? '').match(/__expo_chunk_completion__/g)).toHaveLength(1);
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const main = files.find((file) => page.includes(file)) ?? '';
  const lists = [...textOf(main).matchAll(/"\d":(\[.*?\])/g)].map(([, list = '']) => JSON.parse(list));
  // Import 1 listed three files. Those that became one now have the same name, which may stand
  // there only once.
  for (const list of lists) {
    expect(list.filter((file: string) => file.endsWith(shared[0] ?? ''))).toHaveLength(1);
    for (const file of list) expect(files).toContain(file.slice(place.length));
  }
});

test('the first page comes in one file, with nothing that it does not need', () => {
  const files = build({ next: ['first', 'third'] });
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  // `main` is named by `src`, not `href`, and so isn't counted here.
  const [first = '', ...others] = files.filter((file) => page.includes(`href="${place}${file}"`));
  expect(others).toEqual([]);
  const text = readFileSync(join(folder, place, first), 'utf8');
  expect(text.match(/__d\(\d/g)?.sort()).toEqual(['__d(1', '__d(5']);
});

test('a build with source maps has the files of the release, whose errors it explains', () => {
  const release = build();
  // Otherwise the second build would take the merged files of the first for chunks too.
  rmSync(join(folder, place), { recursive: true });
  expect(build({ hasMaps: true })).toEqual(release);
});

test('files that the bundler ends in another way fail the build', () => {
  // Without the known ending each chunk is a kind of its own, so as many are left as there were.
  expect(() => build({ end: 'done();' })).toThrow('none of them can be merged');
});
