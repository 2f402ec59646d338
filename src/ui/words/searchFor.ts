/** Letters that are typed like others, but are no accented forms of them. */
const likeThese: Record<string, string> = { ß: 'ss', ı: 'i', ł: 'l', ø: 'o', đ: 'd', æ: 'ae', œ: 'oe' };

/** "Łukasz Weiß" becomes "lukasz weiss", whichever way its letters are composed. */
const plain = (text: string) =>
  text.normalize('NFKD').replace(/[\u0300-\u036f]/g, '').toLowerCase().replace(/[ßıłøđæœ]/g, (letter) => likeThese[letter] ?? letter);

/** For a search on the device. Capitals and accents don't count, since not every keyboard has them. */
export function searchFor(text: string) {
  const wanted = plain(text);
  return (name = '') => wanted === '' || plain(name).includes(wanted); // most lists are drawn without a search, and may be long
}
