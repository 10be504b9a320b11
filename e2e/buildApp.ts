import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { serveFolder } from '../scripts/serveFolder.ts';

declare module 'vitest' {
  interface ProvidedContext {
    appUrl: string;
  }
}

/** Builds the app as for release and serves it to all journeys. `APP_URL` names one that runs already. */
export default async function buildApp(project: TestProject): Promise<(() => void) | undefined> {
  const running = process.env.APP_URL;
  if (running) {
    project.provide('appUrl', running);
    return undefined;
  }
  const folder = mkdtempSync(join(tmpdir(), 'tiro-app-'));
  const args = ['node_modules/expo/bin/cli', 'export', '-p', 'web', '--output-dir', folder];
  const { status, stdout, stderr } = spawnSync(process.execPath, args, {
    cwd: join(import.meta.dirname, '..'),
    env: { ...process.env, CI: '1' },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`The app does not build:\n${stdout}${stderr}`);
  const server = await serveFolder(folder);
  project.provide('appUrl', server.url);
  return () => {
    server.close();
    rmSync(folder, { recursive: true });
  };
}
