// What the generated Android project lacks.
const { AndroidConfig: { Manifest }, CodeGenerator, withAndroidManifest, withGradleProperties, withMainActivity } = require('expo/config-plugins');

/**
 * An app that the system has ended starts again with the link or push that had once opened it, and a new one arrives before the
 * app can hear of it.
 */
const forgetOldIntent = `\
    // Brought back by the system, or from the list of recent apps.
    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`;
const keepNewIntent = `\
  // The app asks for what has opened it as soon as it runs.
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }`;

const insert = (src, tag, newSrc, anchor, offset) => CodeGenerator.mergeContents({ src, tag, newSrc, anchor, offset, comment: '//' }).contents;

const withNewIntents = (config) =>
  withMainActivity(config, (project) => {
    const { modResults: activity } = project;
    activity.contents = insert(activity.contents, 'forget-old-intent', forgetOldIntent, /super\.onCreate\(/, 0);
    activity.contents = insert(activity.contents, 'keep-new-intent', keepNewIntent, /^class MainActivity/, 1);
    return project;
  });

/** Pushes to a closed app go to the channel that src/platform/device/push.ts creates, with a banner. */
const pushChannel = { 'android:name': 'com.google.firebase.messaging.default_notification_channel_id', 'android:value': 'default', 'tools:replace': 'android:value' };
/** Else the store offers the app to no tablet without a camera on its back, or with one that can't focus. */
const cameras = ['camera', 'camera.autofocus'].map((name) => ({ 'android:name': `android.hardware.${name}`, 'android:required': 'false' }));

const named = (list = [], entry) => [...list.filter(({ $ }) => $['android:name'] !== entry['android:name']), { $: entry }];

const withManifest = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const application = Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['android:supportsRtl'] = 'false'; // none of the app's languages: else parts of it turn round on an Arabic phone
    application['meta-data'] = named(application['meta-data'], pushChannel);
    manifest['uses-feature'] = cameras.reduce(named, manifest['uses-feature']);
    return project;
  });

/** A release is checked with all packages at once, for which the template's half a gigabyte of classes is too little. */
const memory = { type: 'property', key: 'org.gradle.jvmargs', value: '-Xmx4096m -XX:MaxMetaspaceSize=1536m' };

const withMemory = (config) =>
  withGradleProperties(config, (project) => {
    project.modResults = [...project.modResults.filter(({ key }) => key !== memory.key), memory];
    return project;
  });

module.exports = (config) => withMemory(withManifest(withNewIntents(config)));
