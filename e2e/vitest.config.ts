import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    root: import.meta.dirname,
    include: ['**/*.test.ts'],
    environment: 'node',
    globalSetup: './buildApp.ts',
    testTimeout: 30_000,
    hookTimeout: 60_000,
    maxWorkers: 4,
    // A machine that others load too can be slower than a journey waits.
    retry: 1,
  },
});
