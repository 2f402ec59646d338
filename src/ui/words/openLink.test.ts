import { linkAddress } from './openLink';

test.each([
  [' HTTPS://example.org/a ', 'HTTPS://example.org/a'],
  ['mailto:anna@example.org', 'mailto:anna@example.org'],
  ['tel:+49301234567', 'tel:+49301234567'],
  ['www.example.org/a:b', 'http://www.example.org/a:b'],
  ['example.org:8080', 'http://example.org:8080'],
  ['javascript:alert(1)', undefined],
  ['javascript://example.org/%0aalert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['\u0001javascript:alert(1)', undefined],
  ['data:text/html,https://example.org', undefined],
  ['file:///etc/hosts', undefined],
  ['intent:#Intent;end', undefined],
  ['https:example.org', undefined],
  [' ', undefined],
])('%j', (address, expected) => expect(linkAddress(address)).toBe(expected));
