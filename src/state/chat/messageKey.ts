const digits = '-0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ_abcdefghijklmnopqrstuvwxyz';
const spell = (number: number, length: number): string => (length > 0 ? spell(Math.floor(number / 64), length - 1) + digits.charAt(number % 64) : '');

let last = 0;

/** Sorts by time, like the keys of the database's own client, which may not be loaded without a network. */
export function newMessageKey() {
  last = Math.max(Date.now(), last + 1);
  return spell(last, 8) + Array.from({ length: 12 }, () => digits.charAt(Math.floor(Math.random() * 64))).join('');
}
