/** The number of places to show: a long document may have hundreds. */
const most = 10;

const twoWords = { before: '(?:\\S{1,80}\\s{1,9}){0,2}', after: '(?:\\s+\\S+){0,2}' };

/** Each place with the query, and up to two whole words on either side. */
export function findOccurrences(query: string, text: string) {
  const wanted = query.trim().replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  if (!wanted) return [];
  const places = text.matchAll(new RegExp(twoWords.before + wanted + twoWords.after, 'giu'));
  return Array.from(places, ([place]) => place.replace(/\s+/g, ' ')).slice(0, most);
}
