const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withNativeWind } = require('nativewind/metro');
const { environmentFile, logoFiles } = require('./builds/environment');
const { splitScripts } = require('./builds/splitScripts');

const edition = process.env.EDITION || 'plemora';
const replaced = {
  'build-environment': environmentFile(),
  'edition-logo': logoFiles(edition).logo,
  'edition-logo-text': logoFiles(edition).logoText,
  // npm run bench builds other first screens with the same settings.
  ...(process.env.APP_MAIN && { './src/app/main': path.resolve(process.env.APP_MAIN) }),
};

const isStyling = ({ originModulePath }, name, platform) =>
  platform === 'web' && /^(react-native-web.dist.index|\.\/wrap-jsx)$/.test(name) && originModulePath.includes('react-native-css-interop');

const base = getDefaultConfig(__dirname);
base.resolver.assetExts.push('woff2');
base.resolver.resolveRequest = (context, name, platform) => {
  const file = isStyling(context, name, platform) ? path.join(__dirname, 'builds/styling.js') : Object.hasOwn(replaced, name) && replaced[name];
  return context.resolveRequest(context, file || name, platform);
};

const config = withNativeWind(base, { input: './src/global.css', inlineRem: 16 });
const { customSerializer } = config.serializer;
config.serializer.customSerializer = Object.assign(async (...graph) => splitScripts(await customSerializer(...graph)), customSerializer);

module.exports = config;
