import { partsOf } from './descriptionParts';

const shown = (html: string) => partsOf(html).map((part) => (part.isEditable ? `[${part.html}]` : part.html));

// What the phones' editor would lose stands outside of it. That of browsers holds more: tests/browser/units.test.ts.
test.each([
  ['an empty one', '', ['[]']],
  ['a plain one', 'Wir <b>alle</b><div>und <a href="https://a.example" target="_blank">ihr</a></div>\n<ul><li>Chor</li></ul>', ['[Wir <b>alle</b><div>und <a href="https://a.example" target="_blank">ihr</a></div>\n<ul><li>Chor</li></ul>]']],
  ['colours', '<p style="text-align: center">a <span style="color: #FF0000; font-size: 12px">b</span></p>', ['[<p style="text-align: center">a <span style="color: #FF0000; font-size: 12px">b</span></p>]']],
  ['a table', '<p>a</p> <table><tr><td>b</table>', ['[<p>a</p> ]', '<table><tr><td>b</table>', '[]']],
  ['pictures and small letters', '<p><img src="a.png"></p>\n<p>H<sub>2</sub>O</p><p>c</p>', ['<p><img src="a.png"></p>\n<p>H<sub>2</sub>O</p>', '[<p>c</p>]']],
  ['lists in lists, lines in paragraphs, coloured paragraphs', '<ul><li>a<ol><li>b</ol></ul><p>a<br>b</p><p style="color: red">c</p>', ['<ul><li>a<ol><li>b</ol></ul><p>a<br>b</p><p style="color: red">c</p>', '[]']],
])('the parts of %s', (_name, html, expected) => expect(shown(html)).toEqual(expected));
