// Installs what is missing, then runs a program of the project on the project's own Node.
// Plain JavaScript, since it begins on the machine's Node.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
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
  const list = 'node_modules/.package-lock.json';
  const installed = existsSync(node) && existsSync(join(root, list)) ? read(list) : {};
  return Object.entries(read('package-lock.json')).every(([place, wanted]) => {
    const present = installed[place];
    const isOurs = !place.includes('node_modules/');
    return isOurs || (present ? isDeepStrictEqual(present, wanted) : wanted.optional);
  });
}

/** Waits until no other command installs here: each would take away what the other brings. */
function takeTurn() {
  const turn = join(tmpdir(), `installing${root.replaceAll(/\W/g, '-')}`);
  for (;;) {
    try {
      writeFileSync(turn, String(process.pid), { flag: 'wx' });
      return () => rmSync(turn, { force: true });
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
      // Who was ended meanwhile left it behind.
      if (!isRunning(turn)) rmSync(turn, { force: true });
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 500);
    }
  }
}

function isRunning(turn) {
  try {
    return process.kill(Number(readFileSync(turn, 'utf8')), 0);
  } catch {
    return false;
  }
}

function installPackages() {
  if (areInstalled()) return;
  const leave = takeTurn();
  if (!areInstalled()) install();
  leave();
}

function install() {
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
