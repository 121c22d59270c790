import { defineConfig } from '@playwright/test';
import { chosenBrowser } from './tools/chromium';

export default defineConfig({
  testDir: 'tests',
  globalSetup: './tools/browserTests.ts',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  // A busy build machine can lose a race that no person would; what fails twice is a fault.
  retries: process.env.CI ? 2 : 0,
  timeout: 90_000,
  expect: { timeout: 15_000 },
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
