// What keeps an edition from being built, each in a sentence that says what to write.
const fs = require('node:fs');
const path = require('node:path');
const { fontNames } = require('./fonts.js');
const { addresses, colours, fonts, knownKeys, links, switches } = require('./keys.js');
const { EditionLogoMap } = require('./logos.js');

function isJson(text) {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

function wrongLines(edition, values) {
  const file = `builds/${edition}.json`;
  const wrong = (keys, isRight, rule) => keys.filter((key) => !isRight(values[key])).map((key) => `${key} in ${file} must be ${rule}.`);
  const all = Object.keys(values);
  const given = (keys) => keys.filter((key) => key in values);
  return [
    ...all.filter((key) => !knownKeys.has(key)).map((key) => `${file} holds the unknown key "${key}". The known ones stand in builds/keys.js.`),
    ...wrong(all, (value) => typeof value === 'string', 'a text in quotation marks'),
    ...wrong(['APP_NAME'], (value) => value === edition, `"${edition}", like its file`),
    ...wrong(['APP_FULL_NAME'], Boolean, 'the name that the app bears'),
    ...wrong(['APP_INFO'], isJson, 'a JSON text, for example "{}"'),
    ...wrong([...addresses, ...given(links)], (value) => /^(\/|https?:\/\/\w)/.test(value), 'an address that begins with "https://" or "/"'),
    ...wrong(colours, (value) => /^#[0-9a-f]{6}$/i.test(value), 'a colour of six digits, for example "#0f4c5c"'), // screens append the transparency of some
    ...wrong(/^https:/.test(values.FIREBASE_CONFIG_DATA_BASE_URL) ? ['FIREBASE_ANDROID_CONFIG_API_KEY'] : [], Boolean, "the Firebase project's key: browsers sign in with it, too"),
    ...wrong(given(fonts), (value) => fontNames.includes(value), `one of these fonts: ${fontNames.join(', ')}`),
    ...wrong(given(switches), (value) => /^(true|false)$/.test(value), '"true" or "false"'),
  ];
}

function wrongPictures(edition) {
  const wrong = (name, isRight, rule) => {
    const file = path.join(__dirname, '../src/assets', name);
    if (!fs.existsSync(file)) return [`src/assets/${name} is missing. Put the association's own there, or have one drawn: node scripts/draw-logos.mjs`];
    return isRight(fs.readFileSync(file)) ? [] : [`src/assets/${name} must be ${rule}.`];
  };
  const plain = `logo_${edition}.png`;
  const { logo, logoText } = EditionLogoMap[edition] ?? { logo: plain, logoText: plain };
  const isSmall = (picture) => picture.length < 100_000;
  const fillsIcon = (picture) => picture.toString('hex', 16, 24) === '0000040000000400'; // where a PNG names its size
  return [
    ...[...new Set([logo, logoText])].flatMap((name) => wrong(`logo/${name}`, isSmall, 'smaller than 100 KB: each visitor loads it first')),
    ...['icon', 'adaptive'].flatMap((kind) => wrong(`icons/${kind}_${edition}.png`, fillsIcon, 'a PNG of 1024 × 1024 points: the stores take no other')),
  ];
}

const mistakesIn = (edition, values) => [...wrongLines(edition, values), ...wrongPictures(edition)];

module.exports = { mistakesIn };
