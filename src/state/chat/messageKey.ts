const digits = '-0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ_abcdefghijklmnopqrstuvwxyz';
const spell = (number: number, length: number): string => (length > 0 ? spell(Math.floor(number / 64), length - 1) + digits.charAt(number % 64) : '');

let last = 0;

/** Keys sort by the time they were made, as the database's own do. Those come with its client, which may not be there without a network. */
export function newMessageKey() {
  last = Math.max(Date.now(), last + 1);
  return spell(last, 8) + Array.from({ length: 12 }, () => digits.charAt(Math.floor(Math.random() * 64))).join('');
}
