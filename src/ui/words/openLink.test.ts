import { Linking } from 'react-native';
import { linkAddress, openLink } from './openLink';

test.each([
  [' HTTPS://example.org/a ', 'HTTPS://example.org/a'],
  ['mailto:anna@example.org', 'mailto:anna@example.org'],
  ['tel:+49301234567', 'tel:+49301234567'],
  ['tel:030 123%2045 67', 'tel:0301234567'],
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

test('a mail address with umlauts goes to the system as iPhones can read it', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openLink('mailto:büro@müller.example?subject=Zwei%20Worte');
  expect(open).toHaveBeenCalledWith('mailto:b%C3%BCro@m%C3%BCller.example?subject=Zwei%20Worte');
});
