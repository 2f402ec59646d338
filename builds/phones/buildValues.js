// Gradle and Xcode make the app's scripts anew. Without this, those of another association would lie in this one's app.
const fs = require('node:fs');
const path = require('node:path');
const { CodeGenerator, withAppBuildGradle, withDangerousMod } = require('expo/config-plugins');

/** What the terminal says when the projects are written. */
const told = () => ['EDITION', 'APP_HOST', 'BUILD_NUMBER'].map((name) => [name, process.env[name] ?? '']);

const insert = (src, newSrc, anchor, comment) => CodeGenerator.mergeContents({ src, tag: 'build-values', newSrc, anchor, offset: 0, comment }).contents;

/**
 * Gradle can't hand them on to the scripts, so its terminal has to say the same. Android Studio may have none: it opens the project, and
 * builds what takes its scripts from the development server.
 */
const checkedByGradle = () => `\
gradle.taskGraph.whenReady { work ->
    if (!work.allTasks.any { it.name.startsWith('createBundle') }) return
    [${told().map(([name, value]) => `${name}: '${value}'`).join(', ')}].each { name, value ->
        def here = System.getenv(name) ?: ''
        if (here != value) {
            throw new GradleException("$name is '$here' in this terminal, but this project was made for '$value'. README.md says how to set it, below 'Phones'.")
        }
    }
}`;

/** Xcode knows no terminal. Each of its scripts begins with this file. */
const readByXcode = () => told().map(([name, value]) => `export ${name}='${value}'`).join('\n');

const withGradle = (config) =>
  withAppBuildGradle(config, (project) => {
    project.modResults.contents = insert(project.modResults.contents, checkedByGradle(), /^def projectRoot/, '//');
    return project;
  });

const withXcode = (config) =>
  withDangerousMod(config, ['ios', (project) => {
    const file = path.join(project.modRequest.platformProjectRoot, '.xcode.env');
    fs.writeFileSync(file, insert(fs.readFileSync(file, 'utf8'), readByXcode(), /^export NODE_BINARY/, '#'));
    return project;
  }]);

module.exports = (config) => withXcode(withGradle(config));
