import { defineConfig } from 'vitest/config';

// Runs over the built gallery: `storybook build`, then `vitest run -c gallery/vitest.config.ts`.
export default defineConfig({
  test: {
    root: import.meta.dirname,
    include: ['**/*.test.ts'],
    environment: 'node',
    testTimeout: 20_000,
    hookTimeout: 30_000,
  },
});
