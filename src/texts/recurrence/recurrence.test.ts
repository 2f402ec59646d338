import type { LanguageCode } from '@/texts/LanguageCode';
import { loadRecurrenceTexts } from './loadRecurrenceTexts';
import { weekdayArray, type RecurrenceTexts } from './RecurrenceTexts';
import { shortWeekday } from './shortWeekday';

const loaded = loadRecurrenceTexts();

test.each<[LanguageCode, string, (texts: RecurrenceTexts) => string]>([
  ['GER', 'Wird jede Woche wiederholt', (texts) => texts.repeatedDefault({ frequency: 'Woche', freq: 2 })],
  ['GER', 'Wird jedes Jahr wiederholt', (texts) => texts.repeatedDefault({ frequency: 'Jahr', freq: 0 })],
  ['GER', 'Wird jeden Monat wiederholt', (texts) => texts.repeatedDefault({ frequency: 'Monat', freq: 1 })],
  ['GER', 'Wird jeden 2. Monat am 3. wiederholt.', (texts) => texts.repeatedMonthly({ interval: 2, day: '3' })],
  [
    'GER', 'Wird jeden 2. Dienstag des Monats wiederholt.',
    (texts) => texts.repeatedMonthlyBySetPos({ interval: 1, day: 'Dienstag', bysetpos: 2 }),
  ],
  [
    'GER', 'Wird jeden letzten Freitag des 3. Monats wiederholt.',
    (texts) => texts.repeatedMonthlyBySetPos({ interval: 3, day: 'Freitag', bysetpos: -1 }),
  ],
  ['GER', 'Wird jedes 2. Jahr wiederholt.', (texts) => texts.repeatedYearly({ interval: 2 })],
  ['GER', 'Wird jede Woche wiederholt.', (texts) => texts.repeatedWeekly({ interval: 1, byweekday: [] })],
  ['GER', 'Wird jede Woche am Dienstag wiederholt.', (texts) => texts.repeatedWeekly({ interval: '1', byweekday: ['Dienstag'] })],
  [
    'GER', 'Wird jede 2. Woche am MO, MI und FR wiederholt.',
    (texts) => texts.repeatedWeekly({ interval: '2', byweekday: ['MO', 'MI', 'FR'] }),
  ],
  [
    'ENG', 'Is repeated every last Friday of 3. month',
    (texts) => texts.repeatedMonthlyBySetPos({ interval: 3, day: 'Friday', bysetpos: -1 }),
  ],
  ['ITA', 'Viene ripetuto ogni 2. anno.', (texts) => texts.repeatedYearly({ interval: 2 })],
  ['FRA', 'Se répète chaque mois le 15. .', (texts) => texts.repeatedMonthly({ interval: 1, day: '15' })],
  ['HNG', 'Minden 2. Péntek a 3. hónap ismétlődik.', (texts) => texts.repeatedMonthlyBySetPos({ interval: 3, day: 'Péntek', bysetpos: 2 })],
  ['SP', '¿Es cada semana am Martes y Jueves repetido.', (texts) => texts.repeatedWeekly({ interval: 1, byweekday: ['Martes', 'Jueves'] })],
  ['KOR', 'Will every letzten 금요일 의 월 반복.', (texts) => texts.repeatedMonthlyBySetPos({ interval: 1, day: '금요일', bysetpos: -1 })],
  ['JAP', '毎回 3. 月曜日 の 月が繰り返される。', (texts) => texts.repeatedMonthlyBySetPos({ interval: 1, day: '月曜日', bysetpos: 3 })],
  ['JAP', '毎回 3. 月曜日 の 1. 月が繰り返される。', (texts) => texts.repeatedMonthlyBySetPos({ interval: '1', day: '月曜日', bysetpos: 3 })],
  ['CIN', '是否每个 周 关于 星期一 和 星期二 连串.', (texts) => texts.repeatedWeekly({ interval: 1, byweekday: ['星期一', '星期二'] })],
  [
    'POL', 'Czy każdy tydzień na PO, WT, ŚR oraz CZ powtórzony.',
    (texts) => texts.repeatedWeekly({ interval: 1, byweekday: ['PO', 'WT', 'ŚR', 'CZ'] }),
  ],
  [
    'RUS', 'Каждый ли 2. Понедельник  Месяц повторяется.',
    (texts) => texts.repeatedMonthlyBySetPos({ interval: 1, day: 'Понедельник', bysetpos: 2 }),
  ],
  [
    'NLD', 'Is repeated every  last Maandag of  month',
    (texts) => texts.repeatedMonthlyBySetPos({ interval: 1, day: 'Maandag', bysetpos: -1 }),
  ],
  ['NOR', 'Is repeated every week on MO, LØ and SØ', (texts) => texts.repeatedWeekly({ interval: 1, byweekday: ['MO', 'LØ', 'SØ'] })],
])('%s: %s', async (code, sentence, say) => expect(say((await loaded)[code])).toBe(sentence));

test('weekdays are shortened only where the short names differ', async () => {
  const texts = await loaded;
  const short = (code: LanguageCode) => weekdayArray.map((day) => shortWeekday(texts[code], day)).join(' ');
  expect(short('GER')).toBe('MO DI MI DO FR SA SO');
  expect(short('RUS')).toBe('ПО ВТ СР ЧЕ ПЯ СУ ВО');
  expect(short('HNG')).toBe('Hétfő Kedd Szerda Csütörtök Péntek Szombat Vasárnap');
  expect(short('CIN')).toBe('星期一 星期二 星期三 星期四 星期五 星期六 星期日');
});
