// The build environment of one edition: named texts, read by the app, its styling and the native configuration alike.
// EDITION picks the file. APP_HOST (http://192.168.0.5:4100) is put before every address that begins with "/",
// since a phone, unlike a page, has no host of its own to complete it with.
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const { knownKeys } = require('./keys.js');
const { EditionLogoMap } = require('./logos.js');
const { version } = require('../package.json');

const editions = () =>
  fs.readdirSync(__dirname).filter((file) => file.endsWith('.json')).map((file) => path.basename(file, '.json'));

/** Stops the build with a sentence that says what to mend. */
const refuse = (sentence) => {
  const refusal = new Error(`\n\n${sentence}\n`);
  refusal.stack = refusal.message; // the place in the code would only hide the sentence
  throw refusal;
};

function checkEnvironment(edition, values) {
  const file = `builds/${edition}.json`;
  for (const [key, value] of Object.entries(values)) {
    if (!knownKeys.has(key)) refuse(`${file} holds the unknown key "${key}". The known ones stand in builds/keys.js.`);
    if (typeof value !== 'string') refuse(`${key} in ${file} must be a text in quotation marks.`);
  }
  if (values.APP_NAME !== edition) refuse(`APP_NAME in ${file} must be "${edition}", like its file.`);
  try {
    JSON.parse(values.APP_INFO);
  } catch {
    refuse(`APP_INFO in ${file} must be a JSON text, for example "{}".`);
  }
  logoFiles(edition);
  drawn(`icons/icon_${edition}.png`);
  drawn(`icons/adaptive_${edition}.png`);
  return values;
}

function readEnvironment(edition = process.env.EDITION || 'plemora', host = process.env.APP_HOST ?? '') {
  const file = path.join(__dirname, `${edition}.json`);
  if (!fs.existsSync(file)) refuse(`There is no edition "${edition}". Set EDITION to one of: ${editions().join(', ')}, or add builds/${edition}.json.`);
  let values;
  try {
    values = JSON.parse(fs.readFileSync(file, 'utf8'));
  } catch (error) {
    refuse(`builds/${edition}.json is no valid JSON: ${error.message}`);
  }
  const complete = { ...checkEnvironment(edition, values), APP_VERSION: version };
  return Object.fromEntries(
    Object.entries(complete).map(([key, value]) => [key, host && value.startsWith('/') ? host + value : value]),
  );
}

const drawn = (name) => {
  const file = path.join(root, 'src/assets', name);
  return fs.existsSync(file) ? file : refuse(`src/assets/${name} is missing. To draw it, run: node scripts/draw-logos.mjs`);
};

function logoFiles(edition) {
  const images = EditionLogoMap[edition];
  if (!images) refuse(`The edition "${edition}" has no logo. Add it to builds/logos.js and scripts/logoMarks.mjs, then run: node scripts/draw-logos.mjs`);
  return { logo: drawn(`logo/${images.logo}`), logoText: drawn(`logo/${images.logoText}`) };
}

/** The stores take a release only with a higher one than the last. */
function buildNumber(text = process.env.BUILD_NUMBER || '1') {
  return /^[1-9]\d{0,8}$/.test(text) ? text : refuse(`BUILD_NUMBER must be a whole number, not "${text}".`);
}

/** The environment as a file of its own content's name, so that no bundler's cache can mix two editions up. */
function environmentFile(edition, host) {
  const text = JSON.stringify(readEnvironment(edition, host), null, 2);
  const file = path.join(root, '.cache', `environment-${createHash('sha1').update(text).digest('hex').slice(0, 12)}.json`);
  if (!fs.existsSync(file)) {
    fs.mkdirSync(path.dirname(file), { recursive: true });
    fs.writeFileSync(file, text);
  }
  return file;
}

module.exports = { buildNumber, checkEnvironment, editions, environmentFile, logoFiles, readEnvironment };
