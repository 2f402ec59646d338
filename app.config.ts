import type { ExpoConfig } from 'expo/config';
import { appLinks } from './builds/phones/appLinks';
import { buildNumber, readEnvironment } from './builds/environment';
import { nativeFonts } from './builds/fonts';
import { applicationId, googleServicesFiles } from './builds/phones/googleServices';
import { pageFolder } from './builds/web/page';
import { usageTexts } from './builds/phones/usageTexts';
import { version } from './package.json';

const env = readEnvironment();
const edition = env.APP_NAME ?? '';
const googleServices = googleServicesFiles(edition);
const links = appLinks(env.WEB_APP_LINK);
const icon = `./src/assets/icons/icon_${edition}.png`;
const build = buildNumber();
process.env.EXPO_PUBLIC_FOLDER = pageFolder(edition); // Expo takes the page from there

const config: ExpoConfig = {
  name: env.APP_FULL_NAME ?? edition,
  slug: edition,
  scheme: edition,
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  primaryColor: env.BUTTON_PRIMARY,
  platforms: ['ios', 'android', 'web'],
  icon,
  experiments: { reactCompiler: true },
  locales: Object.fromEntries(Object.entries(usageTexts).map(([language, texts]) => [language, { ios: texts }])),
  ios: {
    bundleIdentifier: applicationId(edition),
    buildNumber: build,
    googleServicesFile: googleServices.ios,
    associatedDomains: links.associatedDomains,
    config: { usesNonExemptEncryption: false },
    infoPlist: { ...usageTexts.de, CFBundleDevelopmentRegion: 'de', CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: applicationId(edition),
    versionCode: Number(build),
    adaptiveIcon: { foregroundImage: `./src/assets/icons/adaptive_${edition}.png` },
    googleServicesFile: googleServices.android,
    intentFilters: links.intentFilters,
    permissions: ['POST_NOTIFICATIONS'],
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'], // the template's; only debug builds need it
  },
  web: { bundler: 'metro', output: 'single', favicon: icon, lang: 'de', themeColor: env.NAV_BAR },
  extra: { router: { root: 'unused' } }, // src/app is ours, not a folder of routes
  plugins: [
    './builds/phones/androidApp.js', // has the last word, as it is the first
    './builds/phones/iosApp.js',
    './builds/phones/buildValues.js',
    // Its Swift packages refuse static frameworks, which the other pods need.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['expo-build-properties', {
      ios: {
        enableSceneSupport: true, // iOS 27 ends other apps at their start. From Expo 58 on they all have scenes
        useFrameworks: 'static',
        // Expo links all pods so that need React, but overlooks the maps: theirs stands in subspecs.
        forceStaticLinking: ['RNFBApp', 'RNFBMessaging', 'react-native-maps'],
      },
    }],
    ['expo-notifications', { icon: './src/assets/notification.png', color: env.BUTTON_PRIMARY }],
    '@react-native-firebase/messaging', // after expo-notifications, so that its manifest entry carries tools:replace
    ['expo-splash-screen', { image: icon, backgroundColor: env.BACKGROUND, imageWidth: 200 }],
    ['expo-secure-store', { faceIDPermission: false }],
    './builds/phones/accent.js',
    'expo-video',
    'expo-web-browser',
    ['expo-font', nativeFonts(env)],
    'expo-image',
    ['expo-image-picker', { microphonePermission: false }],
    '@react-native-community/datetimepicker',
    // Without any key, Android ends the app when the map opens.
    ['react-native-maps', { androidGoogleMapsApiKey: env.MAP_ANDROID_KEY || 'none', iosGoogleMapsApiKey: env.MAP_IOS_KEY || 'none' }],
  ],
};

export default config;
