/** They are no letter with a mark, but are typed like one. */
const likeThese: Record<string, string> = { ß: 'ss', ı: 'i', ł: 'l', ø: 'o', đ: 'd', æ: 'ae', œ: 'oe' };

/** "Łukasz Weiß" as "lukasz weiss", however its letters are composed. */
const plain = (text: string) =>
  text.normalize('NFKD').replace(/[\u0300-\u036f]/g, '').toLowerCase().replace(/[ßıłøđæœ]/g, (letter) => likeThese[letter] ?? letter);

/** For what is searched on the device. Capitals and accents don't count: not every keyboard has them. */
export function searchFor(text: string) {
  const wanted = plain(text);
  return (name = '') => wanted === '' || plain(name).includes(wanted); // a long list is drawn with no search at first
}
