/*
 * Follows a member through signing in and out, expired sessions, server outages and the return to
 * an app left open. The tests steer the demo server with rules for its answers and with direct
 * changes to its records, then check what the page makes of them. Rules that concern the launch
 * are set before the sign-in. Changes made while the app is open reach the page through a repeated
 * visibility event, which stands for coming back to it.
 */
import type { Locator, Page } from '@playwright/test';
import type { Contact } from '../../demo/data/contacts';
import type { Kreis } from '../../demo/data/kreise';
import type { MentoringRequest } from '../../demo/data/mentoring';
import { expect, test } from './demo';
import { feed, signIn, signOut } from './session';

test('the next member finds nothing of the last, who left less than a second ago', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  // Slows the login a little, so that what the last member left running has time to get in the way
  // of the next one.
  await demo.rule({ path: '/api/login', delay: 100 });
  await signOut(page);
  await signIn(page, 'bert');
  // Waits past the second after the sign-out, so that anything delayed by up to that long has
  // happened before the menu is read.
  await page.waitForTimeout(1500);
  await page.getByRole('button', { name: 'Menü' }).click();
  // Shows first that the menu is there and belongs to the new member. Without this the absence of
  // the old address would prove nothing.
  await expect(page.getByText('bert@example.org')).toBeVisible();
  await expect(page.getByText('anna@example.org')).toHaveCount(0);
});

test('who signs out in one tab, and in as somebody else, does so in all of them', async ({ page, context, demo }) => {
  await demo.signIn(page, 'anna');
  const other = await context.newPage();
  await other.goto(demo.address);
  // The second tab has to be signed in and loaded before the first one signs out, otherwise it
  // would merely start without a session.
  await expect(feed(other)).toBeVisible();
  await page.bringToFront();
  await signOut(page);
  await other.bringToFront();
  await expect(other.getByRole('textbox', { name: 'Passwort' })).toBeVisible();
  await signIn(other, 'bert');
  // Bert signed in only in the second tab; the first has to take him over without a login of its
  // own.
  for (const tab of [other, page]) {
    await tab.bringToFront();
    await tab.getByRole('button', { name: 'Menü' }).click();
    await expect(tab.getByText('bert@example.org')).toBeVisible();
  }
});

test('the way back to a page that was left before a sign-out shows nothing of it', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await expect(feed(page)).toBeVisible();
  // As a browser keeps a page that a member leaves for another, and shows it again.
  await page.evaluate(() => {
    dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
    // Empties the storage between leaving and returning, as a sign-out elsewhere would. The page
    // still has its old content in memory and has to notice on its return that the session is
    // gone.
    localStorage.clear();
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  });
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  await expect(feed(page)).toHaveCount(0);
});

test('a language that the association has refused is not spoken after signing out either', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  // Without a limit on its uses the rule refuses each attempt to save the profile, so the choice
  // of English can't get through later either.
  await demo.rule({ method: 'POST', path: '/api/v4/profile', status: 400, body: { Boolean: false, Status: 'Gerade nicht.' } });
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Profil', exact: true, disabled: false }).last().click();
  await page.getByRole('button', { name: /^Sprache/ }).click();
  await page.getByText('English (English)').click();
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await signOut(page);
  // The German label is the proof: had the refused language been kept, the field would bear
  // another name.
  await expect(page.getByRole('textbox', { name: 'Passwort' })).toBeVisible();
});

test('an expired session leads out, with the reason', async ({ page, demo }) => {
  // Set before the sign-in, so the very first request for the own profile already finds the
  // session expired.
  await demo.rule({ path: '/api/v2/profile/me', status: 401 });
  await demo.signIn(page, 'anna');
  await expect(page.getByText('Error 401. Bitte loggen Sie sich erneut ein.')).toBeVisible();
  await expect(feed(page)).toHaveCount(0);
});

test('a server that is down is waited for, and leads back to what was open', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Dokumente' }).click();
  await page.getByRole('button', { name: 'Satzung & Ordnungen', exact: true }).click();
  // The path shown inside the folder, not the button that leads to it, so it tells that the folder
  // itself is open.
  const folder = page.getByText('../Satzung & Ordnungen');
  await expect(folder).toBeVisible();
  await demo.rule({ path: '/api/*', status: 502 });
  // This path lies outside /api/, so it needs a rule of its own for the server to seem down as a
  // whole.
  await demo.rule({ path: '/admin/login', status: 502 });
  await expect(page.getByRole('heading', { name: 'Server maintenance' })).toBeVisible();
  await demo.removeRules();
  // Nothing is clicked or reloaded after the rules are gone: the app has to notice by itself that
  // the server is back, and show the same folder.
  await expect(folder).toBeVisible();
});

test('who starts the app while the server is down is known as soon as it is back', async ({ page, demo }) => {
  await demo.rule({ path: '/api/*', status: 502 });
  await demo.rule({ path: '/admin/login', status: 502 });
  // The session exists, but the app can't ask who it belongs to until the rules are removed.
  await demo.signIn(page, 'anna');
  await expect(page.getByRole('heading', { name: 'Server maintenance' })).toBeVisible();
  await demo.removeRules();
  await expect(feed(page)).toBeVisible();
  await page.getByRole('button', { name: 'Menü' }).click();
  await expect(page.getByText('anna@example.org')).toBeVisible();
});

test('the browser leads back through the app, and a reload begins at the feed', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).press('Enter');
  // The menu was opened by key, so the focus has to move into it for the keyboard to go on from
  // there.
  await expect(page.getByRole('button', { name: 'Schließen' }).first()).toBeFocused();
  await page.getByRole('button', { name: 'Über' }).click();
  await expect(feed(page)).toBeHidden();
  await page.goBack();
  await expect(feed(page)).toBeVisible();
  await page.getByRole('button', { name: 'Weitere Aktionen' }).first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // With a dialog open, the way back closes only the dialog; the feed below stays.
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(feed(page)).toBeVisible();
  await page.reload();
  await expect(feed(page)).toBeVisible();
});

test('who has not accepted the terms of use accepts them once or leaves, whatever fails at first', async ({ page, demo }) => {
  // Null stands for terms not yet accepted, so the app asks for consent after the sign-in.
  await demo.data('members').change('anna', { acknowledgeAgb: null });
  await demo.rule({ path: '/api/config', status: 500, times: 1 });
  // Fails the first attempt to accept and is used up by it, so that pressing the button again gets
  // through.
  await demo.rule({ path: '/api/v2/profile/basic', status: 502, times: 1 });
  await demo.signIn(page, 'anna');
  // First the way out: the member leaves without accepting, and has to be asked again at the next
  // sign-in.
  await page.getByRole('button', { name: 'Ausloggen' }).last().click();
  await signIn(page, 'anna');
  await page.getByRole('button', { name: 'Zustimmen' }).click();
  await expect(page.getByText('Server maintenance').last()).toBeVisible();
  await page.getByRole('button', { name: 'Zustimmen' }).click();
  await expect(page.getByText('Nutzungsbedingungen')).toHaveCount(0);
  // After a reload the app knows only what was stored, so this tells whether the consent has
  // reached the server.
  await page.reload();
  await expect(feed(page)).toBeVisible();
  await expect(page.getByText('Nutzungsbedingungen')).toHaveCount(0);
});

test('the menu counts the own circles also after a launch that could not load them', async ({ page, demo }) => {
  // The rule stays for the whole test. The number in the menu therefore can't come from a later
  // success of this request.
  await demo.rule({ path: '/api/v3/kreise/anna', status: 500 });
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await expect(page.getByRole('button', { name: 'Gruppenchats (5)' })).toBeVisible();
});

/** Coming back to the app is noticed once the first posts stand. */
const comeBackUntil = (page: Page, isTold: Locator) =>
  expect(async () => {
    // The event is sent anew on each attempt, because one that comes too early has no effect.
    // After half a second without the expected sight the next attempt begins, until one succeeds
    // or the test runs out of time.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(isTold).toBeVisible({ timeout: 500 });
  }).toPass();

test('a guest who was confirmed meanwhile comes back to the app as a member', async ({ page, demo }) => {
  await demo.signIn(page, 'gabi');
  await page.getByRole('button', { name: 'Menü' }).click();
  await demo.data('members').change('gabi', { isGuest: false });
  // Replaces the list of members, so the circle is one that Gabi gets only after she has opened
  // the app. The menu can count it only after asking again.
  await demo.data<Kreis>('kreise').change('vorstand', { members: ['gabi'] });
  const circles = page.getByRole('button', { name: 'Gruppenchats (1)' });
  await comeBackUntil(page, circles);
  await circles.click();
  await expect(page.getByRole('button', { name: /^Vorstand/ })).toBeVisible();
});

test('whoever comes back to the app finds the contacts and circles that he has by now', async ({ page, demo }) => {
  const circles = demo.data<Kreis>('kreise');
  // Takes Luna out of the circle before she signs in, so that her joining it below is a real
  // change.
  await circles.change('wettbewerbe', { members: ['maximiliane'] });
  await demo.signIn(page, 'luna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Kontakte (1)' }).click();
  await expect(page.getByRole('button', { name: /^Bert/ })).toBeVisible();
  await demo.data<Contact>('contacts').add({ members: ['luna', 'cem'] });
  await circles.change('wettbewerbe', { members: ['maximiliane', 'luna'] });
  await comeBackUntil(page, page.getByRole('button', { name: /^Cem/ }));
  await page.getByRole('button', { name: 'Menü' }).click();
  // Counts on the server instead of naming a number, so the expectation keeps up with the demo
  // data.
  const own = (await circles.all()).filter(({ members }) => members.includes('luna'));
  await expect(page.getByRole('button', { name: `Gruppenchats (${own.length})` })).toBeVisible();
});

test('whoever administers a circle by now can write where only its administrators do', async ({ page, demo }) => {
  await demo.signIn(page, 'cem');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: /^Gruppenchats/ }).click();
  await page.getByRole('button', { name: /^Mitteilungen der Geschäftsstelle/ }).click();
  // Makes sure that Cem can't write at first; otherwise the text field below would prove nothing.
  await expect(page.getByText('Nur-lese-Gruppenchat')).toBeVisible();
  await demo.data<Kreis>('kreise').change('mitteilungen', { admins: ['cem'] });
  await comeBackUntil(page, page.getByRole('textbox', { name: 'Nachricht an diesen Gruppenchat' }));
});

test('whoever loses his office while he edits a circle is offered no more changes, and not held up on his way back', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: /^Gruppenchats/ }).click();
  await page.getByRole('button', { name: /^Schwammstadt/ }).click();
  await page.getByRole('button', { name: 'Mitglieder', exact: true }).last().click();
  await page.getByRole('button', { name: 'Bearbeiten', exact: true }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Neu');
  // Bert takes over as the only administrator while Anna has an unsaved text in the form.
  await demo.data<Kreis>('kreise').change('schwammstadt', { admins: ['bert'] });
  // The stored description instead of the typed one shows that the form has given way to the plain
  // view.
  await comeBackUntil(page, page.getByText('Regenwasser halten, wo es fällt'));
  await expect(page.getByRole('button', { name: /^(Entfernen|Hinzufügen): / })).toHaveCount(0);
  // One press has to suffice. A question about the unsaved text would keep the page with the
  // switch from appearing.
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(page.getByRole('switch', { name: 'Abonnieren' })).toBeVisible();
});

test('a mentor who comes back to the app finds who has asked him meanwhile', async ({ page, demo }) => {
  const requests = demo.data<MentoringRequest>('mentoringRequests');
  // Luna's request is part of the demo data, so it is removed before Bert signs in and can arrive
  // anew below.
  await requests.remove('luna-bert');
  await demo.signIn(page, 'bert');
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: /^Mentoring/ }).click();
  await page.getByRole('tab', { name: 'Mentorate' }).click();
  await expect(page.getByRole('button', { name: /^Cem/ })).toBeVisible();
  await requests.add({ sender: 'luna', receiver: 'bert' });
  await comeBackUntil(page, page.getByRole('button', { name: /^Luna/ }));
  // The count follows the label without a space: two requests, from Cem and Luna.
  await expect(page.getByRole('tab', { name: 'Mentorate' })).toHaveText('Mentorate2');
});
