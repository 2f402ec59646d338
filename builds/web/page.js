// The page that the browser opens: public/index.html with the edition's colours and logos written in, so that they are
// there before any script is.
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');
const { logoFiles, readEnvironment } = require('../environment.js');

const root = path.join(__dirname, '../..');

const isExport = process.argv.includes('export');

const inline = (image) => `data:image/png;base64,${fs.readFileSync(image, 'base64')}`;

/** Only the app's own scripts run, and the page's one inline script. The development server needs more. */
function policyFor(page) {
  if (!isExport) return '';
  const own = createHash('sha256').update(/<script>([^]*?)<\/script>/.exec(page)[1]).digest('base64');
  return `<meta http-equiv="Content-Security-Policy" content="script-src 'self' 'sha256-${own}'; object-src 'none'; base-uri 'none'; form-action 'none'" />`;
}

/** Writes the page and returns its folder in the project. */
function pageFolder(edition) {
  const { BACKGROUND, BACKGROUND_SECONDARY } = readEnvironment(edition);
  const { logo, logoText } = logoFiles(edition);
  const template = fs.readFileSync(path.join(root, 'public/index.html'), 'utf8');
  const values = {
    '%POLICY%': policyFor(template),
    '%BACKGROUND%': BACKGROUND,
    '%BACKDROP%': BACKGROUND_SECONDARY,
    '%LOGO%': inline(logo),
    '%LOGO_TEXT%': inline(logoText),
  };
  const folder = `.cache/${isExport ? 'exported-page' : 'page'}/${edition}`;
  fs.mkdirSync(path.join(root, folder), { recursive: true });
  fs.writeFileSync(path.join(root, folder, 'index.html'), template.replace(/%(POLICY|BACKGROUND|BACKDROP|LOGO|LOGO_TEXT)%/g, (name) => values[name]));
  return folder;
}

module.exports = { pageFolder };
