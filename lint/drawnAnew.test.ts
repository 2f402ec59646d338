import { RuleTester } from 'eslint';
import rule from './drawnAnew';

const tester = new RuleTester({ languageOptions: { parserOptions: { ecmaFeatures: { jsx: true } } } });

tester.run('drawn anew', rule, {
  valid: [
    'const Age = ({ date }) => <Text>{useNow((now) => timeAgo(date, now))}</Text>',
    'const Field = () => { const [day] = useState(() => new Date()); return <Text>{day}</Text> }',
    'const Row = () => { const tap = () => save(Date.now()); return <Button onPress={tap} /> }',
    'const nextId = () => Math.random(); const List = () => <Button onPress={() => add(nextId())} />',
    'export async function load() { return Date.now() }',
    "const Own = ({ id }) => <Text>{id === storage.getString('userID')}</Text>",
    'export const ask = () => show(currentDictionary().question)',
    'const Day = ({ date }) => <Text>{new Date(date).getDate()}</Text>',
  ],
  invalid: [
    ['const Age = () => <Text>{new Date().getFullYear()}</Text>', 'Date'],
    ['export const timeAgo = (date) => date - Date.now()', 'Date.now'],
    ['const isPast = (date) => date < dayjs(); const Row = ({ date }) => isPast(date) && <Text />', 'dayjs'],
    ['function List({ rows }) { const row = () => <Text>{Math.random()}</Text>; return <Rows renderItem={row} /> }', 'Math.random'],
    ['const useTitles = (rows) => rows.map((row) => currentDictionary()[row])', 'currentDictionary'],
    ["const Notice = () => (storage.getString('showMapAlert') ? null : <Text />)", 'storage.getString'],
  ].map(([code = '', name]) => ({ code, errors: [{ message: new RegExp(`what ${name} says`) }] })),
});
