/*
 * Checks the labels that editionLabels builds from a language's words, for a choice of editions.
 * Setting APP_NAME on the shared environment is enough for the first table, because the edition is
 * read on each call. The password length is settled when its module loads, so the second table
 * loads the modules anew for each edition.
 */
import { environment } from '@/platform/environment';
import { editionLabels } from './editionLabels';
import { ENG } from './ENG';
import { GER } from './GER';
import { NOR } from './NOR';
import { RUS } from './RUS';

const languages = { GER, ENG, NOR, RUS };

// ZUROK7 shows that case matters, and constructor that inherited properties are no labels. The
// edition zorvel shares its name with a kind of unit, yet gets the words of the kind it is listed
// under. zurok7's StudyName must have all five words although the edition brings only studiengang.
test.each([
  ['zurok7', 'GER', 'KreiseName', { multi: 'Gruppen', single: 'Gruppe', singleArticle: 'diese Gruppe' }],
  ['falmidoqu', 'GER', 'KreiseName', { multi: 'Gruppen', single: 'Gruppe', singleArticle: 'diese Gruppe' }],
  ['ZUROK7', 'GER', 'KreiseName', { multi: 'Gruppenchats', single: 'Gruppenchat', singleArticle: 'diesen Gruppenchat' }],
  ['zelo', 'ENG', 'KreiseName', { multi: 'Group chats', single: 'Group chat' }],
  ['tobremalusk', 'ENG', 'ZorvelName', { multi: 'Regulars tables', single: 'Regulars table' }],
  ['iqz', 'NOR', 'ZorvelName', { multi: 'Struktureringer', single: 'Struktureringe' }],
  ['iqz', 'GER', 'ZorvelName', { multi: 'Gliederungen', single: 'Gliederungen' }],
  ['zorvel', 'GER', 'ZorvelName', { multi: 'Gliederungen', single: 'Gliederungen' }],
  ['vamelquidra', 'ENG', 'ZorvelName', { multi: 'Membership', single: 'Membership' }],
  [undefined, 'RUS', 'ZorvelName', { multi: 'Структуры', single: 'Структура' }],
  ['zurok7', 'ENG', 'StudyName', {
    hochsule: 'Education-/Higher education', studiengang: 'Education-/Training', abshchluss: 'Conclusion', short: 'Education',
    university: 'Higher education',
  }],
  ['polunvar', 'GER', 'FunctionName', 'Fahrstil'],
  ['polunvar', 'NOR', 'FunctionName', 'Kjørestil'],
  ['zuw', 'GER', 'BerufCompanyName', 'Arbeitgeber'],
  ['zuw', 'GER', 'CompanyName', 'Unternehmen'],
  ['flemi', 'GER', 'acceptEventName', { accept: 'Interessiert', cancel: 'Nicht interessiert' }],
  ['qeo', 'GER', 'acceptEventName', { accept: 'Zusagen', cancel: 'Absagen' }],
  ['qeo', 'RUS', 'AcceptEventName', { accept: 'Interessant', cancel: 'Interessant' }],
  ['constructor', 'GER', 'SearchName', 'Suche'],
] as const)('edition %s in %s: %s', (edition, language, label, words) => {
  // Each row sets its own edition, so nothing has to be reset in between.
  Object.assign(environment, { APP_NAME: edition });
  expect(editionLabels(languages[language])[label]).toEqual(words);
});

// A length of 8 is spelled out in the language's word, while 12 appears in digits.
test.each([['mervo', '12'], ['iyq', '12'], ['plemora', 'acht']])(
  'edition %s names the length that its password rule asks for',
  (edition, length) => {
    jest.isolateModules(() => {
      // doMock is not hoisted like jest.mock, so the factory can use edition. It has to run before
      // the require below, which reads the environment while loading.
      jest.doMock('@/platform/environment', () => ({ environment: { APP_NAME: edition } }));
      const labels = jest.requireActual<typeof import('./editionLabels')>('./editionLabels');
      expect(labels.editionLabels(GER).passwordDigits).toBe(length);
    });
  },
);
