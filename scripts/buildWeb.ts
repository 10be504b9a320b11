import { spawnSync } from 'node:child_process';
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { withoutEval } from './withoutEval.ts';

const root = join(import.meta.dirname, '..');

/** Builds an Expo project for the browser as it is released. */
export function buildWeb(project: string, folder: string): void {
  const args = [join(root, 'node_modules/expo/bin/cli'), 'export', '-p', 'web', '--output-dir', folder];
  const { status, stdout, stderr } = spawnSync(process.execPath, args, {
    cwd: project,
    env: { ...process.env, CI: '1' },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`${project} does not build:\n${stdout}${stderr}`);
  fetchAhead(folder);
  for (const name of globSync('build/face_detection/*_bin.js', { cwd: folder }))
    change(join(folder, name), withoutEval);
}

function change(file: string, edit: (text: string) => string): void {
  writeFileSync(file, edit(readFileSync(file, 'utf8')));
}

/** The main chunk asks for the app only once it runs. The page names both, so that they are read side by side. */
function fetchAhead(folder: string): void {
  const scripts = globSync('_expo/static/js/web/startApp-*.js', { cwd: folder }).map(
    (chunk) => `<script src="/${chunk}" defer></script>\n`,
  );
  change(join(folder, 'index.html'), (page) => page.replace('</body>', `${scripts.join('')}</body>`));
}
