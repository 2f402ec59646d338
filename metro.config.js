const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withNativeWind } = require('nativewind/metro');
const { environmentFile, logoFiles } = require('./builds/environment');

const edition = process.env.EDITION || 'plemora';
const replaced = {
  'build-environment': environmentFile(),
  'edition-logo': logoFiles(edition).logo,
  'edition-logo-text': logoFiles(edition).logoText,
  // npm run bench builds other first screens with the same settings.
  ...(process.env.APP_MAIN && { './src/app/main': path.resolve(process.env.APP_MAIN) }),
};

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
// In a browser these would bring lists, switches and more before the first screen. Nobody animates a whole list.
const isStyling = (name, origin) => /^react-native(-web.dist.index)?$/.test(name) && origin.includes('react-native-css-interop');
const isAnimatedList = (name) => /\/Animated(Flat|Section)List$/.test(name);

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && isAnimatedList(name)) return { type: 'empty' };
  if (platform === 'web' && isStyling(name, context.originModulePath)) {
    return context.resolveRequest(context, path.join(__dirname, 'src/platform/styledByClass'), platform);
  }
  return context.resolveRequest(context, Object.hasOwn(replaced, name) ? replaced[name] : name, platform);
};

module.exports = withNativeWind(config, { input: './src/global.css', inlineRem: 16 });
