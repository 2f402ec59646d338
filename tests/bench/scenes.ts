import { median } from './median';
import type { Visit } from './Visit';

export interface Scene {
  /** What is measured, and its bar: so many times (×) what the empty app takes, or for what is the same on every machine a value of its own. */
  figures: Record<string, string>;
  /** Their values, in the same order. */
  app: (visit: Visit) => Promise<number[]>;
  /** The same on the plainest page that does it. */
  empty?: (visit: Visit) => Promise<number[]>;
}

/** The middle one of three. */
async function usually(tap: (time: number) => Promise<number>) {
  return median([await tap(0), await tap(1), await tap(2)]);
}

const start = (text: string) => async (visit: Visit) => {
  await visit.open();
  const painted = await visit.painted(text);
  return [painted, visit.scripts()];
};

const tapFields = async (visit: Visit) => {
  await visit.open();
  const fields = visit.page.locator('input');
  return [await usually((time) => visit.tapAnswered(fields.nth(time % 2)))];
};

const tapEmpty = async (visit: Visit) => {
  await visit.open();
  return [await usually(() => visit.tapAnswered(visit.page.getByRole('button', { name: /^Taps/ })))];
};

const scrollEmpty = (cardHeight: number) => async (visit: Visit) => {
  await visit.open(`${cardHeight}`);
  await visit.painted('Card 0');
  return visit.scroll();
};

const typed = (visit: Visit) => visit.answered(() => visit.page.getByRole('textbox').first().pressSequentially('Das sehe ich auch so', { delay: 50 }));

const scrolling = (what: string) => ({
  [`Scrolling ${what} (frames a second)`]: '≥ 0.95 ×',
  [`Blank frames between ${what}`]: '≤ 0',
  [`Most ${what} at once`]: '≤ 40',
});

/** Opens something for the first time in a visit. */
const opening = (what: string, like: 'Screen' | 'List', way: (visit: Visit) => Promise<ReturnType<Visit['button']>>, back?: string): Scene => ({
  figures: { [`${what} opened (ms)`]: '≤ 1.5 ×' },
  app: async (visit) => {
    await visit.atRest();
    const answer = await visit.tapAnswered(await way(visit));
    if (back) await visit.button(back).tap();
    return [answer];
  },
  empty: async (visit) => {
    await visit.open();
    return [await visit.tapAnswered(visit.button(like))];
  },
});

/** In the order of a visit. A capability adds the scenes that its members feel. */
export const scenes: Scene[] = [
  {
    figures: { 'Sign-in screen painted (ms)': '≤ 1.8 ×', 'Script for the first screen (KB, gzipped)': '≤ 280' },
    app: start('Login'),
    empty: start('Empty app'),
  },
  { figures: { 'A field of the sign-in tapped (ms)': '≤ 1.8 ×' }, app: tapFields, empty: tapFields },
  {
    figures: { 'First post painted (ms)': '≤ 2.2 ×' },
    app: async (visit) => [await visit.signIn()],
    empty: start('Empty app'),
  },
  {
    figures: { 'A like answered (ms)': '≤ 1.8 ×' },
    app: async (visit) => {
      await visit.atRest();
      return [await usually(() => visit.tapAnswered(visit.page.getByRole('button', { name: 'Like', exact: true }).first()))];
    },
    empty: tapEmpty,
  },
  {
    figures: scrolling('posts'),
    app: async (visit) => {
      await visit.atRest();
      return visit.scroll();
    },
    empty: scrollEmpty(480),
  },
  opening('The own profile', 'Screen', (visit) => visit.inMenu('Profil')),
  opening('The countries', 'List', async (visit) => {
    await (await visit.inMenu('Profil')).tap();
    return visit.button('Land: Deutschland');
  }, 'Schließen'),
  opening('The documents', 'Screen', (visit) => visit.inMenu('Dokumente')),
  opening('A circle', 'Screen', async (visit) => {
    await (await visit.inMenu('Gruppen')).tap();
    return visit.firstRow();
  }, 'Zurück'),
  opening('A dialog', 'Screen', async (visit) => {
    await (await visit.inMenu('Private Nachrichten')).tap();
    return visit.firstRow();
  }, 'Zurück'),
  {
    figures: { 'Read for a second visit to the dialogs (KB)': '≤ 1' },
    app: async (visit) => {
      await visit.atRest();
      await (await visit.inMenu('Private Nachrichten')).tap();
      await visit.firstRow().tap();
      await visit.page.waitForTimeout(1000);
      const before = visit.fromDatabase();
      await visit.button('Zurück').tap();
      await visit.firstRow().waitFor();
      await visit.page.waitForTimeout(1000);
      return [visit.fromDatabase() - before];
    },
  },
  opening('A choice of 300 units', 'List', async (visit) => {
    await (await visit.inMenu('Karte')).tap();
    await visit.button('Verstanden').tap();
    return visit.button('Auswählen');
  }, 'Schließen'),
  opening('The folder above 5,000 files', 'Screen', async (visit) => {
    await (await visit.inMenu('Dokumente')).tap();
    await visit.button('Pläne (5.000)').tap();
    await visit.painted('Plan 1.pdf');
    return visit.button('Zurück');
  }),
  {
    figures: { 'Long tasks in ten idle seconds': '≤ 0', 'Changes on the page in ten idle seconds': '≤ 0' },
    app: async (visit) => {
      await visit.atRest();
      await visit.page.waitForTimeout(1000); // after the last scene
      return visit.idle(10_000);
    },
  },
  {
    figures: { ...scrolling('comments'), 'A letter of a comment typed (ms)': '≤ 2.2 ×' },
    app: async (visit) => {
      await visit.follow('posts-details/lang', 'Gilt das auch'); // 2,000 comments
      const seen = await visit.scroll('[data-row], :has(+ [data-rows])'); // the post itself stands before the rows
      return [...seen, await typed(visit)];
    },
    empty: async (visit) => [...(await scrollEmpty(100)(visit)), await typed(visit)],
  },
  {
    figures: { 'An own message shown (ms)': '≤ 2 ×', ...scrolling('messages') },
    app: async (visit) => {
      await visit.follow('dialogs/bert', 'Südring'); // 5,000 messages
      const answer = await usually(async () => {
        await visit.page.getByRole('textbox').fill('Bis gleich!');
        return visit.tapAnswered(visit.button('Senden'));
      });
      return [answer, ...(await visit.scroll('[data-row]', 'up'))];
    },
    empty: async (visit) => {
      const seen = await scrollEmpty(70)(visit);
      await visit.open('70');
      return [await usually(() => visit.tapAnswered(visit.button('Add'))), ...seen];
    },
  },
];
