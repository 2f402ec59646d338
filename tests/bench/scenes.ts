import type { Visit } from './Visit';

export interface Scene {
  /** A page that stands in tests/bench, or the app itself. */
  of: 'app' | 'longList';
  measure: (visit: Visit) => Promise<Record<string, number>>;
  /** The same on the empty app, where that has it. */
  measureEmpty?: (visit: Visit) => Promise<Record<string, number>>;
  /** The middle one counts. */
  times?: number;
}

/** What is measured, and the value that it has to keep. */
export const bars = {
  'Script for the first screen (KB, gzipped)': '≤ 280',
  'Sign-in screen painted (ms)': '≤ 1600',
  'A tap answered (ms, 75th percentile)': '≤ 60',
  'Scrolling 5,000 rows (frames a second)': '≥ 58',
  'Blank frames while scrolling': '0',
  'Rows mounted while scrolling': '≤ 40',
  'First post painted (ms)': '≤ 1800',
  'A like answered (ms, 75th percentile)': '≤ 60',
  'Scrolling posts (frames a second)': '≥ 58',
  'Blank frames between posts': '0',
  'Posts mounted while scrolling': '≤ 40',
  'Scrolling comments (frames a second)': '≥ 58',
  'Blank frames between comments': '0',
  'Comments mounted while scrolling': '≤ 40',
  'A letter of a comment typed (ms, 75th percentile)': '≤ 100',
  'An own message shown (ms, 75th percentile)': '≤ 100',
  'Scrolling messages (frames a second)': '≥ 58',
  'Blank frames between messages': '0',
  'Messages mounted while scrolling': '≤ 40',
  'A circle opened for the first time (ms)': '≤ 100',
  'The own profile opened for the first time (ms)': '≤ 100',
  'The documents opened for the first time (ms)': '≤ 100',
  'A dialog opened for the first time (ms)': '≤ 100',
  'Read for a second visit to the dialogs (KB)': '≤ 1',
  'The countries opened for the first time (ms)': '≤ 100',
  'A choice of 300 units opened for the first time (ms)': '≤ 100',
  'A folder of 5,000 files left (ms)': '≤ 100',
  'Long tasks in an idle minute': '0',
  'Changes on the page in an idle minute': '0',
};

/** On a slower machine the empty app is slower too. There the bar is so many times its value. */
export const ratios: Partial<Record<keyof typeof bars, string>> = {
  'Script for the first screen (KB, gzipped)': '≤ 2.6',
  'Sign-in screen painted (ms)': '≤ 1.8',
  'First post painted (ms)': '≤ 2.0',
  'A tap answered (ms, 75th percentile)': '≤ 2.0',
  'A like answered (ms, 75th percentile)': '≤ 2.0',
};

const start = (text: string) => async (visit: Visit) => {
  await visit.open();
  const painted = await visit.painted(text);
  return { 'Script for the first screen (KB, gzipped)': visit.scripts(), 'Sign-in screen painted (ms)': painted };
};

const idle = async (visit: Visit) => {
  await visit.page.waitForTimeout(10_000); // until all of the start has arrived
  const { longTasks, changes } = await visit.idle();
  return { 'Long tasks in an idle minute': longTasks, 'Changes on the page in an idle minute': changes };
};

const taps = 20;

async function tapEmpty(visit: Visit) {
  await visit.open();
  for (let tap = 0; tap < taps; tap++) await visit.page.getByRole('button').tap();
  return visit.tapsAnswered(taps);
}

/** A capability adds the scenes that its members feel. */
export const scenes: Scene[] = [
  { of: 'app', measure: start('Login'), measureEmpty: start('Empty app'), times: 5 },
  {
    of: 'app',
    measure: async (visit) => {
      await visit.open();
      const [email, password] = [visit.page.getByRole('textbox').first(), visit.page.locator('input[type=password]')];
      for (let tap = 0; tap < taps; tap += 2) {
        await email.tap();
        await password.tap();
      }
      return { 'A tap answered (ms, 75th percentile)': await visit.tapsAnswered(taps) };
    },
    measureEmpty: async (visit) => ({ 'A tap answered (ms, 75th percentile)': await tapEmpty(visit) }),
  },
  {
    of: 'longList',
    measure: async (visit) => {
      await visit.open();
      await visit.painted('Row 0');
      const { frames, blank, rows } = await visit.scroll('[data-testid=row]');
      return {
        'Scrolling 5,000 rows (frames a second)': frames,
        'Blank frames while scrolling': blank,
        'Rows mounted while scrolling': rows,
      };
    },
  },
  {
    of: 'app',
    measure: async (visit) => {
      await visit.demo.signIn(visit.page, 'anna');
      return { 'First post painted (ms)': await visit.painted('Jahrestagung') };
    },
    measureEmpty: async (visit) => {
      await visit.open();
      return { 'First post painted (ms)': await visit.painted('Empty app') };
    },
    times: 5,
  },
  {
    of: 'app',
    measure: async (visit) => {
      await visit.demo.signIn(visit.page, 'anna');
      const like = visit.page.getByRole('button', { name: 'Like', exact: true }).first();
      for (let tap = 0; tap < taps; tap++) await like.tap();
      const answer = await visit.tapsAnswered(taps);
      const { frames, blank, rows } = await visit.scroll('[data-row]');
      return {
        'A like answered (ms, 75th percentile)': answer,
        'Scrolling posts (frames a second)': frames,
        'Blank frames between posts': blank,
        'Posts mounted while scrolling': rows,
      };
    },
    measureEmpty: async (visit) => ({ 'A like answered (ms, 75th percentile)': await tapEmpty(visit) }),
  },
  {
    of: 'app',
    measure: async (visit) => {
      await visit.demo.signIn(visit.page, 'anna');
      await visit.painted('Jahrestagung');
      await visit.page.goto(`${visit.demo.address}/posts-details/lang`); // 2,000 comments
      await visit.painted('Gilt das auch');
      const { frames, blank, rows } = await visit.scroll('[data-row], :has(+ [data-rows])'); // the post itself stands before the rows
      await visit.page.getByRole('textbox').pressSequentially('Das sehe ich auch so', { delay: 100 });
      return {
        'Scrolling comments (frames a second)': frames,
        'Blank frames between comments': blank,
        'Comments mounted while scrolling': rows,
        'A letter of a comment typed (ms, 75th percentile)': await visit.tapsAnswered(taps),
      };
    },
  },
  {
    of: 'app',
    measure: async (visit) => {
      await visit.demo.signIn(visit.page, 'anna');
      await visit.painted('Jahrestagung');
      await visit.page.goto(`${visit.demo.address}/dialogs/bert`); // 5,000 messages
      await visit.painted('Südring');
      for (let message = 0; message < taps; message++) {
        await visit.page.getByRole('textbox').fill(`Nachricht ${message}`);
        await visit.page.getByRole('button', { name: 'Senden' }).tap();
      }
      const answer = await visit.tapsAnswered(taps);
      const { frames, blank, rows } = await visit.scroll('[data-row]', 'up');
      return {
        'An own message shown (ms, 75th percentile)': answer,
        'Scrolling messages (frames a second)': frames,
        'Blank frames between messages': blank,
        'Messages mounted while scrolling': rows,
      };
    },
  },
  {
    of: 'app',
    measure: async (visit) => {
      const firstRow = visit.page.locator('[data-row]:visible').getByRole('button').first();
      await visit.demo.signIn(visit.page, 'anna');
      await visit.painted('Jahrestagung');
      const profile = await visit.tapAnswered(await visit.inMenu('Profil'));
      const documents = await visit.tapAnswered(await visit.inMenu('Dokumente'));
      await (await visit.inMenu('Gruppen')).tap();
      const circle = await visit.tapAnswered(firstRow);
      await visit.page.getByRole('button', { name: 'Zurück' }).tap();
      await (await visit.inMenu('Private Nachrichten')).tap();
      const dialog = await visit.tapAnswered(firstRow);
      const before = visit.fromDatabase();
      await visit.page.getByRole('button', { name: 'Zurück' }).tap();
      await firstRow.waitFor();
      await visit.page.waitForTimeout(2000);
      return {
        'A circle opened for the first time (ms)': circle,
        'The own profile opened for the first time (ms)': profile,
        'The documents opened for the first time (ms)': documents,
        'A dialog opened for the first time (ms)': dialog,
        'Read for a second visit to the dialogs (KB)': visit.fromDatabase() - before,
      };
    },
    times: 5,
  },
  {
    of: 'app',
    measure: async (visit) => {
      const button = (name: string) => visit.page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
      await visit.demo.signIn(visit.page, 'anna');
      await visit.painted('Jahrestagung');
      await (await visit.inMenu('Profil')).tap();
      const countries = await visit.tapAnswered(button('Land: Deutschland'));
      await button('Auswählen').tap();
      await (await visit.inMenu('Karte')).tap();
      await button('Verstanden').tap();
      const units = await visit.tapAnswered(button('Auswählen'));
      await button('Auswählen').tap();
      await (await visit.inMenu('Dokumente')).tap();
      await button('Pläne (5.000)').tap();
      await visit.painted('Plan 1.pdf');
      const folder = await visit.tapAnswered(button('Zurück'));
      return {
        'The countries opened for the first time (ms)': countries,
        'A choice of 300 units opened for the first time (ms)': units,
        'A folder of 5,000 files left (ms)': folder,
      };
    },
    times: 5,
  },
  {
    of: 'app',
    measure: async (visit) => {
      await visit.demo.signIn(visit.page, 'anna');
      return idle(visit);
    },
    measureEmpty: async (visit) => {
      await visit.open();
      return idle(visit);
    },
  },
];
