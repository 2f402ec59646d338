import { isNewer } from './storeUpdate';

test.each([
  ['3.10.0', '3.9.2', true],
  ['3.0.1', '3.0', true],
  ['3.0', '3.0.0', false],
  ['3.9', '3.10', false],
  ['2.9', '3.0', false],
])('%s in the store is newer than %s: %s', (latest, installed, expected) => expect(isNewer(latest, installed)).toBe(expected));
