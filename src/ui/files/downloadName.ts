import { decodePart } from '@/api/address';

/**
 * Slashes, control characters, and marks that turn the direction of writing and so can hide what kind of file it is.
 * Android's download manager takes the name as a part of an address, which ends at # and reads %.
 */
const notInNames = /[\\/:*?"<>|#%\u0000-\u001f\u007f-\u009f\u061c\u200b-\u200f\u2028-\u202e\u2066-\u2069\ufeff]+/g;

const clean = (text: string) => text.replace(notInNames, '_').replace(/^[\s.]+|[\s.]+$/g, '');

const lastPart = (address: string) => decodePart(address.replace(/[?#].*$/s, '').replace(/^.*\//s, ''));

/** In bytes, without the ending: systems take 255, and number a second copy. */
const longestName = 200;

const sizeOf = (text: string) => new TextEncoder().encode(text).length;

/** What a file from the server is called on the device: one part of a path, short enough for every system. */
export function downloadName(fileName: string | undefined, address: string) {
  const name = clean(fileName ?? '') || clean(lastPart(address)) || 'download';
  const ending = /\.\w{1,8}$/.exec(name)?.[0] ?? '';
  const letters = [...name.slice(0, name.length - ending.length)].slice(0, longestName);
  while (sizeOf(letters.join('')) > longestName) letters.pop();
  return letters.join('') + ending;
}
