// What the phones' messaging reads: one file for Android and one for iOS, written from the edition's build environment.
const fs = require('node:fs');
const path = require('node:path');
const { readEnvironment } = require('../environment.js');

// An edition without a cloud project of its own gets values of the right shape: the libraries end the app at its start without them.
const project = (env) => ({
  id: env.FIREBASE_CONFIG_PROJECT_ID || env.APP_NAME,
  sender: env.FIREBASE_CONFIG_MESSAGING_SENDER_ID || '100000000000',
  bucket: env.FIREBASE_CONFIG_STORAGE_BUCKET || `${env.APP_NAME}.example.org`,
  android: {
    app: env.FIREBASE_ANDROID_CONFIG_APP_ID || '1:100000000000:android:0000000000000000',
    key: env.FIREBASE_ANDROID_CONFIG_API_KEY || `A${'0'.repeat(38)}`,
  },
  ios: {
    app: env.IOS_CONFIG_APP_ID || '1:100000000000:ios:0000000000000000',
    key: env.IOS_CONFIG_API_KEY || `A${'0'.repeat(38)}`,
  },
});

/** The name under which the stores and the phones know the edition. */
const applicationId = (edition) => `org.example.${edition.replace(/[^a-z0-9]/g, '')}`;

const forAndroid = (edition, { id, sender, bucket, android }) => JSON.stringify({
  project_info: { project_number: sender, project_id: id, storage_bucket: bucket },
  client: [{
    client_info: { mobilesdk_app_id: android.app, android_client_info: { package_name: applicationId(edition) } },
    oauth_client: [],
    api_key: [{ current_key: android.key }],
    services: {},
  }],
  configuration_version: '1',
}, null, 2);

function forIos(edition, { id, sender, bucket, ios }) {
  const values = {
    API_KEY: ios.key,
    GCM_SENDER_ID: sender,
    PLIST_VERSION: '1',
    BUNDLE_ID: applicationId(edition),
    PROJECT_ID: id,
    STORAGE_BUCKET: bucket,
    GOOGLE_APP_ID: ios.app,
  };
  const escaped = (text) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
  const entries = Object.entries(values).map(([key, value]) => `  <key>${key}</key>\n  <string>${escaped(value)}</string>`);
  return `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">
<dict>
${entries.join('\n')}
</dict>
</plist>
`;
}

/** Writes both files and returns where they lie in the project. */
function googleServicesFiles(edition) {
  const values = project(readEnvironment(edition));
  const folder = `.cache/google-services/${edition}`;
  const write = (name, text) => {
    fs.writeFileSync(path.join(__dirname, '../..', folder, name), text);
    return `./${folder}/${name}`;
  };
  fs.mkdirSync(path.join(__dirname, '../..', folder), { recursive: true });
  return {
    android: write('google-services.json', forAndroid(edition, values)),
    ios: write('GoogleService-Info.plist', forIos(edition, values)),
  };
}

module.exports = { applicationId, googleServicesFiles };
