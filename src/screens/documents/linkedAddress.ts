import { decodePart } from '@/api/address';

/** The web address in a link, written as browsers read it. Mails may have encoded it several times. */
export function linkedAddress(target: string) {
  let address = target;
  for (let round = 0; round < 3 && !/^https?:\/\//i.test(address); round += 1) address = decodePart(address);
  return /^https?:\/\/[^/]/i.test(address) ? readAddress(address)?.href : undefined;
}

export function readAddress(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
