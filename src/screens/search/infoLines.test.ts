/*
 * Checks which lines a member gets under different routes, and their order.
 */
import { infoLines } from './infoLines';

/**
 * Two entries each in beruf and zorv prove that only the first is used: 'Gärtner' and 'Freiraum'
 * must not appear.
 */
const member = {
  _id: 'm', name: 'Max Muster', wohnort: 'Köln', zorvelname: 'Rhein-Ruhr', beruf: [{ name: 'Planer' }, { name: 'Gärtner' }],
  zorv: [{ _id: 'a', zorvelname: 'Rhein-Ruhr', charge: ['Kasse', 'Vorsitz'] }, { _id: 'b', zorvelname: 'Freiraum', charge: 'Gast' }],
};

// An explicit undefined overrides the member above: without zorv the function route shows nothing,
// although zorvelname is still set.
test.each([
  ['StadtFilteredTab', {}, ['Rhein-Ruhr', 'Planer']],
  ['StadtFilteredTab', { beruf: 'Amtsleiter', industry: 'Bau' }, ['Rhein-Ruhr', 'Bau', 'Amtsleiter']],
  ['FunctionFilteredTab', {}, ['Rhein-Ruhr', 'Kasse, Vorsitz']],
  ['FunctionFilteredTab', { zorv: undefined }, []],
  ['UniversityFilteredTab', {}, []],
])('in "%s" a member with %j shows %j', (route, changes, lines) => {
  expect(infoLines({ ...member, ...changes }, route)).toEqual(lines);
});
