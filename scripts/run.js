// Installs what is missing, then runs a program of the project on the project's own Node.
// Plain JavaScript, since it begins on the machine's Node.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { isDeepStrictEqual } from 'node:util';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const node = join(root, 'node_modules/node/bin/node');

function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (error) console.error(`${command}: ${error.message}`);
  return status ?? 1;
}

/** Whether each package from outside is there as the lock file says; other systems' parts may be missing. */
function areInstalled() {
  const read = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  const installed = existsSync(node) ? read('node_modules/.package-lock.json') : {};
  return Object.entries(read('package-lock.json')).every(([place, wanted]) => {
    const present = installed[place];
    const isOurs = !place.includes('node_modules/');
    return isOurs || (present ? isDeepStrictEqual(present, wanted) : wanted.optional);
  });
}

function installPackages() {
  if (areInstalled()) return;
  console.log('Installing packages …');
  if (run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']) !== 0) process.exit(1);
  // Some npm settings skip install steps; this one brings the Node that the project runs on.
  if (!existsSync(node) && run('npm', ['rebuild', 'node', '--foreground-scripts']) !== 0) process.exit(1);
}

installPackages();

const [program, ...rest] = process.argv.slice(2);
const path = `${dirname(node)}:${join(root, 'node_modules/.bin')}:${process.env.PATH}`;
const env = {
  ...process.env,
  PATH: path,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
};
process.exit(run(node, [program, ...rest], { env }));
