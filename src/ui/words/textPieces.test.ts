import { asterisks, textPieces } from './textPieces';

const shown = (text: string) =>
  textPieces(text, asterisks)
    .map(({ text: words, bold, address }) => (address ? `<${address}>` : bold ? `[${words}]` : words))
    .join('|');

test.each([
  ['Siehe www.example.org.', 'Siehe |<http://www.example.org>|.'],
  ['https://example.org/a?b=1&c=ä, dann', '<https://example.org/a?b=1&c=ä>|, dann'],
  ['(example.org/fest)', '(|<http://example.org/fest>|)'],
  ['„https://example.org/fest“ und «example.org/a»', '„|<https://example.org/fest>|“ und «|<http://example.org/a>|»'],
  ['请看https://example.org/a。谢谢', '请看|<https://example.org/a>|。谢谢'],
  ['（https://example.org/a、https://example.org/祭）', '（|<https://example.org/a>|、|<https://example.org/祭>|）'],
  ['www.müller.de/über', '<http://www.müller.de/über>'],
  ['Mail an anna@example.org!', 'Mail an |<mailto:anna@example.org>|!'],
  ['Tel. 030 1234567, #Fest, @anna, 3.5.2024', 'Tel. 030 1234567, #Fest, @anna, 3.5.2024'],
  ['Schön war’s.Am Montag.Es', 'Schön war’s.Am Montag.Es'],
  ['javascript:alert(1) data:text/html,x', 'javascript:alert(1) data:text/html,x'],
  ['*Heute* und *a* und * b *', '[Heute]| und *a* und * b *'],
  ['*eins* zwei*', '[eins]| zwei*'],
  ['Liebe Kolleg*innen, liebe Freund*innen, *heute* 3*4*5', 'Liebe Kolleg*innen, liebe Freund*innen, |[heute]| 3*4*5'],
  ['*Liebe Kolleg*innen,* (*Gäste*) und Mitglied*, Gast*', '[Liebe Kolleg*innen,]| (|[Gäste]|) und Mitglied*, Gast*'],
  ['*über\nzwei Zeilen*', '*über\nzwei Zeilen*'],
  ['*Infos auf example.org heute* danach', '[Infos auf ]|<http://example.org>| heute| danach'],
  ['https://example.org/*a*b und *c d*', '<https://example.org/*a*b>| und |[c d]'],
  ['*https://example.org/a*', '<https://example.org/a>'],
  ['', ''],
])('%s', (text, expected) => expect(shown(text)).toBe(expected));

test.each(['http://example.org/(', '*a '])('a text of nothing but %j holds nobody up', (part) => {
  const begin = performance.now();
  textPieces(part.repeat(200_000 / part.length), asterisks);
  expect(performance.now() - begin).toBeLessThan(3000);
});
