import { defineConfig, devices } from '@playwright/test';
import { findBrowser } from '../../scripts/findBrowser';

const isRoot = process.getuid?.() === 0;

export default defineConfig({
  testMatch: '*.test.ts',
  outputDir: '../../dist/test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  timeout: 120_000, // builds run beside the tests
  expect: { timeout: 40_000 },
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    locale: 'de-DE',
    timezoneId: 'Europe/Berlin',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowser(), chromiumSandbox: !isRoot },
  },
});
