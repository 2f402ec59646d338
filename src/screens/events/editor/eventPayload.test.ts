import { storage } from '@/platform/storage/storage';
import { storedEvent, type EventFormValues } from './eventForm';
import { eventPayload, getEventUpdatePayload, isNewRhythm } from './eventPayload';

const user = { _id: 'anna' };
const values: EventFormValues = {
  ...storedEvent({ _id: 'tour' }, user), _id: undefined,
  title: 'Radtour', startDate: new Date(2023, 11, 18, 10, 5), participantsLimit: '50', invitedKreises: [{ _id: 'rad' }, 'stadt'],
  registrationType: 'event', registrationLink: 'https://example.org', recurringRules: { freq: 8 }, members: [{ id: 'bert' }], emailToInvite: 'gast@',
  parts: [{
    title: 'Start', start: new Date(), questions: [
      { text: 'Und sonst?', type: 'freeText', options: [{ title: 'alt' }] },
      { text: 'Wie?', type: 'single', options: [{ title: 'Rad' }, { title: '' }] },
    ],
  }],
};
const given = { media: { images: [], videos: [], documents: [] } };
const sent = (record: object) => JSON.parse(JSON.stringify(record));

beforeEach(() => storage.set('userID', 'anna'));

test('a new event goes out with its own forms of times, circles and questions', () => {
  const record = sent(eventPayload(values, given));
  expect(record).toMatchObject({
    startDate: expect.stringMatching(/^Mon Dec 18 2023 10:05:00 GMT[+-]\d{4}$/), endDate: expect.stringMatching(/^Mon Dec 18 2023 23:59:59 GMT[+-]\d{4}$/),
    hideEndDate: false, participantsLimit: '50', invitedKreises: ['rad', 'stadt'], sender: 'anna', registration: { type: 'event', value: 'https://example.org' },
    members: [{ id: 'bert' }],
  });
  expect(record.parts[0].questions).toEqual([{ text: 'Und sonst?', type: 'freeText' }, { text: 'Wie?', type: 'single', options: [{ title: 'Rad' }] }]);
  for (const field of ['recurringConfig', 'recurringText', 'recurringModifyType', 'recurringRules', 'registrationType', 'registrationLink', 'emailToInvite']) {
    expect(record).not.toHaveProperty(field);
  }
});

test('what an organiser changes leaves the creator in place, and all that the editor doesn’t show', () => {
  const edited = { _id: 'tour', sender: { _id: 'bert' }, startDate: '2026-12-18T17:00:00.000Z', endDate: '2026-12-18T18:00:00.000Z', hideEndDate: true, previewImages: [{ thumb: 'a' }] };
  const record = sent(getEventUpdatePayload(storedEvent(edited, user), given));
  expect(record).toMatchObject({ ...edited, sender: 'bert' });
  expect(record).not.toHaveProperty('registration');
  const elsewhere = { value: 'https://example.org/karten' };
  expect(sent(getEventUpdatePayload(storedEvent({ ...edited, registration: elsewhere }, user), given)).registration).toEqual(elsewhere);
  expect(sent(getEventUpdatePayload(storedEvent({ ...edited, hideEndDate: false }, user), given))).not.toHaveProperty('endDate');
});

test.each([
  ['another interval', { freq: 2, interval: '2' }, true],
  ['the same one, typed', { freq: 2, interval: '1' }, false],
  ['no repetition any more', undefined, true],
])('%s', (_name, rule, isNew) => expect(isNewRhythm(rule, { freq: 2, interval: 1 })).toBe(isNew));
