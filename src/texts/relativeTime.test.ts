import { relativeTime, timeUnits } from './relativeTime';

test.each(['de', 'en', 'it', 'fr', 'hu', 'es', 'ko', 'ja', 'zh', 'pl', 'ru', 'nl', 'no'])('phones say it as browsers do: %s', (language) => {
  const inBrowsers = new Intl.RelativeTimeFormat(language);
  const amounts = [1, 2, 4, 5, 11, 12, 14, 21, 22, 25, 59, 111, 112].flatMap((amount) => [-amount, amount]);
  for (const unit of timeUnits) {
    expect(amounts.map((amount) => relativeTime(language, amount, unit))).toEqual(amounts.map((amount) => inBrowsers.format(amount, unit)));
  }
});
