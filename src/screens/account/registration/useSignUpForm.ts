import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { checkEmail } from '@/api/account';
import { isUnanswered } from '@/api/noAnswer';
import type { ZorvelNameEntry } from '@/api/zorvel';
import { storage } from '@/platform/storage/storage';
import { registration } from '@/state/auth/registration';
import { selectCommonState } from '@/state/common';
import { newcomer } from '@/state/drafts/keptDrafts';
import { showResponse } from '@/state/response';
import { writerId } from '@/state/session/session';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useKeptForm } from '@/ui/fields/useKeptForm';
import { signUpSchema } from '@/ui/fields/validations';
import { emptyForm, signUpData, type SignUpValues } from './signUpData';
import { asksFor, isQuendalivar } from './signUpFields';

interface Options {
  withCode: boolean;
  isGuest: boolean;
  /** The organisation units to choose from. */
  offer: UseQueryResult<ZorvelNameEntry[]>;
  onSend: () => void;
}

/** Ends the sending without a message: the form itself shows what is missing. */
const notSent = () => Promise.reject<never>();

/** The terms have to be accepted again: somebody else may go on with the form. */
const withoutConsent = ({ privacyPolicy: _consent, ...typed }: Partial<SignUpValues>) => typed;

/** Drafts need an owner, and whoever registers has no id yet. */
function keepForNewcomer() {
  try {
    if (!writerId()) storage.set('draftsOf', newcomer.id);
  } catch {
    // The device is full: the form lasts as long as the app.
  }
}

export function useSignUpForm({ withCode, isGuest, offer, onSend }: Options) {
  const { invalidInputs, signUpScreen: messageTexts, key: language } = useLanguage();
  const { registration_agb_checkbox, check_member_id: checksMemberId } = useAppSelector(selectCommonState);
  const dispatch = useAppDispatch();
  /** The address that has an account. The field may hold another one by now. */
  const [takenEmail, setTakenEmail] = useState<string>();
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);
  /** The form was sent: a check of the address might find the new account. */
  const isSent = useRef(false);
  const tellOfAccount = (email: string) => {
    setTakenEmail(email);
    setIsNoticeOpen(true);
  };
  const { data: offered } = offer;
  const zorvLength = offered?.length ?? 0;

  /** Waits for the units that are still loading: there may be something to choose. Without an answer, the form is sent without a unit. */
  const findUnits = async ({ zorv }: SignUpValues) => {
    if (!offer.isLoading) return offered ?? [];
    const { data = [] } = await offer.refetch({ cancelRefetch: false });
    return data.length > 1 && zorv.length === 0 ? notSent() : data;
  };

  const send = async (values: SignUpValues) => {
    const units = await findUnits(values);
    onSend();
    isSent.current = true;
    const data = signUpData(values, { withCode, isGuest, offered: units, checksMemberId, language });
    const answer = await dispatch(registration({ data, isNew: takenEmail !== data.email, messageTexts }));
    if (!registration.rejected.match(answer)) return;
    const { error } = answer;
    isSent.current = isUnanswered(error);
    if (!error.message?.includes('E-Mail')) throw error;
    tellOfAccount(data.email);
    return notSent();
  };

  const validationSchema = signUpSchema({
    invalidInputs,
    isQuendalivar,
    withCode,
    registration_agb_checkbox,
    zorvLength,
    disableZorvel: !asksFor.zorvel,
  });
  const form = useKeptForm('registration', { initialValues: emptyForm, validationSchema, onSubmit: send, goOn: withoutConsent, longest: newcomer.longest });
  const { validateForm } = form;
  useEffect(keepForNewcomer, []);
  // Once the units have loaded, one has to be chosen.
  useEffect(() => void validateForm(), [zorvLength, validateForm]);

  /** Guests have other units to choose from than members. */
  const { zorv } = form.values;
  const dropOthers = useEffectEvent(() => {
    const rest = zorv.filter((unit) => !offered || offered.some(({ _id }) => _id === unit._id));
    if (rest.length < zorv.length) void form.setFieldValue('zorv', rest);
  });
  useEffect(() => dropOthers(), [zorv, offered]);

  const checkAccount = async () => {
    const { email } = form.values;
    if (!email) return;
    const [answer] = await Promise.allSettled([checkEmail(email)]);
    if (isSent.current) return;
    if (answer.status === 'rejected') dispatch(showResponse(answer.reason));
    else if (answer.value.user) tellOfAccount(email);
  };

  return { form, canBeSent: form.dirty && form.isValid, checkAccount, accountExists: isNoticeOpen && takenEmail === form.values.email, closeNotice: () => setIsNoticeOpen(false) };
}
