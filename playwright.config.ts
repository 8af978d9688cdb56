import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'journeys',
  fullyParallel: true,
  workers: 4,
  // A busy machine is slow, and fails no journey for that.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    ignoreHTTPSErrors: true,
    locale: 'en-GB',
    timezoneId: 'Europe/Madrid',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH },
  },
});
