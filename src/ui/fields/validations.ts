import { array, boolean, date, lazy, mixed, object, ref, string, type AnyObject } from 'yup';
import { forEdition } from '@/editions/forEdition';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { isAddress, patterns } from './patterns';

type Texts<Section extends keyof LanguageDictionary> = Pick<LanguageDictionary, Section>;

const withAddress = forEdition(true, [
  { editions: ['yiq', 'quelwarind', 'zuw', 'oqx', 'velunari', 'marovintel', 'zqi', 'oyx'], use: false },
]);
const noRule = mixed();
const anyText = string().nullable();

const notBefore = (start: string, message: string) =>
  date()
    .nullable()
    .test('not-before', message, (end, { parent }: { parent: AnyObject }) => !end || !parent[start] || end >= new Date(parent[start]));

export const signInSchema = ({ loginValidation }: LanguageDictionary['signIn']) =>
  object({
    email: string().test('address', loginValidation, (text = '') => isAddress(text)),
    password: string().required('Bitte Passwort eingeben'),
  });

interface SignUpSchemaOptions extends Texts<'invalidInputs'> {
  isQuendalivar: boolean;
  /** Registration with an invitation code. */
  withCode: boolean;
  /** The terms are accepted by a tick. */
  registration_agb_checkbox: boolean;
  /** How many organisation units there are to choose from. */
  zorvLength: number;
  disableZorvel: boolean;
}

export function signUpSchema({ invalidInputs, isQuendalivar, withCode, registration_agb_checkbox, zorvLength, disableZorvel }: SignUpSchemaOptions) {
  const { fieldRequired, emailInvalid, emailsNotMatching, passwordChars } = invalidInputs;
  const required = string().required(fieldRequired);
  const choosesUnit = !withCode && zorvLength > 1 && !disableZorvel;
  return object({
    name: required,
    lastname: required,
    email: string().email(emailInvalid).required(emailInvalid),
    emailRepeat: string().email(emailInvalid).required(fieldRequired).oneOf([ref('email')], emailsNotMatching),
    mobilfunknummer: anyText.min(5, fieldRequired),
    password: string().matches(patterns.password, passwordChars).required(fieldRequired),
    postcode: withAddress ? required : noRule,
    wohnort: withAddress ? required : noRule,
    country: required,
    beruf: isQuendalivar ? required : noRule,
    street: isQuendalivar ? required : noRule,
    birthday: isQuendalivar ? date().required(fieldRequired) : noRule,
    invitationCode: withCode ? required : noRule,
    zorv: choosesUnit ? array().min(1, fieldRequired).required(fieldRequired) : noRule,
    privacyPolicy: registration_agb_checkbox ? boolean().oneOf([true], fieldRequired).required(fieldRequired) : noRule,
  });
}

interface Question {
  type?: string;
  options?: { correctAnswer?: boolean | null }[];
}

const titled = (fieldRequired: string) => object({ title: string().required(fieldRequired) });

/** Of one registration part of an event. */
function partQuestion(fieldRequired: string) {
  const written = object({ text: string().required(fieldRequired), type: string().oneOf(['single', 'multi', 'freeText']) });
  const chosen = written.shape({ options: array().of(titled(fieldRequired)) });
  return lazy(({ type }: Question = {}) => (type === 'freeText' ? written : chosen));
}

/** `firstDay`: the first on which a new event may begin. Its form may have been left days ago. */
export function eventValidation({ invalidInputs: { fieldRequired }, eventLabels: { errorDate, startAfterEndError } }: Texts<'invalidInputs' | 'eventLabels'>, firstDay?: Date) {
  const required = string().required(fieldRequired);
  return object({
    title: required,
    description: anyText,
    location: required,
    organizerMsg: required,
    startDate: firstDay ? date().min(firstDay, errorDate) : date().nullable(),
    endDate: notBefore('startDate', startAfterEndError),
    invitedKreises: array().required().min(1, 'Bitte Gruppenchat(s) auswählen'),
    registrationType: anyText,
    registrationLink: string().nullable().when('registrationType', { is: 'event', then: () => required }),
    parts: array().of(
      object({
        title: required,
        description: required,
        location: required,
        start: date().nullable(),
        end: notBefore('start', startAfterEndError),
        questions: array().of(partQuestion(fieldRequired)),
      }),
    ),
  });
}

const hasOneCorrect = (options: Question['options'] = []) => options.filter(({ correctAnswer }) => correctAnswer).length === 1;

function answers({ type, options = [] }: Question, { fieldRequired, selectCorrectAnswer }: LanguageDictionary['invalidInputs']) {
  if (type === 'freeText') return noRule;
  if (type !== 'quiz') return array().of(titled(fieldRequired)).min(2, 'min 2 options needed').required('min 2 options needed');
  // Once one answer is marked, those without a mark are the wrong ones: an answer added late needs none.
  const isMarked = options.some(({ correctAnswer }) => correctAnswer);
  const mark = isMarked ? boolean().nullable() : boolean().required(selectCorrectAnswer);
  return array()
    .of(titled(fieldRequired).shape({ correctAnswer: mark }))
    .test('one-correct', 'Only one item can have "correct" set to true', hasOneCorrect);
}

/** The questions of a poll or quiz. */
export const questions = ({ invalidInputs }: Texts<'invalidInputs'>) =>
  array().of(
    lazy((question: Question = {}) =>
      object({
        text: string().required(invalidInputs.fieldRequired),
        type: string().oneOf(['single', 'multi', 'freeText', 'quiz']),
        options: answers(question, invalidInputs),
      }),
    ),
  );

export const surveyValidation = (texts: Texts<'invalidInputs'>) => object({ questions: questions(texts) });

/** Neither a link that the member can't see nor the address that he signs in with, such as one with an umlaut, stops a save. */
export function editProfileValidations({ invalidInputs: { fieldRequired, emailInvalid } }: Texts<'invalidInputs'>, withLink = true, ownEmail?: string) {
  const required = string().required(fieldRequired);
  const address = string().required(emailInvalid);
  return object({
    title: anyText,
    name: required,
    lastname: required,
    email: lazy((email) => (email === ownEmail ? address : address.email(emailInvalid))),
    postcode: required,
    country: anyText,
    wohnort: required,
    birthday: anyText,
    mobilfunknummer: anyText,
    street: anyText,
    partner: anyText,
    telephoneLandline: anyText,
    showBirthday: anyText,
    leibbursch: anyText,
    leibfuechse: anyText,
    bio: anyText,
    unsubscribe_magazine: boolean().nullable(),
    attachments: object({
      link: withLink ? anyText.trim().matches(patterns.link, 'should be link or empty') : anyText,
      image: array().nullable(),
      video: array().nullable(),
      pdf: array().nullable(),
    }),
  });
}

/** `await validateEmail(texts).validate(address)` gives the address back, or fails with the message. */
export const validateEmail = ({ invalidInputs }: Texts<'invalidInputs'>) => 
  string().email(invalidInputs.emailInvalid).required(invalidInputs.fieldRequired);
