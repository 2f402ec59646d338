const { environmentFile } = require('./builds/environment');

const app = {
  preset: 'jest-expo/ios',
  setupFiles: ['./tests/setup.js'],
  // Time passes only when a test says so, however busy the machine is. React draws by setImmediate.
  fakeTimers: { enableGlobally: true, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] },
  testMatch: ['<rootDir>/{src,builds,lint}/**/*.test.ts?(x)'],
  moduleNameMapper: {
    '^build-environment$': environmentFile('plemora', 'http://demo.test'),
    '^edition-logo(-text)?$': '<rootDir>/src/assets/logo/logo_plemora.png',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|nativewind|react-native-css-interop|@shopify/flash-list|@sentry/react-native|firebase|@firebase|react-redux|@reduxjs|immer|redux|nitro-core|supercluster|kdbush))',
  ],
};

/** The demo association runs in plain Node: the app's preset would put the phones' fetch in its place. */
const demo = {
  displayName: 'demo',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/demo/**/*.test.ts'],
};

module.exports = { projects: [app, demo] };
