import { getConfig } from '@/platform/config';
import { documentAddress } from './documentAddress';
import { downloadName } from './downloadName';
import { getFileExtension } from './getFileExtension';
import { isURIEncoded } from './isURIEncoded';

test.each([
  ['Programm.pdf', 'Programm.pdf'],
  ['Leitfaden für Straßen & Plätze.pdf', 'Leitfaden für Straßen & Plätze.pdf'],
  ['../../etc/passwd', '_.._etc_passwd'],
  ['C:\\Einladung?.pdf', 'C_Einladung_.pdf'],
  ['Protokoll #3, zu 100%.pdf', 'Protokoll _3, zu 100_.pdf'],
  ['.htaccess', 'htaccess'],
  ['Rechnung\u202efdp.exe', 'Rechnung_fdp.exe'],
  ['Rechnung\u061cfdp.exe', 'Rechnung_fdp.exe'],
  [`${'ä'.repeat(300)}.pdf`, `${'ä'.repeat(100)}.pdf`],
  [undefined, 'Bericht 2026.pdf'],
  [' .. ', 'Bericht 2026.pdf'],
])('%s is saved as %s', (fileName, saved) => {
  expect(downloadName(fileName, 'https://files.example.org/a/Bericht%202026.pdf?version=3')).toBe(saved);
});

test.each([
  ['https://files.example.org/Das Programm.pdf', 'https://files.example.org/Das%20Programm.pdf'],
  ['https://files.example.org/Das%20Programm.pdf', 'https://files.example.org/Das%20Programm.pdf'],
  ['https://files.example.org/100% für Grün.pdf?a=1&b=2#3', 'https://files.example.org/100%25%20f%C3%BCr%20Gr%C3%BCn.pdf?a=1&b=2#3'],
  ['https://files.example.org/1990–2000.mp4', 'https://files.example.org/1990%E2%80%932000.mp4'],
  ['https://files.example.org/\ud800.pdf', 'https://files.example.org/%EF%BF%BD.pdf'],
])('%s is requested as %s', (address, requested) => expect(isURIEncoded(address)).toBe(requested));

const host = getConfig().config.SERVER_PATH?.replace(/\/$/, '');

test.each([
  ['documents/Wer zahlt? 100%25 #2.pdf', `${host}/documents/Wer%20zahlt%3F%20100%2525%20%232.pdf`],
  ['/my-http-notes/Grün.pdf', `${host}/my-http-notes/Gr%C3%BCn.pdf`],
  ['https://files.example.org/Das%20Programm.pdf?version=3', 'https://files.example.org/Das%20Programm.pdf?version=3'],
  [undefined, undefined],
])('the document %s is found at %s', (stored, address) => expect(documentAddress(stored)).toBe(address));

test.each([
  ['application/pdf', 'Plan.jpg', 'pdf'],
  ['application/octet-stream', 'Plan.pdf', 'file'],
  [undefined, 'Plan.2.PDF', 'pdf'],
  ['', 'Plan.webm', 'video'],
  [undefined, 'Plan', 'file'],
  [undefined, undefined, 'file'],
])('of type %s and name %s it is a %s', (mimetype, filename, kind) => expect(getFileExtension({ mimetype, filename })).toBe(kind));
