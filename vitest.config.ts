import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['src/**/*.test.ts', 'service/**/*.test.ts', 'tools/**/*.test.ts'],
    environment: 'node',
    globalSetup: 'tools/pages/embed.ts',
    setupFiles: 'tools/testDevice.ts',
    // The first test of a file waits for all its modules, on a busy machine for long.
    testTimeout: 30_000,
  },
});
