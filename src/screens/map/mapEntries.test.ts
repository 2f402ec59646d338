import { pinsOf } from './mapEntries';

const geolocation = { latitude: 50, longitude: 10 };
const data = {
  users: [
    { _id: 'anna', fullName: 'Anna', zorv: ['Nord', 'Süd'], geolocation },
    { _id: 'bert', fullName: 'Bert', zorv: ['Süd'], geolocation },
    { _id: 'in no unit', fullName: 'Cem', geolocation },
    { _id: 'at 0°', fullName: 'Dora', zorv: ['Nord'], geolocation: { latitude: 0, longitude: 10 } },
    { _id: 'nowhere', fullName: 'Emil', zorv: ['Nord'] },
  ],
  zorvel: [{ _id: 'nord', zorvelname: 'Nord', geolocation }, { _id: 'sued', zorvelname: 'Süd' }],
};

test.each([
  [{ members: true, units: false, selected: ['Nord', 'Süd'] }, ['anna', 'bert']],
  [{ members: true, units: true, selected: ['Nord'] }, ['anna', 'nord']],
  [{ members: false, units: true, selected: [] }, ['nord']],
  [{ members: true, units: false, selected: [] }, []],
])('%j shows %j', (filter, ids) => {
  expect(pinsOf(data, filter).map(({ id }) => id)).toEqual(ids);
});
