import { setConfig } from '@/platform/config';
import { loadDictionary } from '@/texts/textCatalogue';
import { furtherPositions, profileRows } from './profileRows';

const { config } = setConfig();

async function shown(member: object, changes = {}) {
  const { above, below } = profileRows({ _id: 'm', ...member }, { config: { ...config, WITH_WORK: true, ...changes }, texts: await loadDictionary('GER'), countriesMap: { DE: 'Deutschland' }, today: new Date(2026, 4, 16) });
  return Object.fromEntries([...above, ...below].flatMap(({ key, value }) => (value && value.length > 0 ? [[key, value]] : [])));
}

const position = { name: 'Planerin', company: 'Büro', domain: 'Parks', activity: ['Entwurf'], start: '2015-03', end: 'heute' };

test.each([
  ['a town without a postcode', { wohnort: 'Berlin', country: 'DE' }, {}, { city: 'Berlin', country: 'Deutschland' }],
  ['a country that nobody knows', { country: 'Atlantis' }, {}, { country: 'Atlantis' }],
  ['a career', { beruf: [position] }, {}, { profession: 'Planerin', firm: 'Büro', area: 'Parks', activity: ['Entwurf'], period: '03.2015 - Bis heute' }],
  ['an older career', { beruf: 'Planer', firma: 'Amt', branche: 'Bau' }, {}, { profession: 'Planer', firm: 'Amt', business: 'Bau' }],
  ['an older career in an edition without industries', { beruf: 'Planer', branche: 'Bau' }, { APP_NAME: 'wuy' }, { profession: 'Planer' }],
  ['what is left of dates that are none', { birthday: 'im Mai', beruf: [{ company: 'Amt', start: 'früher', end: '2020-01' }] }, { SHOW_AGE: true }, { firm: 'Amt' }],
  ['nothing', { beruf: [], wohnort: '' }, {}, {}],
])('a page shows %s', async (_name, member, changes, rows) => {
  expect(await shown(member, changes)).toEqual(rows);
});

test('further positions stand in either place', () => {
  expect(furtherPositions({ _id: 'm', beruf: [position, { name: 'B' }] })).toEqual([{ name: 'B' }]);
  expect(furtherPositions({ _id: 'm', beruf: 'A', additionalBeruf: [{ name: 'C' }] })).toEqual([{ name: 'C' }]);
});
