/*
 * Checks the label functions by edition and language. Those in the first table look up the edition
 * on each call, so changing APP_NAME on the shared environment is enough. passwordDigits depends
 * on a length that is fixed on import and therefore gets a fresh module for each edition.
 */
import { environment } from '@/platform/environment';
import { BerufCompanyName } from './BerufCompanyName';
import { CalendarName } from './CalendarName';
import { CompanyName } from './CompanyName';
import { acceptEventName, AcceptEventName } from './eventAnswerNames';
import { FunctionName } from './FunctionName';
import { KreiseName } from './KreiseName';
import { StudyName } from './StudyName';
import { ZorvelName } from './ZorvelName';

/**
 * The keys are the names used in the rows, so a label has to be added here before a row can test
 * it.
 */
const labels = {
  acceptEventName, AcceptEventName, BerufCompanyName, CalendarName, CompanyName, FunctionName, KreiseName, StudyName, ZorvelName,
};

// The rows cover the exact comparison of edition names (ZUROK7 gets the usual words), editions
// that change some languages only (zelo in English, qeo's calendar in Russian), an undefined
// edition, and words that hold in every language (zuw's Arbeitgeber in French).
test.each([
  ['zurok7', 'KreiseName', 'GER', { multi: 'Gruppen', single: 'Gruppe', singleArticle: 'diese Gruppe' }],
  ['ZUROK7', 'KreiseName', 'GER', { multi: 'Gruppenchats', single: 'Gruppenchat', singleArticle: 'diesen Gruppenchat' }],
  ['zelo', 'KreiseName', 'ENG', { multi: 'Group chats', single: 'Group chat' }],
  ['tobremalusk', 'ZorvelName', 'ENG', { multi: 'Regulars tables', single: 'Regulars table' }],
  ['iqz', 'ZorvelName', 'NOR', { multi: 'Struktureringer', single: 'Struktureringe' }],
  ['qalme', 'ZorvelName', 'RUS', { multi: 'Союзы', single: 'Bund' }],
  [undefined, 'ZorvelName', 'RUS', { multi: 'Структуры', single: 'Структура' }],
  ['zurok7', 'StudyName', 'ENG', {
    hochsule: 'Education-/Higher education', studiengang: 'Education-/Training', abshchluss: 'Conclusion', short: 'Education',
    university: 'Higher education',
  }],
  ['polunvar', 'FunctionName', 'NOR', 'Kjørestil'],
  ['qeo', 'CalendarName', 'RUS', 'Cобытия'],
  ['zuw', 'BerufCompanyName', 'FRA', 'Arbeitgeber'],
  ['zuw', 'CompanyName', 'FRA', 'Société'],
  ['flemi', 'acceptEventName', 'GER', { accept: 'Interessiert', cancel: 'Nicht interessiert' }],
  ['qeo', 'acceptEventName', 'GER', { accept: 'Zusagen', cancel: 'Absagen' }],
  ['qeo', 'AcceptEventName', 'JAP', { accept: 'Interessant', cancel: 'Interessant' }],
] as const)('edition %s: %s in %s', (edition, label, language, words) => {
  Object.assign(environment, { APP_NAME: edition });
  // An additional singleArticle fails the comparison too, so zelo's English row also proves that
  // there is none.
  expect(labels[label](language)).toEqual(words);
});

test.each([['mervo', '12'], ['iyq', '12'], ['plemora', 'acht']])(
  'edition %s names the length that its password rule asks for',
  (edition, length) => {
    // Has to come before the require below, because the password length is settled while the
    // modules load.
    Object.assign(environment, { APP_NAME: edition });
    jest.isolateModules(() => {
      // An isolated registry would load an environment of its own, without the edition set above.
      // The mock hands it this very object.
      jest.doMock('@/platform/environment', () => ({ environment }));
      const { passwordDigits } = jest.requireActual<typeof import('./passwordDigits')>('./passwordDigits');
      expect(passwordDigits('GER')).toBe(length);
    });
  },
);
