const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const drawnAnew = require('./lint/drawnAnew');
const knownClassNames = require('./lint/knownClassNames');

// Imports run one way: each folder may use all to its right.
const order = ['app', 'screens', 'ui', 'state', 'navigation', 'api', 'texts', 'editions', 'platform'];
const oneWay = order.flatMap((folder, index) => order.slice(0, index).map((left) => ({
  target: `./src/${folder}`,
  from: `./src/${left}`,
  message: `Imports run one way: ${order.join(' → ')}.`,
})));

// What members type and what opens their account stays out of logs and crash reports.
const told = ['[callee.object.name="console"]', '[callee.name=/^(captureException|setCrashContext|leaveBreadcrumb)$/]'];
const noSecrets = told.flatMap((call) => ['Identifier.arguments', '.arguments Identifier'].map((place) => ({
  selector: `CallExpression${call} > ${place}[name=/password|token|credential|message|secret/i]`,
  message: 'Passwords, tokens and message texts are never logged.',
})));

// builds/web/styling.js says why.
const noLostStyles = {
  selector: 'JSXOpeningElement[name.name=/^(FlatList|SectionList|ImageBackground|KeyboardAvoidingView|Switch|Touchable(Highlight|Opacity|WithoutFeedback))$/] > JSXAttribute[name.name=/className$/i]',
  message: 'This component takes no class names in a browser. Put it into a View.',
};

const noLostTaps = {
  selector: 'JSXOpeningElement[name.name="ScrollView"]:not(:has(JSXAttribute[name.name="keyboardShouldPersistTaps"]))',
  message: 'On phones the first tap would only put the keyboard away: keyboardShouldPersistTaps="handled".',
};

module.exports = defineConfig([
  { ignores: ['dist/**', 'android/**', 'ios/**', '.cache/**', '.expo/**'] },
  expo,
  { files: ['**/*.{ts,tsx}'], rules: { 'no-restricted-syntax': ['error', ...noSecrets, noLostStyles, noLostTaps], '@typescript-eslint/no-explicit-any': 'error' } },
  // Whatever the compiler can't read is drawn anew with everything around it.
  { files: ['src/**/*.{ts,tsx}'], rules: { 'react-hooks/todo': 'error', 'react-hooks/rule-suppression': 'error' } },
  // TypeScript knows better, and sooner.
  { rules: { 'import/no-unresolved': 'off', 'import/namespace': 'off', 'import/no-named-as-default-member': 'off' } },
  {
    files: ['src/**'],
    plugins: { styling: { rules: { 'known-class-names': knownClassNames } } },
    rules: { 'styling/known-class-names': 'error' },
  },
  {
    files: ['src/{app,screens,ui}/**'],
    ignores: ['**/*.test.*'],
    plugins: { drawing: { rules: { 'drawn-anew': drawnAnew } } },
    rules: { 'drawing/drawn-anew': 'error' },
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/**'],
    rules: { 'no-restricted-imports': ['error', { patterns: [{ group: ['@react-navigation/*', '!@react-navigation/native'], message: 'Stacks and tabs come from src/ui/frame.' }] }] },
  },
  { files: ['src/**'], rules: { 'import/no-restricted-paths': ['error', { basePath: __dirname, zones: oneWay }] } },
  {
    files: ['*.config.js', 'builds/**/*.js', 'lint/*.js', 'scripts/**', 'tests/**', 'demo/**'],
    languageOptions: { globals: { jest: 'readonly', Buffer: 'readonly', process: 'readonly', __dirname: 'readonly' } },
  },
]);
