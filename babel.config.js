// React Native's own fetch, on phones. That of Expo never ends when an answer breaks off on an iPhone, and on Android takes its
// beginning for all of it.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = function (api) {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { jsxImportSource: 'nativewind' }], 'nativewind/babel'],
    env: { test: { plugins: ['./tests/importAtOnce'] } },
  };
};
