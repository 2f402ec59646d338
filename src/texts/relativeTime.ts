export const timeUnits = ['minute', 'hour', 'day', 'week', 'month', 'year'] as const;
export type TimeUnit = (typeof timeUnits)[number];

interface Words {
  now: string;
  ago: string;
  ahead: string;
  /** One entry for each unit, its forms for different numbers divided by "/". */
  units: string;
  /** For the future, in languages that have other forms for it. */
  unitsAhead?: string;
}

/** The engine of phones can't format relative times. */
const words: Record<string, Words> = {
  de: { now: 'jetzt', ago: 'vor #', ahead: 'in #', units: 'Minute/Minuten Stunde/Stunden Tag/Tagen Woche/Wochen Monat/Monaten Jahr/Jahren' },
  en: { now: 'now', ago: '# ago', ahead: 'in #', units: 'minute/minutes hour/hours day/days week/weeks month/months year/years' },
  it: { now: 'ora', ago: '# fa', ahead: 'tra #', units: 'minuto/minuti ora/ore giorno/giorni settimana/settimane mese/mesi anno/anni' },
  fr: { now: 'maintenant', ago: 'il y a #', ahead: 'dans #', units: 'minute/minutes heure/heures jour/jours semaine/semaines mois an/ans' },
  hu: {
    now: 'most',
    ago: '# ezelőtt',
    ahead: '# múlva',
    units: 'perccel órával nappal héttel hónappal évvel',
    unitsAhead: 'perc óra nap hét hónap év',
  },
  es: { now: 'ahora', ago: 'hace #', ahead: 'dentro de #', units: 'minuto/minutos hora/horas día/días semana/semanas mes/meses año/años' },
  ko: { now: '지금', ago: '# 전', ahead: '# 후', units: '분 시간 일 주 개월 년' },
  ja: { now: '今', ago: '#前', ahead: '#後', units: '分 時間 日 週間 か月 年' },
  zh: { now: '现在', ago: '#前', ahead: '#后', units: '分钟 小时 天 周 个月 年' },
  pl: {
    now: 'teraz',
    ago: '# temu',
    ahead: 'za #',
    units:
      'minutę/minuty/minut godzinę/godziny/godzin dzień/dni/dni tydzień/tygodnie/tygodni miesiąc/miesiące/miesięcy rok/lata/lat',
  },
  ru: {
    now: 'сейчас',
    ago: '# назад',
    ahead: 'через #',
    units: 'минуту/минуты/минут час/часа/часов день/дня/дней неделю/недели/недель месяц/месяца/месяцев год/года/лет',
  },
  nl: { now: 'nu', ago: '# geleden', ahead: 'over #', units: 'minuut/minuten uur dag/dagen week/weken maand/maanden jaar' },
  no: { now: 'nå', ago: 'for # siden', ahead: 'om #', units: 'minutt/minutter time/timer døgn uke/uker måned/måneder år' },
};

const withoutBlank = ['ko', 'zh'];

function formFor(language: string, number: number) {
  const isFew = number % 10 >= 2 && number % 10 <= 4 && !(number % 100 >= 12 && number % 100 <= 14);
  const isOne = language === 'ru' ? number % 10 === 1 && number % 100 !== 11 : number === 1;
  if (isOne) return 0;
  return isFew ? 1 : 2;
}

/** -3 "day" is "vor 3 Tagen". */
export function relativeTime(language: string, amount: number, unit: TimeUnit) {
  const { now, ago, ahead, units, unitsAhead = units } = words[language] ?? (words.de as Words);
  if (amount === 0) return now;
  const number = Math.abs(amount);
  const forms = ((amount < 0 ? units : unitsAhead).split(' ')[timeUnits.indexOf(unit)] ?? '').split('/');
  const form = forms[formFor(language, number)] ?? forms.at(-1);
  return (amount < 0 ? ago : ahead).replace('#', `${number}${withoutBlank.includes(language) ? '' : ' '}${form}`);
}
