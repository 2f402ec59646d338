import { over } from './over';

const file = (name: string) => ({ url: `https://files.example.org/${name}` });
const picked = (name: string) => ({ ...file(name), key: `0 ${name}` });
const [kiel, ulm, bonn] = ['kiel', 'ulm', 'bonn'].map((_id) => ({ _id, charge: ['Kasse'] })) as [object, object, object];
const [anna, luna, cem] = ['anna', 'luna', 'cem'].map((_id) => ({ _id, name: _id })) as [object, object, object];

test.each<[string, object, object, object, object]>([
  ['another field each', { name: 'Anna', town: 'Ulm' }, { name: 'Annabel', town: 'Ulm' }, { name: 'Anna', town: 'Kiel' }, { name: 'Annabel', town: 'Kiel' }],
  ['the same text: the last one counts', { town: 'Ulm' }, { town: 'Kiel' }, { town: 'Bonn' }, { town: 'Kiel' }],
  ['an emptied text and another field', { name: 'Anna', town: 'Ulm' }, { name: 'Anna', town: '' }, { name: 'Annabel', town: 'Ulm' }, { name: 'Annabel', town: '' }],
  ['one part of an address each', { geo: { street: 'Am Kai 1', town: 'Ulm' } }, { geo: { street: 'Am Kai 2', town: 'Ulm' } }, { geo: { street: 'Am Kai 1', town: 'Kiel' } }, { geo: { street: 'Am Kai 2', town: 'Kiel' } }],
  ['a word more and one less', { topics: ['a', 'b'] }, { topics: ['a', 'b', 'c'] }, { topics: ['b', 'd'] }, { topics: ['b', 'c', 'd'] }],
  ['nothing and an empty entry', { topics: ['a', ''] }, { topics: ['a'] }, { topics: ['a', ''] }, { topics: ['a'] }],
  ['a new entry and the one before it less', { zorv: [kiel, ulm] }, { zorv: [kiel, ulm, bonn] }, { zorv: [kiel] }, { zorv: [kiel, bonn] }],
  ['an entry more and one less', { zorv: [kiel, ulm] }, { zorv: [ulm, bonn] }, { zorv: [kiel, ulm, { _id: 'jena' }] }, { zorv: [ulm, bonn, { _id: 'jena' }] }],
  ['one field of the same entry each', { zorv: [kiel] }, { zorv: [{ ...kiel, status: 'aktiv' }] }, { zorv: [{ ...kiel, charge: ['Vorsitz'] }] }, { zorv: [{ ...kiel, charge: ['Vorsitz'], status: 'aktiv' }] }],
  ['one of two equal entries, and the other one less', { jobs: [kiel, kiel] }, { jobs: [{ ...kiel, status: 'aktiv' }] }, { jobs: [kiel] }, { jobs: [{ ...kiel, status: 'aktiv' }] }],
  ['an entry that others have removed', { zorv: [kiel] }, { zorv: [{ ...kiel, status: 'aktiv' }] }, { zorv: [] }, { zorv: [{ ...kiel, status: 'aktiv' }] }],
  ['a new entry whose answer got lost', { jobs: [] }, { jobs: [{ _id: '0.5', name: 'Wirtin ', company: '' }] }, { jobs: [{ _id: 'x', name: 'Wirtin' }] }, { jobs: [{ _id: 'x', name: 'Wirtin' }] }],
  ['an entry without an id each', { jobs: [{ name: 'A' }, { name: 'B' }] }, { jobs: [{ name: 'A' }, { name: 'Wirtin' }] }, { jobs: [{ name: 'Köchin' }, { name: 'B' }] }, { jobs: [{ name: 'Wirtin' }, { name: 'Köchin' }] }],
  ['a new entry, of which others have stored less', { jobs: [] }, { jobs: [{ name: 'Wirtin', company: 'Krug' }] }, { jobs: [{ name: 'Wirtin' }] }, { jobs: [{ name: 'Wirtin', company: 'Krug' }, { name: 'Wirtin' }] }],
  ['a member less, of whom others know less', { people: [anna, { ...luna, zorvelname: 'Kiel' }, { ...cem, zorvelname: 'Kiel' }] }, { people: [anna, { ...cem, zorvelname: 'Kiel' }] }, { people: [anna, luna, cem] }, { people: [anna, cem] }],
  ['a text of an older record to a list', { charge: 'Kasse' }, { charge: ['Kasse', 'Vorsitz'] }, { charge: 'Kasse' }, { charge: ['Kasse', 'Vorsitz'] }],
  ['two equal new entries whose answer got lost', { jobs: [] }, { jobs: [{ name: 'Wirtin' }, { name: 'Wirtin ' }] }, { jobs: [{ _id: 'x', name: 'Wirtin' }, { _id: 'y', name: 'Wirtin' }] }, { jobs: [{ _id: 'x', name: 'Wirtin' }, { _id: 'y', name: 'Wirtin' }] }],
  ['a new membership whose answer got lost', { zorv: [] }, { zorv: [{ _id: '1', zorvelname: 'Kiel ', type: 'create' }] }, { zorv: [{ _id: 'kiel', zorvelname: 'Kiel' }] }, { zorv: [{ _id: 'kiel', zorvelname: 'Kiel' }] }],
  ['a position of the same name each', { further: [] }, { further: [{ name: 'Koch', company: 'Krug' }] }, { further: [{ _id: 'x', name: 'Koch', company: 'Stern' }] }, { further: [{ name: 'Koch', company: 'Krug' }, { _id: 'x', name: 'Koch', company: 'Stern' }] }],
  ['a changed position whose answer got lost', { further: [{ _id: 'Koch', name: 'Koch' }] }, { further: [{ _id: 'Koch', name: 'Wirt' }] }, { further: [{ _id: 'Wirt', name: 'Wirt' }] }, { further: [{ _id: 'Wirt', name: 'Wirt' }] }],
  ['a new link whose answer got lost', { links: [] }, { links: [{ label: 'Sonstige', value: 'a.example', custom: 'Forum' }] }, { links: [{ label: 'Forum', value: 'a.example', custom: '' }] }, { links: [{ label: 'Forum', value: 'a.example', custom: '' }] }],
  ['nothing, and the order of the photos', { images: [file('a'), file('b')] }, { images: [picked('a'), picked('b')] }, { images: [file('b'), file('a')] }, { images: [file('b'), file('a')] }],
  ['a photo each, and one less', { images: [file('a'), file('b')] }, { images: [picked('a'), picked('b'), picked('c')] }, { images: [file('b'), file('d')] }, { images: [file('b'), picked('c'), file('d')] }],
  ['nothing and a photo less', { images: [file('a'), file('b')] }, { images: [picked('a'), picked('b')] }, { images: [file('a')] }, { images: [file('a')] }],
])('a save and somebody else change %s', (_what, opened, typed, latest, expected) => {
  expect(over(latest, typed, opened)).toEqual(expected);
  expect(over(expected, typed, opened)).toEqual(expected); // a second try changes nothing more
});

test.each<[string, object, object, object]>([
  ['a changed text', { town: 'Ulm' }, { town: 'Kiel' }, { town: 'Kiel' }],
  ['a new entry', { jobs: [kiel] }, { jobs: [kiel, { name: 'Wirtin' }] }, { jobs: [kiel, { _id: 'x', name: 'Wirtin' }] }],
  ['a removed entry', { jobs: [kiel, ulm] }, { jobs: [ulm] }, { jobs: [ulm] }],
  ['a changed position', { further: [{ _id: 'Koch', name: 'Koch' }] }, { further: [{ _id: 'Koch', name: 'Wirt' }] }, { further: [{ _id: 'Wirt', name: 'Wirt' }] }],
])('%s that was sent without an answer can be taken back, whether it has arrived or not', (_what, opened, sent, arrived) => {
  for (const latest of [opened, arrived]) expect(over(latest, opened, opened, sent)).toEqual(opened);
});

test.each<[string, unknown[]]>([
  ['interests', ['', 'a', 'b']],
  ['zorv', [kiel, { ...kiel, zorvelname: 'Kiel' }, { ...kiel, zorvelname: 'Kiel', status: 'aktiv' }]],
  ['links', [{ label: '', value: '' }, { label: 'A', value: 'a' }, { label: 'B', value: 'a' }]],
  ['education', [{ name: '' }, { name: 'A' }, { _id: 'x', name: 'A' }]],
  ['further', [{ _id: 'A', name: 'A' }, { _id: 'A', name: 'B' }, { name: 'A' }]],
])('as long as nobody else changes them, %s are stored as they were typed', (name, entries) => {
  const lists = entries.reduce<unknown[][]>((all) => [...all, ...all.flatMap((list) => entries.map((entry) => [...list, entry]))], [[]]);
  for (const opened of lists) for (const typed of lists) expect(over({ [name]: opened }, { [name]: typed }, { [name]: opened })).toEqual({ [name]: typed });
});
