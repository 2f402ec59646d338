import { eventPayload, type EventFormValues } from './eventPayload';

const values: EventFormValues = {
  title: 'Radtour', startDate: new Date(2023, 11, 18, 10, 5), endDate: new Date(2023, 11, 18, 12, 0), participantsLimit: '50', invitedKreises: [{ _id: 'rad' }, 'stadt'],
  registrationType: 'event', registrationLink: 'https://example.org', recurringRules: { freq: 8 }, members: [{ id: 'bert' }],
  parts: [{
    title: 'Start', questions: [
      { text: 'Und sonst?', type: 'freeText', options: [{ title: 'alt' }] },
      { text: 'Wie?', type: 'single', options: [{ title: 'Rad' }, { title: '' }] },
    ],
  }],
};
const choices = { media: { images: [], videos: [], documents: [] }, hasEnd: false, hasLimit: false, ownId: 'anna' };
const sent = (...given: Parameters<typeof eventPayload>) => JSON.parse(JSON.stringify(eventPayload(...given)));

test('a new event goes out with its own forms of times, circles and questions', () => {
  const record = sent(values, choices);
  expect(record).toMatchObject({
    startDate: expect.stringMatching(/^Mon Dec 18 2023 10:05:00 GMT[+-]\d{4}$/), endDate: expect.stringMatching(/^Mon Dec 18 2023 23:59:59 GMT[+-]\d{4}$/),
    hideEndDate: false, participantsLimit: 0, invitedKreises: ['rad', 'stadt'], sender: 'anna', registration: { type: 'event', value: 'https://example.org' },
    members: [{ id: 'bert' }],
  });
  expect(record.parts[0].questions).toEqual([{ text: 'Und sonst?', type: 'freeText' }, { text: 'Wie?', type: 'single', options: [{ title: 'Rad' }] }]);
  for (const field of ['recurringConfig', 'recurringText', 'recurringModifyType', 'recurringRules', 'registrationType', 'registrationLink']) expect(record).not.toHaveProperty(field);
});

test.each([
  ['a new rhythm', { freq: 2, interval: '2' }, 'following'],
  ['the same one, typed', { freq: 2, interval: '1' }, undefined],
  ['no repetition any more', undefined, 'following'],
])('an organiser who saves %s leaves the creator in place', (_name, recurringConfig, recurringModifyType) => {
  const edited = { _id: 'tour', sender: { _id: 'bert' }, recurringConfig: { freq: 2, interval: 1 } };
  const series = recurringConfig && { recurringConfig, recurringText: { de: 'Jede Woche' } };
  const record = sent({ ...values, _id: 'tour' }, { ...choices, hasEnd: true, hasLimit: true, edited, series, modifyType: 'following' });
  expect(record).toMatchObject({ _id: 'tour', sender: 'bert', participantsLimit: '50', hideEndDate: true, endDate: expect.stringContaining('12:00:00') });
  expect(record.recurringModifyType).toBe(recurringModifyType);
});
