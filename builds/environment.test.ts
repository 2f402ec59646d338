import { parseBoolean } from '@/platform/config';
import { buildNumber, editions, logoFiles, readEnvironment } from './environment';
import { switches } from './keys';
import { mistakesIn } from './mistakes';

test('the shipped editions together switch everything on and off', () => {
  const shipped: Record<string, string>[] = editions().map((edition) => readEnvironment(edition));
  const oneWay = switches.filter((name) => new Set(shipped.map((environment) => parseBoolean(environment[name]))).size < 2);
  expect(oneWay).toEqual([]);
});

test.each([
  ['no APP_INFO', { APP_INFO: undefined }, 'APP_INFO in builds/plemora.json must be a JSON text, for example "{}".'],
  ['a broken APP_INFO', { APP_INFO: '{' }, 'APP_INFO in builds/plemora.json must be a JSON text, for example "{}".'],
  ['a misspelt key', { WITH_WROK: 'true' }, 'builds/plemora.json holds the unknown key "WITH_WROK". The known ones stand in builds/keys.js.'],
  ['a switch without quotation marks', { WITH_WORK: true }, 'WITH_WORK in builds/plemora.json must be a text in quotation marks.'],
  ['a misspelt switch', { WITH_WORK: 'True' }, 'WITH_WORK in builds/plemora.json must be "true" or "false".'],
  ['half a colour', { BUTTON_PRIMARY: '045d6e' }, 'BUTTON_PRIMARY in builds/plemora.json must be a colour of six digits, for example "#0f4c5c".'],
  ['no back end', { API_PRODUCTION: undefined }, 'API_PRODUCTION in builds/plemora.json must be an address that begins with "https://" or "/".'],
  ['half a link', { DPD_LINK: 'www.example.org/privacy' }, 'DPD_LINK in builds/plemora.json must be an address that begins with "https://" or "/".'],
  ['a Firebase project without its key', { FIREBASE_CONFIG_DATA_BASE_URL: 'https://plemora.example.org' }, "FIREBASE_ANDROID_CONFIG_API_KEY in builds/plemora.json must be the Firebase project's key: browsers sign in with it, too."],
  ['a font that nobody brings', { FONT_PRIMARY_BOLD: 'Lato' }, 'FONT_PRIMARY_BOLD in builds/plemora.json must be one of these fonts: Onest-Regular, Onest-Medium, Onest-Bold.'],
])('%s is told with what to write, and nothing else is', (_mistake, change, sentence) => {
  const { APP_VERSION: _version, ...sound } = readEnvironment('plemora');
  const values = Object.fromEntries(Object.entries({ ...sound, ...change }).filter(([, value]) => value !== undefined));
  expect(mistakesIn('plemora', values)).toEqual([sentence]);
});

test('an association without pictures hears which ones it needs', () => {
  const values = { ...readEnvironment('plemora'), APP_NAME: 'nobody' };
  const pictures = ['logo/logo_nobody.png', 'icons/icon_nobody.png', 'icons/adaptive_nobody.png'];
  expect(mistakesIn('nobody', values).filter((sentence) => sentence.startsWith('src/assets/'))).toEqual(
    pictures.map((name) => expect.stringContaining(`src/assets/${name} is missing.`)));
});

test('a release has a whole number', () => {
  expect(buildNumber('412')).toBe('412');
  expect(() => buildNumber('3.1')).toThrow('BUILD_NUMBER must be a whole number, not "3.1"');
});

test('one edition shows the logo of its neighbour', () => {
  expect(logoFiles('sunderva')).toEqual(logoFiles('morlevi'));
});
