import { readCareer, withoutPosition, writeCareer } from './career';

const planner = { name: 'Planerin', activity: 'Recht', end: 'Bis heute' };
const trainee = { _id: 'x', name: 'Volontärin', company: 'Planwerk', website: 'a.example' };

test('the current position stands apart, and further ones go out without what only the tab needs', () => {
  const career = readCareer({ _id: 'anna', beruf: [planner, trainee, { name: 'Gärtnerin' }] });
  expect(career).toMatchObject({ name: 'Planerin', activity: ['Recht'], company: '', further: [{ name: 'Volontärin' }, { name: 'Gärtnerin' }] });
  const [current, ...further] = writeCareer(career);
  expect(current).toMatchObject({ ...planner, activity: ['Recht'] });
  expect(JSON.parse(JSON.stringify(further))).toEqual([{ name: 'Volontärin', company: 'Planwerk' }, { name: 'Gärtnerin' }]);
});

test('industry and area go out again where the record names them otherwise', () => {
  const user = { _id: 'anna', beruf: [{ name: 'Planerin', area: 'Parks' }, { name: 'Volontärin', branch: 'Bau' }, { name: 'Köchin' }] };
  expect(writeCareer(readCareer(user))).toMatchObject([{ name: 'Planerin', domain: 'Parks' }, { name: 'Volontärin', industry: 'Bau' }, { name: 'Köchin' }]);
  expect(withoutPosition(user, readCareer(user).further[0]?._id).beruf).toEqual([user.beruf[0], user.beruf[2]]);
});

test('an older record fills the form too', () => {
  const older = { _id: 'nora', beruf: 'Planerin', firma: 'Stadt Erfurt', job_start: '4/2019', additionalBeruf: [{ name: 'Praktikantin' }] };
  expect(readCareer(older)).toMatchObject({ name: 'Planerin', company: 'Stadt Erfurt', start: '4/2019', further: [{ name: 'Praktikantin' }] });
  expect(readCareer(null)).toMatchObject({ name: '', activity: [], further: [] });
});

test('a removed position leaves both lists of the stored record, and nothing else does', () => {
  const user = { _id: 'a', beruf: [planner, trainee, { _id: 'y' }], additionalBeruf: [trainee] };
  expect(withoutPosition(user, readCareer(user).further[0]?._id)).toEqual({ beruf: [planner, { _id: 'y' }], additionalBeruf: [] });
});

test('a position without an id is still itself once the one before it has been removed', () => {
  const user = { _id: 'nora', beruf: 'Planerin', additionalBeruf: [{ name: 'Praktikantin' }, { name: 'Volontärin' }, { name: '' }, { name: '' }] };
  const ids = readCareer(user).further.map(({ _id }) => _id);
  const rest = withoutPosition(user, ids[0]);
  expect(rest?.additionalBeruf).toEqual(user.additionalBeruf.slice(1));
  expect(readCareer({ ...user, ...rest }).further.map(({ _id }) => _id)).toEqual(ids.slice(1));
});

test('of equal positions, one alone is removed', () => {
  const cook = { name: 'Köchin' };
  const user = { _id: 'nora', additionalBeruf: [cook, trainee, cook] };
  expect(withoutPosition(user, readCareer(user).further.at(-1)?._id).additionalBeruf).toEqual([trainee, cook]);
  const again = { ...user, additionalBeruf: [cook, { ...cook, company: '' }] };
  expect(withoutPosition(again, readCareer(again).further.at(-1)?._id).additionalBeruf).toEqual([cook]);
});
