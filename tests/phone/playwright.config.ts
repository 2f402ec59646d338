import { defineConfig } from '@playwright/test';
import type { Platform } from './device/bundle';

export default defineConfig<object, { platform: Platform }>({
  testMatch: '*.test.ts',
  outputDir: '../../dist/test-results-phone',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  timeout: 120_000, // builds run beside the tests
  expect: { timeout: 30_000 },
  projects: [
    { name: 'android', use: { platform: 'android' } },
    { name: 'ios', use: { platform: 'ios' } },
  ],
});
