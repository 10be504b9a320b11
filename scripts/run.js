// Installs what is missing, then runs a program of the project on the project's own Node.
// Plain JavaScript, since it begins on the machine's Node.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const node = join(root, 'node_modules/node/bin/node');
const installed = join(root, 'node_modules/.package-lock.json');

function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (error) console.error(`${command}: ${error.message}`);
  return status ?? 1;
}

/** Installs the packages unless they are there and no older than the lock file. */
function installPackages() {
  const isCurrent =
    existsSync(node) &&
    existsSync(installed) &&
    statSync(installed).mtimeMs >= statSync(join(root, 'package-lock.json')).mtimeMs;
  if (isCurrent) return;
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
