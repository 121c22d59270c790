import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { chosenBrowser } from './tools/chromium';

export default defineConfig({
  testDir: 'tests',
  globalSetup: './tools/browserTests.ts',
  fullyParallel: true,
  // The browsers need the other half.
  workers: Math.ceil(availableParallelism() / 2),
  // A busy machine can lose a race that no person would. What needed another try is named at the end.
  retries: 2,
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: [['line'], ['json', { outputFile: 'test-results/results.json' }]],
  use: {
    viewport: { width: 360, height: 800 },
    hasTouch: true,
    screenshot: 'only-on-failure',
    launchOptions: {
      ...chosenBrowser(),
      args: [
        '--autoplay-policy=no-user-gesture-required',
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
  },
});
