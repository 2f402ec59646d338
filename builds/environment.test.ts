import { parseBoolean } from '@/platform/config';
import { buildNumber, checkEnvironment, editions, logoFiles, readEnvironment } from './environment';
import { switches } from './keys';

test('the shipped editions together switch everything on and off', () => {
  const shipped: Record<string, string>[] = editions().map((edition) => readEnvironment(edition));
  const oneWay = switches.filter((name) => new Set(shipped.map((environment) => parseBoolean(environment[name]))).size < 2);
  expect(oneWay).toEqual([]);
});

test.each([
  ['no APP_INFO', 'plemora', { APP_INFO: undefined }, 'APP_INFO in builds/plemora.json must be a JSON text, for example "{}"'],
  ['a broken APP_INFO', 'plemora', { APP_INFO: '{' }, 'must be a JSON text'],
  ['a misspelt key', 'plemora', { WITH_WROK: 'true' }, 'unknown key "WITH_WROK"'],
  ['a switch without quotation marks', 'plemora', { WITH_WORK: true }, 'WITH_WORK in builds/plemora.json must be a text'],
  ['a misspelt switch', 'plemora', { WITH_WORK: 'True' }, 'WITH_WORK in builds/plemora.json must be "true" or "false"'],
  ['half a colour', 'plemora', { BUTTON_PRIMARY: '045d6e' }, 'BUTTON_PRIMARY in builds/plemora.json must be a colour'],
  ['no back end', 'plemora', { API_PRODUCTION: undefined }, 'API_PRODUCTION in builds/plemora.json must be an address'],
  ['no logo', 'doqresi', { APP_NAME: 'doqresi' }, 'The edition "doqresi" has no logo'],
])('a build with %s stops and says what to mend', (_fault, edition, change, sentence) => {
  const { APP_VERSION: _version, ...sound } = readEnvironment('plemora');
  const values = Object.fromEntries(Object.entries({ ...sound, ...change }).filter(([, value]) => value !== undefined));
  expect(() => checkEnvironment(edition, values)).toThrow(sentence);
});

test('a release has a whole number', () => {
  expect(buildNumber('412')).toBe('412');
  expect(() => buildNumber('3.1')).toThrow('BUILD_NUMBER must be a whole number, not "3.1"');
});

test('one edition shows the logo of its neighbour', () => {
  expect(logoFiles('sunderva')).toEqual(logoFiles('morlevi'));
});
