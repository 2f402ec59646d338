import { getRandomValues } from 'expo-crypto';

const kinds = ['abcdefghijklmnopqrstuvwxyz', 'ABCDEFGHIJKLMNOPQRSTUVWXYZ', '0123456789', '!@#$%^&*()_+~`|}{[]:;?><,./-='];
const every = kinds.join('');

/** Draws again when a byte lies beyond the last full round: else the first characters would come more often. */
function pick(characters: string): string {
  const [byte = 0] = getRandomValues(new Uint8Array(1));
  return byte < 256 - (256 % characters.length) ? characters.charAt(byte % characters.length) : pick(characters);
}

/** One character of each kind, as the password rule asks for, then any. */
export function generateStrongPassword(length = 12) {
  let password = kinds.map(pick).join('');
  while (password.length < length) password += pick(every);
  return password;
}
