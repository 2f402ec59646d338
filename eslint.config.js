const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// Imports run one way: each folder may use all to its right. The configuration, the key-value store and the
// navigation service import nothing of ours and serve everyone.
const order = ['app', 'screens', 'ui', 'state', 'api', 'texts', 'editions', 'platform'];
const forEveryone = ['!@/app/config', '!@/app/navigationService', '!@/app/Routes', '!@/api/storage'];
const oneWay = order.slice(1).map((folder, index) => ({
  files: [`src/${folder}/**/*.{ts,tsx}`],
  ignores: ['src/api/storage.ts'],
  rules: {
    'no-restricted-imports': ['error', {
      patterns: [{
        group: [...order.slice(0, index + 1).map((left) => `@/${left}/*`), ...forEveryone],
        message: `Imports run one way: ${order.join(' → ')}.`,
      }],
    }],
  },
}));

// What members type and what opens their account stays out of logs and crash reports.
const secret = '/password|token|credential|message|secret/i';
const noSecrets = ['CallExpression[callee.object.name="console"]', 'CallExpression[callee.name=/^(captureException|captureMessage|addBreadcrumb)$/]']
  .flatMap((call) => [
    { selector: `${call} > Identifier[name=${secret}]`, message: 'Passwords, tokens and message texts are never logged.' },
    { selector: `${call} > MemberExpression[property.name=${secret}]`, message: 'Passwords, tokens and message texts are never logged.' },
    { selector: `${call} > ObjectExpression > Property[key.name=${secret}]`, message: 'Passwords, tokens and message texts are never logged.' },
  ]);

// builds/styledComponents.js says why.
const noLostStyles = {
  selector: 'JSXOpeningElement[name.name=/^(FlatList|SectionList|ImageBackground|KeyboardAvoidingView|Switch|Touchable(Highlight|Opacity|WithoutFeedback))$/] > JSXAttribute[name.name=/className$/i]',
  message: 'This component takes no class names in a browser. Put it into a View.',
};

module.exports = defineConfig([
  { ignores: ['dist/**', 'android/**', 'ios/**', '.cache/**', '.expo/**'] },
  expo,
  { files: ['**/*.{ts,tsx}'], rules: { 'no-restricted-syntax': ['error', ...noSecrets, noLostStyles], '@typescript-eslint/no-explicit-any': 'error' } },
  { rules: { 'import/no-unresolved': 'off', 'import/no-named-as-default-member': 'off' } }, // TypeScript knows better
  ...oneWay,
  {
    files: ['*.config.js', 'builds/**/*.js', 'scripts/**', 'tests/**', 'demo/**'],
    languageOptions: { globals: { jest: 'readonly', Buffer: 'readonly', process: 'readonly', __dirname: 'readonly' } },
  },
]);
