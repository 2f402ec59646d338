import { spawn } from 'node:child_process';

const tools = {
  checkBrowsers: 'scripts/checkBrowsers.mjs',
  eslint: 'node_modules/eslint/bin/eslint.js',
  expo: 'node_modules/expo/bin/cli',
  jest: 'node_modules/jest/bin/jest.js',
  playwright: 'node_modules/@playwright/test/cli.js',
  tsc: 'node_modules/typescript/bin/tsc',
};

/** Starts a tool of the project without the shells that npx would leave between, and keeps it from the network. */
export function startTool(name, args, environment = {}) {
  return spawn(process.execPath, ['--require', './scripts/endWithParent.cjs', tools[name], ...args], {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', EXPO_NO_UPDATE_CHECK: '1', ...environment },
  });
}
