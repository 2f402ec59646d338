const fs = require('node:fs');
const path = require('node:path');

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const applications = ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

const folders = (process.env.PATH ?? '').split(path.delimiter);

/** The Chromium or Chrome of this machine, or the one that CHROMIUM names. */
function findBrowser() {
  const places = [...folders.flatMap((folder) => names.map((name) => path.join(folder, name))), ...applications];
  return process.env.CHROMIUM || places.find((place) => fs.existsSync(place));
}

/** Whether Safari's engine can be driven here, on a screen of its own. */
const hasSafari = () => ['WebKitWebDriver', 'Xvfb'].every((name) => folders.some((folder) => fs.existsSync(path.join(folder, name))));

module.exports = { findBrowser, hasSafari };
