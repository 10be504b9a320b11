// Builds the gallery, checks every story, and types into its fields with a real keyboard.
import { spawnSync } from 'node:child_process';

const run = (...args: string[]) => {
  const { status } = spawnSync(process.execPath, args, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
};

run('node_modules/.bin/storybook', 'build', '--quiet', '--disable-telemetry');
run('gallery/check.ts');
run('node_modules/.bin/vitest', 'run', '-c', 'gallery/vitest.config.ts');
