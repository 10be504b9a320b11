import type { TestProject } from 'vitest/node';
import { exportApp } from '../scripts/exportApp.ts';

declare module 'vitest' {
  interface ProvidedContext {
    appUrl: string;
  }
}

/** Builds the app as for release and serves it to all journeys. `APP_URL` names one that runs already. */
export default async function buildApp(project: TestProject): Promise<(() => void) | undefined> {
  const running = process.env.APP_URL;
  const app = running ? undefined : await exportApp();
  project.provide('appUrl', running ?? app?.url ?? '');
  return app?.close;
}
