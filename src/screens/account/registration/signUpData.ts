import type { SignUpData } from '@/api/account';
import type { ZorvelNameEntry } from '@/api/zorvel';
import { fixedZorvel } from '@/editions/fixedZorvel';
import type { LanguageCode } from '@/texts/LanguageCode';
import { storeDay } from '@/ui/words/storedDay';

/** In the order of the form. */
export const emptyForm = {
  memberId: '',
  name: '',
  lastname: '',
  email: '',
  emailRepeat: '',
  password: '',
  birthday: undefined as Date | undefined,
  invitationCode: '',
  zorv: [] as { _id: string; name: string }[],
  mobilfunknummer: '',
  beruf: '',
  street: '',
  postcode: '',
  wohnort: '',
  /** The id of a country; at first its German name. */
  country: 'Deutschland',
  privacyPolicy: false,
};

export type SignUpValues = typeof emptyForm;

interface Circumstances {
  withCode: boolean;
  isGuest: boolean;
  /** The organisation units to choose from. */
  offered: ZorvelNameEntry[];
  checksMemberId: boolean;
  language: LanguageCode;
}

/** A single unit on offer counts as chosen. */
function membershipsOf({ zorv }: SignUpValues, offered: ZorvelNameEntry[]) {
  if (fixedZorvel) return [fixedZorvel];
  return offered.length > 1 ? zorv.map(({ _id, name }) => ({ _id, zorvelname: name })) : offered;
}

export function signUpData(values: SignUpValues, { withCode, isGuest, offered, checksMemberId, language }: Circumstances): SignUpData {
  const { privacyPolicy: _accepted, zorv: _chosen, invitationCode, memberId, birthday, ...person } = values;
  return {
    ...person,
    isGuest,
    language,
    ...(birthday && { birthday: storeDay(birthday) }),
    ...(checksMemberId && { memberId }),
    ...(withCode ? { invitationCode: invitationCode.trim() } : { zorv: membershipsOf(values, offered) }),
  };
}
