import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { serveFolder } from './serveFolder.ts';

const root = join(import.meta.dirname, '..');

/** Builds an Expo project for the browser as for release, and serves it until it is closed. */
export async function exportApp(project = root): Promise<{ url: string; close(): void }> {
  const folder = mkdtempSync(join(tmpdir(), 'tiro-app-'));
  const args = [join(root, 'node_modules/expo/bin/cli'), 'export', '-p', 'web', '--output-dir', folder];
  const { status, stdout, stderr } = spawnSync(process.execPath, args, {
    cwd: project,
    env: { ...process.env, CI: '1' },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`${project} does not build:\n${stdout}${stderr}`);
  const server = await serveFolder(folder);
  return {
    url: server.url,
    close: () => {
      server.close();
      rmSync(folder, { recursive: true });
    },
  };
}
