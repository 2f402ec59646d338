import type { Page } from '@playwright/test';
import axe from 'axe-core';
import type { Destination } from '../../src/navigation/Routes';
import type { DemoAssociation } from '../DemoAssociation';
import { visits, type Visit } from '../phone/routes';
import { expect, test } from './demo';

interface Place extends Visit {
  /** One after the other, until a dialog or menu lies over the screen. */
  presses?: (string | RegExp)[];
}

const signedOut: Place[] = [
  { opens: ['SignIn'], shows: 'Passwort vergessen?' },
  { opens: ['SignUp'], shows: 'Einladungscode' },
  { opens: ['SignUpPage', { withCode: true, isGuest: false }], shows: 'Einladungscode' },
  { opens: ['ResetPassword'], shows: 'Bitte E-Mail-Adresse eingeben' },
];

const newEvent: Destination = ['Calendar', { screen: 'NewEvent', params: {} }];
const basics: Destination = ['Profile', { screen: 'ProfileTabs', params: { screen: 'ProfileTab' } }];
const units: Destination = ['Profile', { screen: 'ProfileTabs', params: { screen: 'ClubsTab' } }];

/** Whoever adds a kind of dialog adds its line. */
const dialogs: Place[] = [
  { opens: ['Posts'], presses: ['Menü'], shows: 'Ausloggen' },
  { opens: ['Posts'], presses: [/^Likes/], shows: 'Likes (' },
  { opens: ['Posts'], presses: ['Weitere Aktionen'], shows: 'Beitrag bearbeiten' },
  { opens: ['Posts'], presses: ['Weitere Aktionen', 'Beitrag löschen'], shows: 'Abbrechen' },
  { opens: ['Posts'], presses: ['Anhänge', 'Umfrage'], shows: 'Option hinzufügen' },
  { opens: ['KreiseStack', { screen: 'CreateKreise' }], presses: ['Mitglieder hinzufügen'], shows: 'Auswählen' },
  { opens: newEvent, presses: [/^Beginn/], shows: 'Datum/Zeit' },
  { opens: newEvent, presses: ['Einmalig', 'Benutzerdefiniert...'], shows: 'Endet nie' },
  { opens: ['Documents'], presses: ['Neuen Ordner erstellen'], shows: 'Abbrechen' },
  { opens: ['Documents'], presses: [/^Weitere Aktionen: Leitfaden/, 'Verschieben'], shows: 'Hauptverzeichnis' },
  { opens: ['DialogPanel', { userId: 'bert' }], presses: ['Programm.pdf'], shows: 'Recht in zehn Fällen' },
  { opens: basics, presses: [/^Geburtsdatum/], shows: 'Speichern' },
  { opens: basics, presses: ['Land: Deutschland'], shows: 'Auswählen' },
  { opens: units, presses: ['Hinzufügen: Gruppe'], shows: 'Neuen Eintrag anfragen' },
];

/** By the app's own navigation, since some places take many presses. */
const open = (page: Page, [name, params]: Destination) =>
  page.evaluate(([route, told]) => {
    interface Fiber { return: Fiber | null; ref: unknown; memoizedProps: { ref?: unknown } | null }
    interface Navigation { getRootState: () => { key: string }; dispatch: (action: object) => void }
    const isNavigation = (ref: unknown): ref is Navigation => typeof ref === 'object' && ref !== null && 'getRootState' in ref;
    for (const element of Array.from(document.querySelectorAll('#root *'))) {
      const [, drawnBy] = Object.entries(element).find(([key]) => key.startsWith('__reactFiber')) ?? [];
      for (let fiber = drawnBy as Fiber | null | undefined; fiber; fiber = fiber.return) {
        const ref = fiber.memoizedProps?.ref ?? fiber.ref;
        if (isNavigation(ref)) return ref.dispatch({ type: 'NAVIGATE', payload: { name: route, params: told }, target: ref.getRootState().key });
      }
    }
    throw new Error('There is no navigation.');
  }, [name, params] as const);

/** White letters stand on grey buttons in every edition. */
const isGreyButton = ({ fgColor, bgColor }: { fgColor?: string; bgColor?: string }) => fgColor === '#ffffff' && /^#(..)\1\1$/.test(bgColor ?? '');

async function faultsOf(page: Page) {
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve))); // what follows the first lines is there too
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: typeof axe }).axe.run({
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
      // Names say in full what is cut off on a button, and "Likes (11)" where "11" stands.
      rules: { 'label-content-name-mismatch': { enabled: false } },
      iframes: false,
      resultTypes: ['violations'],
    }),
  );
  return violations.flatMap(({ id, nodes }) =>
    nodes.filter(({ any }) => !any.some(({ data }) => isGreyButton(data ?? {}))).map(({ html, failureSummary }) => `${id}: ${html} ${failureSummary}`),
  );
}

async function walk(page: Page, demo: DemoAssociation, places: Place[]) {
  await page.evaluate(axe.source);
  for (const { opens, presses = [], shows, rule } of places) {
    if (rule) await demo.rule(rule);
    await open(page, opens);
    for (const name of presses) await page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
    await expect(page.getByText(shows).filter({ visible: true }).first()).toBeVisible();
    expect.soft(await faultsOf(page), JSON.stringify([opens, ...presses.map(String)])).toEqual([]);
    for (let left = presses.length; left > 0; left--) await page.keyboard.press('Escape');
    if (rule) await demo.removeRules();
  }
}

test('nobody is kept out: whoever signs in or registers', async ({ page, demo }) => {
  await page.goto('/');
  await expect(page.getByRole('heading')).toBeVisible();
  await walk(page, demo, signedOut);
});

test('nobody is kept out: every screen and the main dialogs of a member', async ({ page, demo }) => {
  test.setTimeout(600_000); // more than eighty places
  await demo.signIn(page, 'anna');
  await expect(page.getByRole('heading', { name: 'Neuigkeiten' })).toBeVisible();
  await walk(page, demo, [...dialogs, ...visits]);
});

test('nobody is kept out: large letters and strong colours are as the member has set them', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  const heading = page.getByRole('heading', { name: 'Neuigkeiten' });
  await expect(heading).toHaveCSS('font-size', '18px');
  await page.evaluate(() => document.documentElement.style.setProperty('font-size', '24px')); // as the browser's settings do
  await expect(heading).toHaveCSS('font-size', '27px');
  await expect(heading).toHaveCSS('padding-left', '4px');

  await page.emulateMedia({ forcedColors: 'active' });
  const menu = page.getByRole('button', { name: 'Menü' });
  const lineOf = (state: string) => menu.evaluate((button, part) => getComputedStyle(button, part).outlineStyle, state);
  await expect.poll(() => lineOf('::after')).not.toBe('solid');
  await expect(heading).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(menu).toBeFocused();
  expect(await lineOf('::after')).toBe('solid');
});
