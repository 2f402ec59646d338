// What the generated iOS project lacks.
const fs = require('node:fs');
const path = require('node:path');
const { CodeGenerator, withDangerousMod } = require('expo/config-plugins');

const quoted = (text) => `'${text.replaceAll("'", "'\\''")}'`;

/** Xcode sees nothing of the shell that has made the project. Without this its app would speak the words of another edition, to no back end. */
const buildEnvironment = () =>
  Object.entries({ EDITION: process.env.EDITION || 'plemora', APP_HOST: process.env.APP_HOST ?? '', BUILD_NUMBER: process.env.BUILD_NUMBER || '1' })
    .map(([name, value]) => `export ${name}=${quoted(value)}`)
    .join('\n');

const insert = (src, tag, newSrc, anchor) => CodeGenerator.mergeContents({ src, tag, newSrc, anchor, offset: 0, comment: '#' }).contents;

const withBuildEnvironment = (config) =>
  withDangerousMod(config, ['ios', (project) => {
    const file = path.join(project.modRequest.platformProjectRoot, '.xcode.env');
    fs.writeFileSync(file, insert(fs.readFileSync(file, 'utf8'), 'build-environment', buildEnvironment(), /^export NODE_BINARY/));
    return project;
  }]);

module.exports = withBuildEnvironment;
