import type { LanguageCode } from '@/texts/LanguageCode';

/** The names of months and days in one language, from January and from Sunday. */
export interface MonthDayNames {
  monthNames: string[];
  monthNamesShort: string[];
  dayNames: string[];
  dayNamesShort: string[];
}

const names = (months: string, shortMonths: string, days: string, shortDays: string): MonthDayNames => ({
  monthNames: months.split(' '),
  monthNamesShort: shortMonths.split(' '),
  dayNames: days.split(' '),
  dayNamesShort: shortDays.split(' '),
});

const numbered = (sign: string) => Array.from({ length: 12 }, (_, month) => `${month + 1}${sign}`).join(' ');

export const dateObj: Record<LanguageCode, MonthDayNames> = {
  GER: names(
    'Januar Februar März April Mai Juni Juli August September Oktober November Dezember',
    'Jan Feb März Apr Mai Juni Juli Aug Sep Okt Nov Dez',
    'Sonntag Montag Dienstag Mittwoch Donnerstag Freitag Samstag',
    'So Mo Di Mi Do Fr Sa',
  ),
  ENG: names(
    'January February March April May June July August September October November December',
    'Jan Feb March Apr May Jun Jul Aug Sep Oct Nov Dec',
    'Sunday Monday Thuesday Wednesday Thursday Friday Saturday',
    'Su Mo Tu We Th Fr Sa',
  ),
  ITA: names(
    'Gennaio Febbraio Marzo Aprile Maggio Giugno Luglio Agosto Settembre Ottobre Novembre Dicembre',
    'Gen Feb Mar Apr Mag Giu Lug Ago Set Ott Nov Dic',
    'Domenica Lunedì Martedì Mercoledì Giovedì Venerdì Sabato',
    'Do Lu Ma Me Gi Ve Sa',
  ),
  FRA: names(
    'Janvier Février Mars Avril Mai Juin Juillet Août Septembre Octobre Novembre Décembre',
    'Jan Fév Mar Avr Mai Jun Jui Aou Sep Oct Nov Déc',
    'Dimanche Lundi Mardi Mercredi Jeudi Vendredi Samedi',
    'Di Lu Ma Me Je Ve Sa',
  ),
  HNG: names(
    'Január Február Március Április Május Június Július Augusztus Szeptember Október November December',
    'Jan Feb Már Ápr Máj Jún Júl Aug Szept Okt Nov Dec',
    'Vasárnap Hétfő Kedd Szerda Csütörtök Péntek Szombat',
    'V H K Sz Cs P Sz',
  ),
  SP: names(
    'Enero Febrero Marzo Abril Mayo Junio Julio Agosto Septiembre Octubre Noviembre Diciembre',
    'Ene Feb Mar Abr May Jun Jul Ago Sep Oct Nov Dic',
    'Domingo Lunes Martes Miércoles Jueves Viernes Sábado',
    'Do Lu Ma Mi Ju Vi Sa',
  ),
  KOR: names(
    numbered('월'),
    numbered('월'),
    '일요일 월요일 화요일 수요일 목요일 금요일 토요일',
    '일 월 화 수 목 금 토',
  ),
  JAP: names(
    numbered('月'),
    numbered('月'),
    '日曜日 月曜日 火曜日 水曜日 木曜日 金曜日 土曜日',
    '日 月 火 水 木 金 土',
  ),
  CIN: names(
    '一月 二月 三月 四月 五月 六月 七月 八月 九月 十月 十一月 十二月',
    numbered('月'),
    '星期日 星期一 星期二 星期三 星期四 星期五 星期六',
    '日 一 二 三 四 五 六',
  ),
  POL: names(
    'styczeń luty marzec kwiecień maj czerwiec lipiec sierpień wrzesień październik listopad grudzień',
    'sty lut mar kwi maj cze lip sie wrz paź lis gru',
    'niedziela poniedziałek wtorek środa czwartek piątek sobota',
    'nd pn wt śr cz pt sb',
  ),
  RUS: names(
    'Январь Февраль Март Апрель Май Июнь Июль Август Сентябрь Октябрь Ноябрь Декабрь',
    'Янв Фев Мар Апр Май Июн Июл Авг Сен Окт Ноя Дек',
    'Воскресенье Понедельник Вторник Среда Четверг Пятница Суббота',
    'Вс Пн Вт Ср Чт Пт Сб',
  ),
  NLD: names(
    'januari februari maart april mei juni juli augustus september oktober november december',
    'jan feb mrt apr mei jun jul aug sep okt nov dec',
    'zondag maandag dinsdag woensdag donderdag vrijdag zaterdag',
    'zo ma di wo do vr za',
  ),
  NOR: names(
    'januar februar mars april mai juni juli august september oktober november desember',
    'jan feb mar apr mai jun jul aug sep okt nov des',
    'søndag mandag tirsdag onsdag torsdag fredag lørdag',
    'sø ma ti on to fr lø',
  ),
};
