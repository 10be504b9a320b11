// `npm start`: the local back-end and the app, until Ctrl+C. `npm start 9000` takes other ports.
import { type ChildProcess, spawn } from 'node:child_process';
import { connect } from 'node:net';
import { customers } from '../sandbox/index.ts';

const port = Number(process.argv[2] ?? 8081);
if (!Number.isInteger(port) || port < 1 || port > 65_534) {
  console.error(`"${process.argv[2]}" is no port for the app: npm start 9000`);
  process.exit(1);
}
const appUrl = `http://localhost:${port}`;
/** Where the app looks without being told, or beside an app that has a port of its own. */
const sandboxPort = process.argv[2] ? port + 1 : 4010;
const sandboxUrl = `http://localhost:${sandboxPort}`;

for (const taken of await findTaken([port, sandboxPort])) {
  console.error(`Port ${taken} is taken, perhaps by another "npm start". Another one: npm start 9000`);
  process.exit(1);
}

const env = {
  ...process.env,
  PORT: String(sandboxPort),
  EXPO_PUBLIC_API_URL: process.env.EXPO_PUBLIC_API_URL ?? `${sandboxUrl}/`,
};

const children: ChildProcess[] = [];

async function findTaken(ports: readonly number[]): Promise<readonly number[]> {
  const answers = (wanted: number) =>
    new Promise<boolean>((resolve) => {
      const call = connect(wanted, 'localhost', () => resolve(true)).on('error', () => resolve(false));
      call.unref();
    });
  const taken = await Promise.all(ports.map(answers));
  return ports.filter((_, index) => taken[index]);
}

function start(name: string, args: readonly string[]): void {
  const child = spawn(process.execPath, args, { env, stdio: ['ignore', 'pipe', 'pipe'] });
  children.push(child);
  let output = '';
  const keep = (chunk: Buffer) => {
    output = (output + chunk).slice(-4000);
    // What the bundler says of a mistake in the code is what a developer waits for.
    if (/error|warn/i.test(String(chunk))) process.stdout.write(chunk);
  };
  child.stdout.on('data', keep);
  child.stderr.on('data', keep);
  child.on('exit', (code) => {
    if (code) console.error(`${name} ended with ${code}:\n${output}`);
    stop(code ?? 0);
  });
}

function stop(code: number): void {
  for (const child of children) child.kill();
  process.exit(code);
}

/** Waits until an address answers, then reads the whole answer. */
async function read(url: string): Promise<string> {
  for (;;) {
    try {
      return await (await fetch(url)).text();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 200));
    }
  }
}

process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

console.log('Starting the local back-end and the app …');
start('The local back-end', ['sandbox/main.ts']);
start('The app', ['node_modules/expo/bin/cli', 'start', '--port', String(port)]);

// The first bundle takes a while: better here than in front of a blank page.
const page = await read(appUrl);
const bundle = /<script src="([^"]+)"/.exec(page)?.[1];
if (bundle) await read(new URL(bundle, appUrl).href);
await read(sandboxUrl);

console.log(`
  The app         ${appUrl}
  The back-end    ${sandboxUrl}

  Sign in with phone number and password
${customers.map((customer) => `    ${customer.phoneNumber}  ${customer.password}  ${customer.situation}`).join('\n')}

  English is under Tài khoản > Cài đặt > Thay đổi ngôn ngữ

  Switch a feature flag, such as repayment on a single screen, and load the app anew
    curl -X PUT ${sandboxUrl}/sandbox/flags/us_81850_new_repayment -d '{"enabled":true}'

  Ctrl+C ends both.
`);
