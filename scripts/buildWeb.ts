import { spawnSync } from 'node:child_process';
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { compileAhead } from './compileAhead.ts';
import { mergeChunks } from './mergeChunks.ts';
import { withoutEval } from './withoutEval.ts';

const root = join(import.meta.dirname, '..');

/** Builds an Expo project for the browser as it is released, with what the command line asks of the bundler. */
export function buildWeb(project: string, folder: string): void {
  const cli = join(root, 'node_modules/expo/bin/cli');
  const maps = process.argv.filter((it) => it === '--source-maps');
  const args = [cli, 'export', '-p', 'web', '--output-dir', folder, ...maps];
  const { status, stdout, stderr } = spawnSync(process.execPath, args, {
    cwd: project,
    env: { ...process.env, CI: '1' },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`${project} does not build:\n${stdout}${stderr}`);
  // Other projects are a single chunk.
  if (globSync('_expo/static/js/web/startApp-*.js', { cwd: folder }).length > 0) {
    fetchAhead(folder);
    mergeChunks(folder);
  }
  for (const name of globSync('_expo/static/js/web/*.js', { cwd: folder }))
    change(join(folder, name), compileAhead);
  for (const name of globSync('build/face_detection/*_bin.js', { cwd: folder }))
    change(join(folder, name), withoutEval);
}

function change(file: string, edit: (text: string) => string): void {
  writeFileSync(file, edit(readFileSync(file, 'utf8')));
}

/** What is asked for until a new customer's first page is there, besides the app itself. */
const firstPage = ['OnboardingCarouselScreen', 'showStartProblem', 'L10nTiroUi'];

/**
 * Chunks ask for each other only once they run. The page names those of the start, so that the app's are read at
 * once, and those of the first page and its texts all come together (`showApp.web.ts`).
 */
function fetchAhead(folder: string): void {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const named = new Set(page.match(/\/_expo[^"]+\.js/g));
  const find = (pattern: RegExp) =>
    [...named].flatMap((file) => readFileSync(join(folder, file), 'utf8').match(pattern) ?? []);
  /** An import lists the files that it needs, its own first. */
  const add = (name: string): readonly string[] => {
    const [list] = find(new RegExp(`\\["[^"]*/${name}-[^\\]]*\\]`, 'g'));
    if (list === undefined) throw new Error(`The start waits for ${name}, which it does not import`);
    const files = (JSON.parse(list) as string[]).filter((file) => !named.has(file));
    for (const file of files) named.add(file);
    return files;
  };

  const scripts = add('startApp').map((file) => `<script src="${file}" defer></script>`);
  const next = [...firstPage.flatMap(add), ...new Set(find(/\/_expo[^"]+\/vi_VN-\w+\.js/g))].map(
    (file) => `<link data-next as="fetch" crossorigin href="${file}" />`,
  );
  writeFileSync(
    join(folder, 'index.html'),
    page.replace('</body>', `${[...scripts, ...next].join('\n')}\n</body>`),
  );
}
