// What the generated iOS project lacks.
const { CodeGenerator, withAppDelegate } = require('expo/config-plugins');

/** None of the app's languages is written from right to left: else parts of it turn round on an Arabic phone. */
const leftToRight = '    UserDefaults.standard.register(defaults: ["RCTI18nUtil_allowRTL": false])';

module.exports = (config) =>
  withAppDelegate(config, (project) => {
    const { modResults: delegate } = project;
    delegate.contents = CodeGenerator.mergeContents({
      src: delegate.contents, tag: 'left-to-right', newSrc: leftToRight, anchor: /let delegate = ReactNativeDelegate\(\)/, offset: 0, comment: '//',
    }).contents;
    return project;
  });
