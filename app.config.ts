import type { ExpoConfig } from 'expo/config';
import { appLinks } from './builds/appLinks';
import { readEnvironment } from './builds/environment';
import { nativeFonts } from './builds/fonts';
import { applicationId, googleServicesFiles } from './builds/googleServices';
import { pageFolder } from './builds/page';
import { version } from './package.json';

const env = readEnvironment();
const edition = env.APP_NAME ?? '';
const googleServices = googleServicesFiles(edition);
const links = appLinks(env.WEB_APP_LINK);
const icon = `./src/assets/icons/icon_${edition}.png`;
process.env.EXPO_PUBLIC_FOLDER = pageFolder(edition); // Expo takes the page from there

const config: ExpoConfig = {
  name: env.APP_FULL_NAME ?? edition,
  slug: edition,
  scheme: edition,
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon,
  experiments: { reactCompiler: true },
  ios: { bundleIdentifier: applicationId(edition), googleServicesFile: googleServices.ios, associatedDomains: links.associatedDomains },
  android: {
    package: applicationId(edition),
    googleServicesFile: googleServices.android,
    intentFilters: links.intentFilters,
    permissions: ['POST_NOTIFICATIONS'],
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'], // the template's; only debug builds need it
  },
  web: { bundler: 'metro', output: 'single', favicon: icon, lang: 'de', themeColor: env.NAV_BAR },
  extra: { router: { root: 'unused' } }, // src/app is ours, not a folder of routes
  plugins: [
    '@react-native-firebase/app',
    ['expo-build-properties', { ios: { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBMessaging'] } }],
    ['expo-notifications', { icon: './src/assets/notification.png', color: env.BUTTON_PRIMARY }],
    '@react-native-firebase/messaging', // after expo-notifications, so that its manifest entry carries tools:replace
    ['expo-splash-screen', { image: icon, backgroundColor: env.BACKGROUND, imageWidth: 200 }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-video',
    'expo-web-browser',
    ['expo-font', nativeFonts(env)],
    'expo-image',
    ['expo-image-picker', {
      cameraPermission: 'Um Fotos aufzunehmen und in der App zu teilen.',
      photosPermission: 'Um Fotos und Videos in der App zu teilen.',
      microphonePermission: false,
    }],
    '@react-native-community/datetimepicker',
    // Without any key, Android ends the app when the map opens.
    ['react-native-maps', { androidGoogleMapsApiKey: env.MAP_ANDROID_KEY || 'none', iosGoogleMapsApiKey: env.MAP_IOS_KEY || 'none' }],
  ],
};

export default config;
