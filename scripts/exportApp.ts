import { createHash } from 'node:crypto';
import {
  existsSync,
  globSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  renameSync,
  rmSync,
  statSync,
} from 'node:fs';
import { join } from 'node:path';
import { buildWeb } from './buildWeb.ts';
import { hostHeaders } from './hostHeaders.ts';
import { serveFolder } from './serveFolder.ts';

const root = join(import.meta.dirname, '..');
const builds = join(root, 'node_modules/.cache/tiro-builds');

/** Builds an Expo project for the browser as for release, unless nothing changed, and serves it until it is closed. */
export async function exportApp(project = root): Promise<{ url: string; close(): void }> {
  // It speaks to the local back-end, whatever this machine builds for customers.
  process.env.EXPO_NO_DOTENV = '1';
  const folder = join(builds, `${hash(project)}-${stateOf(project)}`);
  if (!existsSync(folder)) build(project, folder);
  return serveFolder(folder, await hostHeaders());
}

function build(project: string, folder: string): void {
  mkdirSync(builds, { recursive: true });
  removeOldBuilds();
  const unfinished = mkdtempSync(join(builds, 'unfinished-'));
  try {
    buildWeb(project, unfinished);
  } catch (error) {
    rmSync(unfinished, { recursive: true });
    throw error;
  }
  renameSync(unfinished, folder);
}

/** Another run may serve one that is younger. */
function removeOldBuilds(): void {
  const yesterday = Date.now() - 24 * 60 * 60 * 1000;
  for (const name of readdirSync(builds)) {
    const folder = join(builds, name);
    if (statSync(folder).mtimeMs < yesterday) rmSync(folder, { recursive: true });
  }
}

/** Changes with every file that a build can hold, and with the settings that are written into it. */
function stateOf(project: string): string {
  const sources = [root, project].flatMap((folder) =>
    globSync('{packages,public,assets,scripts}/**/*.*', { cwd: folder, exclude: ['**/node_modules'] })
      .concat(globSync('*.{json,js,ts,tsx}', { cwd: folder }))
      .map((file) => join(folder, file)),
  );
  const files = sources.sort().map((file) => {
    const { mtimeMs, size } = statSync(file);
    return `${file} ${mtimeMs} ${size}`;
  });
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_'));
  return hash([...files, ...settings.sort()].join());
}

const hash = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 12);
