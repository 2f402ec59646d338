import { strToU8, zipSync } from 'fflate';

const types = 'application/vnd.openxmlformats-officedocument.spreadsheetml';
const relations = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
const root = (name: string, namespace: string, content: string) => `<?xml version="1.0" encoding="UTF-8"?><${name} xmlns="${namespace}">${content}</${name}>`;
const related = (type: string, target: string) =>
  root('Relationships', 'http://schemas.openxmlformats.org/package/2006/relationships', `<Relationship Id="r1" Type="${relations}/${type}" Target="${target}"/>`);

/** A workbook with one sheet. */
export function workbook(rows: string[][]) {
  const cells = (row: string[]) => row.map((text) => `<c t="inlineStr"><is><t>${escaped(text)}</t></is></c>`).join('');
  const main = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';
  const files = {
    '[Content_Types].xml': root(
      'Types',
      'http://schemas.openxmlformats.org/package/2006/content-types',
      '<Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>' +
        `<Override PartName="/book.xml" ContentType="${types}.sheet.main+xml"/><Override PartName="/sheet.xml" ContentType="${types}.worksheet+xml"/>`,
    ),
    '_rels/.rels': related('officeDocument', 'book.xml'),
    'book.xml': root('workbook', main, `<sheets><sheet name="Teilnehmer" sheetId="1" r:id="r1" xmlns:r="${relations}"/></sheets>`),
    '_rels/book.xml.rels': related('worksheet', 'sheet.xml'),
    'sheet.xml': root('worksheet', main, `<sheetData>${rows.map((row) => `<row>${cells(row)}</row>`).join('')}</sheetData>`),
  };
  return Buffer.from(zipSync(Object.fromEntries(Object.entries(files).map(([path, text]) => [path, strToU8(text)]))));
}
