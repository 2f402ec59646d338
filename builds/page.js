// The page that the browser opens: public/index.html with the edition's colours and logo written in, so that both are
// there before any script is.
const fs = require('node:fs');
const path = require('node:path');
const { logoFiles, readEnvironment } = require('./environment.js');

const root = path.join(__dirname, '..');

/** Writes the page and returns its folder in the project. */
function pageFolder(edition) {
  const { BACKGROUND, BACKGROUND_SECONDARY } = readEnvironment(edition);
  const values = {
    '%BACKGROUND%': BACKGROUND,
    '%BACKDROP%': BACKGROUND_SECONDARY,
    '%LOGO%': `data:image/png;base64,${fs.readFileSync(logoFiles(edition).logo, 'base64')}`,
  };
  const template = fs.readFileSync(path.join(root, 'public/index.html'), 'utf8');
  const folder = `.cache/page/${edition}`;
  fs.mkdirSync(path.join(root, folder), { recursive: true });
  fs.writeFileSync(path.join(root, folder, 'index.html'), template.replace(/%(BACKGROUND|BACKDROP|LOGO)%/g, (name) => values[name]));
  return folder;
}

module.exports = { pageFolder };
