import { previewedLink } from './previewedLink';

test.each([
  ['<p>Keine Links, nur www.example.org</p>', undefined],
  ['<a href="mailto:a@example.org">Mail</a> <A HREF=\'https://example.org/?a=1&amp;b=2#c\'>Seite</A> <a href="https://later.example.org">x</a>', 'https://example.org/?a=1&b=2#c'],
  ['<link href="https://example.org/mail.css"><a href="#termine">x</a><a href="https://example.org">Seite</a>', 'https://example.org'],
  ['<a href="javascript:alert(1)">x</a><a href="example.org/programm">Programm</a>', 'http://example.org/programm'],
])('%s previews %s', (content, link) => {
  expect(previewedLink({ _id: '1', isEmailPost: true, content })).toBe(link);
  expect(previewedLink({ _id: '2', isEmailPost: true, isDisabledLinkPreview: true, content })).toBeUndefined();
});
