import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import environment from '../builds/environment.js';
import googleServices from '../builds/googleServices.js';
import { runTool } from './runTool.mjs';

const leftOut = ['node_modules', 'dist', 'android', 'ios', '.git', '.cache', '.expo'];

function copyProject(target) {
  for (const name of fs.readdirSync('.')) {
    if (!leftOut.includes(name)) fs.cpSync(name, path.join(target, name), { recursive: true });
  }
  fs.symlinkSync(path.resolve('node_modules'), path.join(target, 'node_modules'), 'junction');
}

/** As an edition that has keys for its maps. */
function addMapKeys(folder) {
  const file = path.join(folder, `builds/${environment.readEnvironment().APP_NAME}.json`);
  const values = JSON.parse(fs.readFileSync(file, 'utf8'));
  fs.writeFileSync(file, JSON.stringify({ ...values, MAP_ANDROID_KEY: 'android-map-key', MAP_IOS_KEY: 'ios-map-key' }));
}

function missingFacts(folder) {
  const id = googleServices.applicationId(environment.readEnvironment().APP_NAME);
  const iosName = path.basename(fs.readdirSync(path.join(folder, 'ios')).find((name) => name.endsWith('.xcodeproj')), '.xcodeproj');
  const manifest = 'android/app/src/main/AndroidManifest.xml';
  const facts = [
    ['android/app/build.gradle', `applicationId '${id}'`],
    [`ios/${iosName}.xcodeproj/project.pbxproj`, `PRODUCT_BUNDLE_IDENTIFIER = "${id}"`],
    // Two libraries set this colour; without the last words the Android build stops.
    [manifest, 'default_notification_color" android:resource="@color/notification_icon_color" tools:replace="android:resource"'],
    [manifest, 'android.permission.SYSTEM_ALERT_WINDOW" tools:node="remove"'],
    [manifest, '<intent-filter android:autoVerify="true"'],
    [manifest, 'android:host="app.example.org" android:pathPrefix="/change-password"'],
    [manifest, 'com.google.android.geo.API_KEY" android:value="android-map-key"'],
    [`ios/${iosName}/AppDelegate.swift`, 'GMSServices.provideAPIKey("ios-map-key")'],
    ['ios/Podfile', 'react-native-maps/Google'],
    [`ios/${iosName}/${iosName}.entitlements`, '<string>applinks:app.example.org</string>'],
  ];
  return facts.filter(([file, text]) => !fs.readFileSync(path.join(folder, file), 'utf8').includes(text));
}

/** Writes the projects that the platforms' own tools build. That happens in a copy, so the work tree stays as it is. */
export async function checkNativeProjects() {
  const copy = fs.mkdtempSync(path.join(os.tmpdir(), 'native-projects-'));
  try {
    copyProject(copy);
    addMapKeys(copy);
    const output = await runTool('expo', ['prebuild', copy, '--no-install', '--template', 'expo-template-bare-minimum@56.0.26'], { APP_HOST: 'https://app.example.org' });
    const missing = missingFacts(copy);
    if (missing.length) throw new Error(missing.map(([file, text]) => `${file} lacks ${text}`).join('\n'));
    return output;
  } finally {
    fs.rmSync(copy, { recursive: true, force: true });
  }
}
