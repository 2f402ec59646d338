const { environmentFile } = require('./builds/environment');

module.exports = {
  preset: 'jest-expo/ios',
  setupFiles: ['./tests/setup.js'],
  testMatch: ['<rootDir>/{src,builds,demo}/**/*.test.ts?(x)'],
  moduleNameMapper: {
    '^build-environment$': environmentFile('plemora', 'http://demo.test'),
    '^edition-logo(-text)?$': '<rootDir>/src/assets/logo/logo_plemora.png',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|nativewind|react-native-css-interop|@shopify/flash-list|@gorhom|@sentry/react-native|firebase|@firebase|react-redux|@reduxjs|immer|redux|nitro-core))',
  ],
};
