/*
 * Looks for a browser in `CHROMIUM`, then in the folders of PATH, then at the macOS path, and runs
 * apt-get when none is there. The same search afterwards tells whether the install worked, and an
 * error ends the call if it did not.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const macApp = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

function find(): string | undefined {
  const folders = (process.env.PATH ?? '').split(':');
  // The name counts before the folder: `chromium` in the last folder beats `google-chrome` in the
  // first.
  const found = names.flatMap((name) => folders.map((folder: string) => join(folder, name)));
  return [process.env.CHROMIUM ?? '', ...found, macApp].find((path) => path !== '' && existsSync(path));
}

/** The Chromium on this machine, installed where that is possible. `CHROMIUM` names another. */
export function chromium(): string {
  const present = find();
  if (present) return present;
  console.log('Installing Chromium …');
  const install = 'apt-get update -qq && apt-get install -y -qq chromium fonts-noto-core';
  // With `-n`, sudo fails where it would ask for a password.
  const asRoot = process.getuid?.() === 0 ? install : `sudo -n sh -c '${install}'`;
  spawnSync('sh', ['-c', asRoot], { stdio: ['ignore', 'ignore', 'inherit'] });
  const installed = find();
  if (!installed)
    throw new Error('No Chromium found. Install one, or name it: CHROMIUM=/path/to/chromium npm test');
  return installed;
}
