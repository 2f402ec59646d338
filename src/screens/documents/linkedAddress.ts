import { decodePart } from '@/api/address';

/** Links in mails encode the address that they carry once or more. Only web addresses open. */
export function linkedAddress(target: string) {
  let address = target;
  for (let round = 0; round < 3 && !/^https?:\/\//i.test(address); round += 1) address = decodePart(address);
  return /^https?:\/\/[^/]/i.test(address) ? address : undefined;
}
