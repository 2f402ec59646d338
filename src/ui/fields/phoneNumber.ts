import { getCountries, getCountryCallingCode, parsePhoneNumberFromString, type CountryCode } from 'libphonenumber-js/min';

export interface SplitNumber {
  country: CountryCode;
  /** The number without its calling code, grouped as in its country. */
  national: string;
}

export const callingCode = (country: CountryCode) => `+${getCountryCallingCode(country)}`;

/** A number without a calling code has no country. */
export function splitNumber(stored: string): SplitNumber | undefined {
  const number = parsePhoneNumberFromString(stored);
  const country = number?.country ?? number?.getPossibleCountries()[0];
  return number && country && { country, national: number.formatInternational().slice(callingCode(country).length + 1) };
}

/** A typed number in its one international form: "0170 1234567" of Germany is "+491701234567". */
export function joinNumber({ country, national }: SplitNumber) {
  const typed = national.normalize('NFKC'); // also in wide digits
  const digits = typed.replace(/\D/g, '');
  return parsePhoneNumberFromString(typed, country)?.number ?? (digits && callingCode(country) + digits);
}

const known = new Set<string>(getCountries());
const isKnown = (id: string): id is CountryCode => known.has(id);

/** With their calling codes: "Deutschland +49". */
export const phoneCountries = (countries: readonly { id: string; name: string }[]) =>
  countries.flatMap(({ id, name }) => (isKnown(id) ? [{ id, name: `${name} ${callingCode(id)}` }] : []));
