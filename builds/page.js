// The page that the browser opens: public/index.html with the edition's colours and logos written in, so that they are
// there before any script is.
const fs = require('node:fs');
const path = require('node:path');
const { logoFiles, readEnvironment } = require('./environment.js');

const root = path.join(__dirname, '..');

const inline = (image) => `data:image/png;base64,${fs.readFileSync(image, 'base64')}`;

/** Writes the page and returns its folder in the project. */
function pageFolder(edition) {
  const { BACKGROUND, BACKGROUND_SECONDARY } = readEnvironment(edition);
  const { logo, logoText } = logoFiles(edition);
  const values = {
    '%BACKGROUND%': BACKGROUND,
    '%BACKDROP%': BACKGROUND_SECONDARY,
    '%LOGO%': inline(logo),
    '%LOGO_TEXT%': inline(logoText),
  };
  const template = fs.readFileSync(path.join(root, 'public/index.html'), 'utf8');
  const folder = `.cache/page/${edition}`;
  fs.mkdirSync(path.join(root, folder), { recursive: true });
  fs.writeFileSync(path.join(root, folder, 'index.html'), template.replace(/%(BACKGROUND|BACKDROP|LOGO|LOGO_TEXT)%/g, (name) => values[name]));
  return folder;
}

module.exports = { pageFolder };
