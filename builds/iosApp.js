// What the generated iOS project lacks.
const fs = require('node:fs');
const path = require('node:path');
const { CodeGenerator, withDangerousMod, withPodfile } = require('expo/config-plugins');

const quoted = (text) => `'${text.replaceAll("'", "'\\''")}'`;

/** Xcode sees nothing of the shell that has made the project. Without this its app would speak the words of another edition, to no back end. */
const buildEnvironment = () =>
  Object.entries({ EDITION: process.env.EDITION || 'plemora', APP_HOST: process.env.APP_HOST ?? '', BUILD_NUMBER: process.env.BUILD_NUMBER || '1' })
    .map(([name, value]) => `export ${name}=${quoted(value)}`)
    .join('\n');

/** Until Expo is at 58: iOS 27 ends an app at its start that Xcode 27 has built without scenes, which Expo doesn't know before. */
const refuseNewXcode = `\
if \`xcodebuild -version\`[/\\d+/].to_i > 26
  raise Pod::Informative, 'iOS 27 would end this app at its start. Build it with Xcode 26, see README.md.'
end`;

const insert = (src, tag, newSrc, anchor) => CodeGenerator.mergeContents({ src, tag, newSrc, anchor, offset: 0, comment: '#' }).contents;

const withBuildEnvironment = (config) =>
  withDangerousMod(config, ['ios', (project) => {
    const file = path.join(project.modRequest.platformProjectRoot, '.xcode.env');
    fs.writeFileSync(file, insert(fs.readFileSync(file, 'utf8'), 'build-environment', buildEnvironment(), /^export NODE_BINARY/));
    return project;
  }]);

const withXcode = (config) =>
  withPodfile(config, (project) => {
    project.modResults.contents = insert(project.modResults.contents, 'refuse-new-xcode', refuseNewXcode, /^platform :ios/);
    return project;
  });

module.exports = (config) => withXcode(withBuildEnvironment(config));
