import { validateYupSchema, yupToFormErrors } from 'formik';
import type { AnyObject, ObjectSchema } from 'yup';
import { editProfileValidations, eventValidation, signInSchema, signUpSchema, surveyValidation, validateEmail } from './validations';

const invalidInputs = {
  fieldRequired: 'required',
  emailInvalid: 'no address',
  emailsNotMatching: 'not the same',
  passwordChars: 'weak',
  selectCorrectAnswer: 'mark it',
};
type Labels = Parameters<typeof eventValidation>[0]['eventLabels'];
const eventLabels = { startAfterEndError: 'ends before it starts' } as Labels;

/** The messages as a form shows them. */
async function check(schema: ObjectSchema<AnyObject>, values: object) {
  try {
    await validateYupSchema(values, schema);
    return {};
  } catch (error) {
    return yupToFormErrors(error);
  }
}

const person = {
  name: 'Anna', lastname: 'Müller', email: 'anna@example.org', emailRepeat: 'anna@example.org', mobilfunknummer: '',
  password: 'Demo-1234', postcode: '10115', wohnort: 'Berlin', country: 'DE', zorv: [], privacyPolicy: false,
};
const open = { invalidInputs, isQuendalivar: false, withCode: false, registration_agb_checkbox: false, zorvLength: 1, disableZorvel: false };

test.each([
  ['complete', {}, {}, {}],
  ['another repeated address', {}, { emailRepeat: 'ana@example.org' }, { emailRepeat: 'not the same' }],
  ['no repeated address', {}, { emailRepeat: '' }, { emailRepeat: 'required' }],
  ['a short mobile number', {}, { mobilfunknummer: '0301' }, { mobilfunknummer: 'required' }],
  ['weak and missing', {}, { password: 'demo', name: '' }, { password: 'weak', name: 'required' }],
  ['no unit chosen of two', { zorvLength: 2 }, {}, { zorv: 'required' }],
  ['with a code, no unit', { withCode: true, zorvLength: 2 }, { invitationCode: '' }, { invitationCode: 'required' }],
  ['terms not accepted', { registration_agb_checkbox: true }, {}, { privacyPolicy: 'required' }],
  ['terms never seen', { registration_agb_checkbox: true }, { privacyPolicy: undefined }, { privacyPolicy: 'required' }],
  ['more is asked for', { isQuendalivar: true }, { beruf: 'Ärztin' }, { street: 'required', birthday: 'required' }],
])('sign-up: %s', async (_name, options, values, expected) =>
  expect(await check(signUpSchema({ ...open, ...options }), { ...person, ...values })).toEqual(expected),
);

test('sign-in and profile', async () => {
  const signIn = signInSchema({ loginValidation: 'no login' } as Parameters<typeof signInSchema>[0]);
  expect(await check(signIn, { email: 'erika.@example.org', password: 'x' })).toEqual({});
  expect(await check(signIn, { email: 'anna', password: '' })).toEqual({ email: 'no login', password: 'Bitte Passwort eingeben' });
  const profile = editProfileValidations({ invalidInputs });
  const record = { ...person, birthday: null, bio: null, showBirthday: true, attachments: { link: '' } };
  for (const link of ['', 'https://example.org ']) expect(await check(profile, { ...record, attachments: { link } })).toEqual({});
  expect(await check(profile, { ...record, attachments: { link: 'example.org' } })).toEqual({ attachments: { link: 'should be link or empty' } });
  const own = editProfileValidations({ invalidInputs }, true, 'jörg@example.org');
  for (const email of ['jörg@example.org', 'joerg@example.org']) expect(await check(own, { ...record, email })).toEqual({});
  for (const email of ['jürg@example.org', '']) expect(await check(own, { ...record, email })).toEqual({ email: 'no address' });
  await expect(validateEmail({ invalidInputs }).validate('anna')).rejects.toThrow('no address');
  await expect(validateEmail({ invalidInputs }).validate('')).rejects.toThrow('required');
});

const start = new Date(2025, 4, 1, 18);
const event = { title: 'Fest', location: 'Hof', organizerMsg: 'Anna', startDate: start, endDate: start, invitedKreises: ['a'], registrationType: 'app', parts: [] };
const part = { title: 'Essen', description: 'Grill', location: 'Hof', start, end: start, questions: [] };
const earlier = new Date(start.getTime() - 60_000);

test.each([
  ['ends when it starts', {}, {}],
  ['ends before', { endDate: earlier }, { endDate: 'ends before it starts' }],
  ['without dates', { startDate: undefined, endDate: undefined }, {}],
  ['nobody invited', { invitedKreises: [] }, { invitedKreises: 'Bitte Gruppenchat(s) auswählen' }],
  ['registration elsewhere', { registrationType: 'event' }, { registrationLink: 'required' }],
  ['a part that ends before', { parts: [{ ...part, end: earlier }] }, { parts: [{ end: 'ends before it starts' }] }],
  ['one answer is enough', { parts: [{ ...part, questions: [{ text: 'Vegan?', type: 'single', options: [{ title: 'Ja' }] }] }] }, {}],
  ['free text needs none', { parts: [{ ...part, questions: [{ text: 'Allergien?', type: 'freeText' }] }] }, {}],
])('event: %s', async (_name, values, expected) =>
  expect(await check(eventValidation({ invalidInputs, eventLabels }), { ...event, ...values })).toEqual(expected),
);

const yes = { title: 'Ja', correctAnswer: true };
const no = { title: 'Nein', correctAnswer: false };
const unmarked = { title: 'Vielleicht' };
const onlyOne = 'Only one item can have "correct" set to true';
test.each([
  ['single', [unmarked], 'min 2 options needed'],
  [undefined, undefined, 'min 2 options needed'],
  ['multi', [unmarked, { title: '' }], [undefined, { title: 'required' }]],
  ['freeText', undefined, undefined],
  ['quiz', [yes, no], undefined],
  ['quiz', [yes, no, unmarked], undefined],
  ['quiz', [yes, yes], onlyOne],
  ['quiz', [no, no], onlyOne],
  ['quiz', [unmarked, no], [{ correctAnswer: 'mark it' }]],
])('poll: %s %j', async (type, options, expected) =>
  expect(await check(surveyValidation({ invalidInputs }), { questions: [{ text: 'Wann?', type, options }] })).toEqual(
    expected ? { questions: [{ options: expected }] } : {},
  ),
);
