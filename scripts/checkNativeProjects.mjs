import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import environment from '../builds/environment.js';
import googleServices from '../builds/phones/googleServices.js';
import { usageTexts } from '../builds/phones/usageTexts.js';
import { runTool } from './runTool.mjs';

const editions = ['plemora', 'wuk'];
const leftOut = ['node_modules', 'dist', 'android', 'ios', '.git', '.cache', '.expo'];

function copyProject(target) {
  for (const name of fs.readdirSync('.')) {
    if (!leftOut.includes(name)) fs.cpSync(name, path.join(target, name), { recursive: true });
  }
  fs.symlinkSync(path.resolve('node_modules'), path.join(target, 'node_modules'), 'junction');
}

/** As an edition that has keys for its maps. */
function addMapKeys(folder, edition) {
  const file = path.join(folder, `builds/${edition}.json`);
  const values = JSON.parse(fs.readFileSync(file, 'utf8'));
  fs.writeFileSync(file, JSON.stringify({ ...values, MAP_ANDROID_KEY: 'android-map-key', MAP_IOS_KEY: 'ios-map-key' }));
}

function missingFacts(folder, edition) {
  const id = googleServices.applicationId(edition);
  const { APP_FULL_NAME } = environment.readEnvironment(edition);
  const main = 'android/app/src/main';
  const manifest = `${main}/AndroidManifest.xml`;
  const activity = `${main}/java/${id.replaceAll('.', '/')}/MainActivity.kt`;
  const ios = `ios/${path.basename(fs.readdirSync(path.join(folder, 'ios')).find((name) => name.endsWith('.xcodeproj')), '.xcodeproj')}`;
  const plist = `${ios}/Info.plist`;
  const facts = [
    ['android/app/build.gradle', `applicationId '${id}'`],
    ['android/app/build.gradle', 'versionCode 412'],
    ['android/app/build.gradle', `[EDITION: '${edition}', APP_HOST: 'https://app.example.org', BUILD_NUMBER: '412'].each`],
    ['android/gradle.properties', '-XX:MaxMetaspaceSize=1536m'],
    [`${main}/res/values/strings.xml`, `<string name="app_name">${APP_FULL_NAME}</string>`],
    [`${main}/res/mipmap-anydpi-v26/ic_launcher.xml`, '<foreground android:drawable="@mipmap/ic_launcher_foreground"/>'],
    // Two libraries set this colour; without the last words the Android build stops.
    [manifest, 'default_notification_color" android:resource="@color/notification_icon_color" tools:replace="android:resource"'],
    [manifest, 'default_notification_channel_id" android:value="default" tools:replace="android:value"'],
    [manifest, 'android.permission.SYSTEM_ALERT_WINDOW" tools:node="remove"'],
    [manifest, 'android.hardware.camera" android:required="false"'],
    [manifest, 'android.hardware.camera.autofocus" android:required="false"'],
    [manifest, 'android:supportsRtl="false"'],
    [manifest, 'android:screenOrientation="portrait"'],
    [manifest, '<intent-filter android:autoVerify="true"'],
    [manifest, 'android:host="app.example.org" android:pathPrefix="/change-password"'],
    [manifest, 'com.google.android.geo.API_KEY" android:value="android-map-key"'],
    [activity, 'intent = android.content.Intent(android.content.Intent.ACTION_MAIN)'],
    [activity, 'setIntent(intent)'],
    [`${ios}.xcodeproj/project.pbxproj`, `PRODUCT_BUNDLE_IDENTIFIER = "${id}"`],
    [`${ios}/AppDelegate.swift`, '"RCTI18nUtil_allowRTL": false'],
    [`${ios}/AppDelegate.swift`, 'GMSServices.provideAPIKey("ios-map-key")'],
    ['ios/Podfile', 'react-native-maps/Google'],
    ['ios/Podfile', '$RNFirebaseDisableSPM = true'],
    ['ios/Podfile.properties.json', 'react-native-maps'],
    ['ios/.xcode.env', `export EDITION='${edition}'\nexport APP_HOST='https://app.example.org'\nexport BUILD_NUMBER='412'`],
    [`${ios}/${path.basename(ios)}.entitlements`, '<string>applinks:app.example.org</string>'],
    [plist, '<key>CFBundleVersion</key>\n    <string>412</string>'],
    [plist, '<key>CFBundleDevelopmentRegion</key>\n    <string>de</string>'],
    [plist, '<key>CFBundleAllowMixedLocalizations</key>\n    <true/>'],
    // iOS 27 ends an app without scenes at its start, if Xcode 27 has built it.
    [plist, '<string>EXExpoAppSceneDelegate</string>'],
    [`${ios}/AppDelegate.swift`, 'ExpoAppDelegate, ExpoReactNativeFactoryProvider'],
    [plist, '<key>ITSAppUsesNonExemptEncryption</key>\n    <false/>'],
    // Whoever is asked without a reason loses the app: iOS ends it.
    ...Object.keys(usageTexts.de).map((key) => [plist, `<key>${key}</key>`]),
    ...Object.entries(usageTexts).map(([language, texts]) => [`${ios}/Supporting/${language}.lproj/InfoPlist.strings`, texts.NSCameraUsageDescription]),
  ];
  const contentOf = (file) => (fs.existsSync(path.join(folder, file)) ? fs.readFileSync(path.join(folder, file), 'utf8') : '');
  return facts.filter(([file, text]) => !contentOf(file).includes(text)).map(([file, text]) => `${edition}: ${file} lacks ${text}`);
}

/** A machine without Ruby leaves this to the Podfile's line, and to `pod install` itself. */
function checkPods(folder) {
  const { error, status, stderr } = spawnSync('ruby', ['scripts/checkPods.rb', path.join(folder, 'ios')], { encoding: 'utf8' });
  return error || status === 0 ? [] : [stderr];
}

/** Writes the projects that the platforms' own tools build. That happens in a copy, so the work tree stays as it is. */
async function checkEdition(edition) {
  const copy = fs.mkdtempSync(path.join(os.tmpdir(), 'native-projects-'));
  try {
    copyProject(copy);
    addMapKeys(copy, edition);
    const build = { EDITION: edition, APP_HOST: 'https://app.example.org', BUILD_NUMBER: '412' };
    const output = await runTool('expo', ['prebuild', copy, '--no-install', '--template', 'expo-template-bare-minimum@57.0.28'], build);
    const faults = [...missingFacts(copy, edition), ...checkPods(copy)];
    if (faults.length) throw new Error(faults.join('\n'));
    return output;
  } finally {
    fs.rmSync(copy, { recursive: true, force: true });
  }
}

export const checkNativeProjects = async () => (await Promise.all(editions.map(checkEdition))).join('\n');
