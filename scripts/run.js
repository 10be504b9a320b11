// Installs what is missing, then runs a program of the project on a Node that reads TypeScript.
// Plain JavaScript, since it begins on whichever Node the machine has.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { isDeepStrictEqual } from 'node:util';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const npmsNode = join(root, 'node_modules/node/bin/node');

function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (error) console.error(`${command}: ${error.message}`);
  return status ?? 1;
}

/** Holds the number of the process that installs here. */
const turn = join(tmpdir(), `installing${root.replaceAll(/\W/g, '-')}`);

/**
 * What it says is no output of the program, which others may read. Stopped, it goes on for a while, and clears away what
 * is there: so it says itself that it runs.
 */
const npm = (...args) =>
  run('sh', ['-c', 'echo $$ > "$0"; exec npm "$@"', turn, ...args], { stdio: [0, 2, 2] });

/** Whether each package from outside is there as the lock file says; other systems' parts may be missing. */
function areInstalled() {
  const read = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  const list = 'node_modules/.package-lock.json';
  const installed = existsSync(join(root, list)) ? read(list) : {};
  return Object.entries(read('package-lock.json')).every(([place, wanted]) => {
    const present = installed[place];
    const isOurs = !place.includes('node_modules/');
    return isOurs || (present ? isDeepStrictEqual(present, wanted) : wanted.optional);
  });
}

/** Waits until no other command installs here: each would take away what the other brings. */
function takeTurn() {
  let isTold = false;
  for (;;) {
    try {
      writeFileSync(turn, String(process.pid), { flag: 'wx' });
      return () => rmSync(turn, { force: true });
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
      // Who was ended meanwhile left it behind.
      if (!isRunning()) rmSync(turn, { force: true });
      else if (!isTold) console.error('Waiting for an earlier command, which still installs packages …');
      isTold = true;
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 500);
    }
  }
}

function isRunning() {
  try {
    return process.kill(Number(readFileSync(turn, 'utf8')), 0);
  } catch {
    return false;
  }
}

function installUnless(isThere, install) {
  if (isThere()) return;
  const leave = takeTurn();
  if (!isThere()) install();
  leave();
}

function installPackages() {
  console.error('Installing packages …');
  // The only step that a package needs is that of `node`, and only here and there (`chooseNode`).
  if (npm('ci', '--ignore-scripts', '--no-audit', '--no-fund', '--loglevel=error') !== 0) process.exit(1);
}

const readsTypeScript = (node) =>
  /strip|transform/.test(spawnSync(node, ['-p', 'process.features.typescript'], { encoding: 'utf8' }).stdout);

/** The machine's own from 22.18 on, and before that one that npm brings. */
function chooseNode() {
  // In `npm start` and its like, "node" may already be npm's.
  const own = process.env.npm_node_execpath ?? process.execPath;
  if (readsTypeScript(own)) return own;
  installUnless(
    () => existsSync(npmsNode),
    () => npm('rebuild', 'node', '--foreground-scripts'),
  );
  if (readsTypeScript(npmsNode)) return npmsNode;
  console.error(
    'Tiro needs Node.js 22.18 or newer, and npm has brought none for this machine. Install it from https://nodejs.org/, or try again by `npm ci`.',
  );
  process.exit(1);
}

installUnless(areInstalled, installPackages);
const node = chooseNode();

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
