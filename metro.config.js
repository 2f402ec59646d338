const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withNativeWind } = require('nativewind/metro');
const { environmentFile, logoFiles, readEnvironment } = require('./builds/environment');
const { numberFoundation } = require('./builds/web/foundation');
const { lateImports, splitScripts } = require('./builds/web/splitScripts');

const edition = process.env.EDITION || 'plemora';
const environment = environmentFile(edition);
const { logo, logoText } = logoFiles(edition);
const replaced = {
  'build-environment': environment,
  'edition-logo': logo,
  'edition-logo-text': logoText,
  // npm run bench builds other first screens with the same settings.
  ...(process.env.APP_MAIN && { './src/app/main': path.resolve(process.env.APP_MAIN) }),
};

const styling = path.join(__dirname, 'builds/web/styling.js');
const replacedInBrowsers = { 'react-native-css-interop': styling, './wrap-jsx': styling, './useLinking': path.join(__dirname, 'builds/web/noLinking.js') };
const reportsCrashes = Boolean(readEnvironment(edition).CRASH_REPORTS_DSN);
/** The navigation's own ways to build screens, links and addresses. The phones' drawer and stacks need them. */
const isUnused = (name, platform) =>
  platform === 'web' &&
  /^\.\/(getStateFromPath|getPathFromState|getActionFromState|(create)?StaticNavigation|createStandardNavigationFactories|useLink(Props|Builder|To)|useRoutePath|useScrollToTop|ServerContainer|validatePathConfig)\.js$/.test(name);
/** Looks for mistakes of developers. */
const isForDevelopment = (name, { dev, originModulePath }) =>
  !dev && /^\.\/(validate|checkSerializable\.js|checkDuplicateRouteNames\.js)$/.test(name) && /react-na(tive-web|vigation)/.test(originModulePath);
/** A delayed import would find a second copy of these. */
const isTwofold = /^(immer|@sentry.core)$/;

const base = getDefaultConfig(__dirname);
base.resolver.assetExts.push('woff2');
base.resolver.unstable_conditionsByPlatform.web.push('module'); // else redux-saga comes twice
base.resolver.resolveRequest = (context, name, platform) => {
  if (isUnused(name, platform) || isForDevelopment(name, context) || (name === '@sentry/react-native' && !reportsCrashes)) return { type: 'empty' };
  const files = platform === 'web' ? { ...replaced, ...replacedInBrowsers } : replaced;
  const file = Object.hasOwn(files, name) && files[name];
  return context.resolveRequest(isTwofold.test(name) ? { ...context, isESMImport: true } : context, file || name, platform);
};

// A module runs when it's first used. This one has to ask for the running script's address while that runs.
const atOnce = path.join(__dirname, 'node_modules/expo/src/winter/ImportMetaRegistry.ts');
// Screens that are fetched before the tap on their rows: what they need runs then, too.
const ahead = ['events/EventScreen', 'events/EventDiscussion', 'events/EventBody', 'member/ProfileDetails', 'chat/DialogPanelScreen', 'chat/Messages', 'circles/KreisePosts']
  .map((name) => path.join(__dirname, `src/screens/${name}.tsx`));
base.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList: Object.fromEntries([atOnce, ...ahead].map((file) => [file, true])) } },
});

const config = withNativeWind(base, { input: './src/global.css', inlineRem: 16 });
const { customSerializer } = config.serializer;
config.serializer.customSerializer = Object.assign(async (entry, before, graph, options) => {
  const numberOf = (file) => options.createModuleId(file);
  const foundation = numberFoundation(graph, numberOf);
  return splitScripts(await customSerializer(entry, before, graph, options), foundation, lateImports(graph, numberOf));
}, customSerializer);

module.exports = config;
