// The build environment of one edition: named texts, read by the app, its styling and the native configuration alike.
// EDITION picks the file. APP_HOST (http://192.168.0.5:4100) is put before every address that begins with "/",
// since a phone, unlike a page, has no host of its own to complete it with.
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const { EditionLogoMap } = require('./logos.js');
const { mistakesIn } = require('./mistakes.js');
const { version } = require('../package.json');

const editions = () =>
  fs.readdirSync(__dirname).filter((file) => file.endsWith('.json')).map((file) => path.basename(file, '.json'));

/** Stops the build with what is to be mended, a sentence a line. */
const refuse = (...sentences) => {
  const refusal = new Error(`\n\n${sentences.join('\n')}\n`);
  refusal.stack = refusal.message; // the place in the code would only hide the sentences
  throw refusal;
};

/** By this command Gradle and Xcode build the app's scripts, perhaps from a terminal that has not been told whose. */
function checkTerminal() {
  const missing = process.argv.includes('export:embed') && ['EDITION', 'APP_HOST'].find((name) => !process.env[name]);
  if (missing) refuse(`${missing} is not set where this build was started. README.md says how, below "Phones".`);
}

/** `npm start` has the demo association behind the app, also where the edition's file already names a real back end. */
const demo = {
  API_PRODUCTION: '/api',
  SERVER_PATH_PROD: '/files/',
  EVENT_CONTENT_PATH_PROD: '/files/events/',
  PUBLIC_FILES: '/files',
  DOMAIN_LIST: '/files/domains.txt',
  WEB_APP_LINK: '/',
  FIREBASE_CONFIG_DATA_BASE_URL: '/?ns=demo',
  COOKIE_SERVICE: '',
};

function readLines(file) {
  const text = fs.readFileSync(path.join(root, file), 'utf8');
  try {
    return JSON.parse(text);
  } catch ({ message }) {
    const [, place = text.length] = /position (\d+)/.exec(message) ?? [];
    return refuse(`${file} is no valid JSON, in line ${text.slice(0, place).split('\n').length} or before: ${message}`);
  }
}

function readEnvironment(edition = process.env.EDITION || 'plemora', host = process.env.APP_HOST ?? '') {
  // The phones know the app by it, too.
  if (!/^[a-z][a-z0-9-]*$/.test(edition)) refuse(`The edition "${edition}" needs another code: small letters first, then also digits and hyphens.`);
  if (!editions().includes(edition)) refuse(`There is no edition "${edition}". Set EDITION to one of: ${editions().join(', ')}, or add builds/${edition}.json.`);
  checkTerminal();
  if (host && !/^https?:\/\/.*[^/]$/.test(host)) refuse(`APP_HOST must be an address such as https://app.example.org, not "${host}".`);
  const values = readLines(`builds/${edition}.json`);
  const mistakes = mistakesIn(edition, values);
  if (mistakes.length) refuse(...mistakes);
  const complete = { ...values, ...(process.env.WITH_DEMO && demo), APP_VERSION: version };
  return Object.fromEntries(
    Object.entries(complete).map(([key, value]) => [key, host && value.startsWith('/') ? host + value : value]),
  );
}

function logoFiles(edition) {
  const { logo, logoText } = EditionLogoMap[edition];
  const folder = path.join(root, 'src/assets/logo');
  return { logo: path.join(folder, logo), logoText: path.join(folder, logoText) };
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

module.exports = { buildNumber, editions, environmentFile, logoFiles, readEnvironment };
