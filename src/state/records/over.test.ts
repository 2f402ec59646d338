import { over } from './over';

const file = (name: string) => ({ url: `https://files.example.org/${name}` });
const picked = (name: string) => ({ ...file(name), key: `0 ${name}` });
const [kiel, ulm, bonn] = ['kiel', 'ulm', 'bonn'].map((_id) => ({ _id, charge: ['Kasse'] })) as [object, object, object];

test.each<[string, object, object, object, object]>([
  ['another field each', { name: 'Anna', town: 'Ulm' }, { name: 'Annabel', town: 'Ulm' }, { name: 'Anna', town: 'Kiel' }, { name: 'Annabel', town: 'Kiel' }],
  ['the same text: the last one counts', { town: 'Ulm' }, { town: 'Kiel' }, { town: 'Bonn' }, { town: 'Kiel' }],
  ['an emptied text and another field', { name: 'Anna', town: 'Ulm' }, { name: 'Anna', town: '' }, { name: 'Annabel', town: 'Ulm' }, { name: 'Annabel', town: '' }],
  ['one part of an address each', { geo: { street: 'Am Kai 1', town: 'Ulm' } }, { geo: { street: 'Am Kai 2', town: 'Ulm' } }, { geo: { street: 'Am Kai 1', town: 'Kiel' } }, { geo: { street: 'Am Kai 2', town: 'Kiel' } }],
  ['a word more and one less', { topics: ['a', 'b'] }, { topics: ['a', 'b', 'c'] }, { topics: ['b', 'd'] }, { topics: ['b', 'c', 'd'] }],
  ['an entry more and one less', { zorv: [kiel, ulm] }, { zorv: [ulm, bonn] }, { zorv: [kiel, ulm, { _id: 'jena' }] }, { zorv: [ulm, bonn, { _id: 'jena' }] }],
  ['one field of the same entry each', { zorv: [kiel] }, { zorv: [{ ...kiel, status: 'aktiv' }] }, { zorv: [{ ...kiel, charge: ['Vorsitz'] }] }, { zorv: [{ ...kiel, charge: ['Vorsitz'], status: 'aktiv' }] }],
  ['an entry that others have removed', { zorv: [kiel] }, { zorv: [{ ...kiel, status: 'aktiv' }] }, { zorv: [] }, { zorv: [{ ...kiel, status: 'aktiv' }] }],
  ['a new entry whose answer got lost', { jobs: [] }, { jobs: [{ _id: '0.5', name: 'Wirtin ', company: '' }] }, { jobs: [{ _id: 'x', name: 'Wirtin' }] }, { jobs: [{ _id: 'x', name: 'Wirtin' }] }],
  ['an entry without an id, which keeps its place', { jobs: [{ name: 'A' }, { name: 'B' }] }, { jobs: [{ name: 'A' }, { name: 'Wirtin' }] }, { jobs: [{ name: 'Köchin' }, { name: 'B' }] }, { jobs: [{ name: 'Köchin' }, { name: 'Wirtin' }] }],
  ['a new entry, of which others have stored less', { jobs: [] }, { jobs: [{ name: 'Wirtin', company: 'Krug' }] }, { jobs: [{ name: 'Wirtin' }] }, { jobs: [{ name: 'Wirtin', company: 'Krug' }, { name: 'Wirtin' }] }],
  ['a new membership whose answer got lost', { zorv: [] }, { zorv: [{ _id: '1', zorvelname: 'Kiel', type: 'create' }] }, { zorv: [{ _id: 'kiel', zorvelname: 'Kiel' }] }, { zorv: [{ _id: 'kiel', zorvelname: 'Kiel' }] }],
  ['nothing, and the order of the photos', { photo: [file('a'), file('b')] }, { photo: [picked('a'), picked('b')] }, { photo: [file('b'), file('a')] }, { photo: [file('b'), file('a')] }],
  ['a photo each, and one less', { photo: [file('a'), file('b')] }, { photo: [picked('a'), picked('b'), picked('c')] }, { photo: [file('b'), file('d')] }, { photo: [file('b'), picked('c'), file('d')] }],
  ['nothing and a photo less', { photo: [file('a'), file('b')] }, { photo: [picked('a'), picked('b')] }, { photo: [file('a')] }, { photo: [file('a')] }],
])('a save and somebody else change %s', (_what, opened, typed, latest, expected) => {
  expect(over(latest, typed, opened)).toEqual(expected);
  expect(over(expected, typed, opened)).toEqual(expected); // a second try changes nothing more
});
