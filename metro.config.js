const { getDefaultConfig } = require('expo/metro-config');
const { withNativeWind } = require('nativewind/metro');
const { environmentFile, logoFiles } = require('./builds/environment');

const edition = process.env.EDITION || 'plemora';
const ofTheEdition = {
  'build-environment': environmentFile(),
  'edition-logo': logoFiles(edition).logo,
  'edition-logo-text': logoFiles(edition).logoText,
};

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, Object.hasOwn(ofTheEdition, name) ? ofTheEdition[name] : name, platform);

module.exports = withNativeWind(config, { input: './src/global.css', inlineRem: 16 });
