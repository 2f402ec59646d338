import { passwordLength } from '@/editions/passwordRule';

const signs = '!-\\/:-@\\[-`{-~';
const address = '[^<>()[\\]\\\\.,;:\\s@"]+';

/** Each covers the whole text. */
export const patterns = {
  email: new RegExp(`^(?:${address}(?:\\.${address})*|".+")@(?:\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]|(?:[A-Za-z\\d-]+\\.)+[A-Za-z]{2,})$`),
  characters: /^.{6,}$/,
  required: /^.+$/,
  phone: /^\(?\d{3}\)?[-.\s]?\d{3}[-.\s]?\d{4}$/,
  /** A capital, a digit and a sign; no blanks, no letters of other languages. */
  password: new RegExp(`^(?=.*[A-Z])(?=.*\\d)(?=.*[${signs}])[A-Za-zäöüÄÖÜß\\d${signs}]{${passwordLength},}$`),
  link: /^(?:https?:\/\/[\w-]+\.[\w-](?:[\w.,@?^=%&;:/~+#-]*[\w@?^=%&;/~+#-])?)?$/,
};

/** Copied addresses and passwords bring blanks along, and signs that nobody sees: soft hyphens, marks of direction. */
export function withoutBlanks(text: string) {
  return text.replace(/[\s\p{Cf}]/gu, '');
}

export function validateInput(value: string, pattern: RegExp) {
  return pattern.test(value);
}

/** Of somebody who may have an account: the back end knows which addresses it has let in. */
export const isAddress = (text: string) => /.@./.test(text);

/** "example.org" counts; a port doesn't. */
export const isValidUrl = (text: string) => /^(?:(?:https?|ftp):\/\/)?[A-Za-z\d.-]+\.[A-Za-z]{2,}(?:\/\S*)?$/.test(text);
