// The build environment of one edition: named texts, read by the app, its styling and the native configuration alike.
// EDITION picks the file. APP_HOST (http://192.168.0.5:4100) is put before every address that begins with "/",
// since a phone, unlike a page, has no host of its own to complete it with.
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const { addresses, colours, knownKeys, switches } = require('./keys.js');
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

/** By this command Gradle and Xcode build the app's scripts, perhaps from a terminal that has not been told whose. */
function checkTerminal() {
  const missing = process.argv.includes('export:embed') && ['EDITION', 'APP_HOST'].find((name) => !process.env[name]);
  if (missing) refuse(`${missing} is not set where this build was started. README.md says how, below "Phones".`);
}

function checkEnvironment(edition, values) {
  const file = `builds/${edition}.json`;
  for (const [key, value] of Object.entries(values)) {
    if (!knownKeys.has(key)) refuse(`${file} holds the unknown key "${key}". The known ones stand in builds/keys.js.`);
    if (typeof value !== 'string') refuse(`${key} in ${file} must be a text in quotation marks.`);
    if (switches.includes(key) && !/^(true|false)$/.test(value)) refuse(`${key} in ${file} must be "true" or "false", not "${value}".`);
  }
  if (values.APP_NAME !== edition) refuse(`APP_NAME in ${file} must be "${edition}", like its file.`);
  try {
    JSON.parse(values.APP_INFO);
  } catch {
    refuse(`APP_INFO in ${file} must be a JSON text, for example "{}".`);
  }
  // Screens append the transparency of some.
  const faulty = colours.find((key) => !/^#[0-9a-f]{6}$/i.test(values[key]));
  if (faulty) refuse(`${faulty} in ${file} must be a colour of six digits, for example "#0f4c5c".`);
  const astray = [...addresses, 'FIREBASE_CONFIG_DATA_BASE_URL'].find((key) => !/^(\/|https?:\/\/)/.test(values[key]));
  if (astray) refuse(`${astray} in ${file} must be an address that begins with "https://" or "/".`);
  logoFiles(edition);
  icon(`icons/icon_${edition}.png`);
  icon(`icons/adaptive_${edition}.png`);
  return values;
}

function readEnvironment(edition = process.env.EDITION || 'plemora', host = process.env.APP_HOST ?? '') {
  const file = path.join(__dirname, `${edition}.json`);
  if (!fs.existsSync(file)) refuse(`There is no edition "${edition}". Set EDITION to one of: ${editions().join(', ')}, or add builds/${edition}.json.`);
  checkTerminal();
  if (host && !/^https?:\/\/.*[^/]$/.test(host)) refuse(`APP_HOST must be an address such as https://app.example.org, not "${host}".`);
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
  if (!fs.existsSync(file)) refuse(`src/assets/${name} is missing. Put the association's own there, or have one drawn: node scripts/draw-logos.mjs`);
  return file;
};

/** Every page brings the logos along. */
function logo(name) {
  const file = drawn(`logo/${name}`);
  const { size } = fs.statSync(file);
  return size < 100_000 ? file : refuse(`src/assets/logo/${name} has ${Math.ceil(size / 1000)} KB. Make it smaller than 100 KB: each visitor loads it first.`);
}

/** The stores take no other size. A PNG names its own at a fixed place. */
function icon(name) {
  const head = fs.readFileSync(drawn(name)).toString('hex', 16, 24);
  if (head !== '0000040000000400') refuse(`src/assets/${name} must be a PNG of 1024 × 1024 points.`);
}

function logoFiles(edition) {
  const images = EditionLogoMap[edition];
  if (!images) refuse(`The edition "${edition}" has no logo. Add its code to builds/logos.js.`);
  return { logo: logo(images.logo), logoText: logo(images.logoText) };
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
