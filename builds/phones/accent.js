// Android's own pickers, cursors and marked texts bear the association's colour.
const { AndroidConfig: { Styles }, withAndroidStyles } = require('expo/config-plugins');

module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    const accent = { add: true, parent: Styles.getAppThemeGroup(), name: 'colorAccent', value: '@color/colorPrimary' };
    project.modResults = Styles.assignStylesValue(project.modResults, accent);
    return project;
  });
