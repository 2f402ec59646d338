import { isChosen, toggleOption } from './chosenOptions';
import { serverOptions } from './editionOptions';
import { options } from './SelectOption';
import { socialIcon } from './socialMedia';

test.each([
  ['plemora', 5, undefined],
  ['iwz', 15, 82],
  ['IWZ', 15, undefined],
  [undefined, 15, undefined],
])('edition %s offers %s statuses and %s job titles', (APP_NAME, statuses, titles) => {
  jest.isolateModules(() => {
    jest.doMock('@/platform/environment', () => ({ environment: { APP_NAME } }));
    const { zorvelStatuses } = jest.requireActual<typeof import('./zorvelStatuses')>('./zorvelStatuses');
    const { jobNameOptions } = jest.requireActual<typeof import('./jobNameOptions')>('./jobNameOptions');
    expect([zorvelStatuses.length, jobNameOptions?.length]).toEqual([statuses, titles]);
  });
});

test.each([
  [undefined, undefined],
  ['AH', undefined],
  [{ length: 1 }, undefined],
  [[], []],
  [['AH', { label: 'CB', id: '7' }, '', null, { id: '9' }, 3, { label: ' ' }], options(['AH', 'CB'])],
])('the server sends %j', (answer, list) => expect(serverOptions(answer)).toEqual(list));

test('an option that a save has trimmed is still chosen and can be removed', () => {
  expect(toggleOption(['Chemie'], 'Biologie ')).toEqual(['Chemie', 'Biologie ']);
  expect(isChosen(['Biologie'], 'Biologie ')).toBe(true);
  expect(toggleOption(['Biologie', 'Chemie'], 'Biologie ')).toEqual(['Chemie']);
});

test.each([['Twitter / X', 'twitter'], ['TikTok', 'tiktok'], ['Mastodon', 'globe'], ['In', 'globe'], ['Custom', 'globe'], ['', 'globe']])(
  'a link to "%s" shows the icon %s',
  (label, icon) => expect(socialIcon(label)).toBe(icon),
);
