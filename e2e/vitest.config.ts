import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    root: import.meta.dirname,
    include: ['**/*.test.ts'],
    environment: 'node',
    // Customers and their lender live where another day has begun than in UTC.
    env: { TZ: 'Asia/Ho_Chi_Minh' },
    globalSetup: './buildApp.ts',
    // Limits only end what hangs: others may load the machine too.
    testTimeout: 300_000,
    hookTimeout: 300_000,
    expect: { poll: { timeout: 60_000 } },
    maxWorkers: 4,
    // One of two hundred may be quicker than any customer. `npm test` names those that it had to run again.
    retry: 1,
  },
});
