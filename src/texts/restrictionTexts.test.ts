import { restrictionTexts } from './restrictionTexts';
import { currentDictionary } from './textCatalogue';

const dictionary = currentDictionary();
const own = dictionary.privacy.restrictions;

test.each([
  ['nothing', {}, own],
  ['texts without the overall one: only likes count', { post: 'No', likes: 'No likes' }, { ...own, likes: 'No likes' }],
  ['a whole record with gaps', { overall: 'No', post: '', likes: undefined }, { ...own, overall: 'No' }],
])('the server sends %s', (_name, server, expected) => expect(restrictionTexts(dictionary, server)).toEqual(expected));
