/** A long document may hold a word on every page. */
const most = 10;

const twoWords = { before: '(?:\\S{1,80}\\s{1,9}){0,2}', after: '(?:\\s+\\S+){0,2}' };

/** Each place of a text that holds what was looked for, with up to two whole words on either side. */
export function findOccurrences(query: string, text: string) {
  const wanted = query.trim().replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  if (!wanted) return [];
  const places = text.matchAll(new RegExp(twoWords.before + wanted + twoWords.after, 'giu'));
  return Array.from(places, ([place]) => place.replace(/\s+/g, ' ')).slice(0, most);
}
