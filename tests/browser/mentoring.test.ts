import type { Page } from '@playwright/test';
import type { Member } from '../../demo/data/members';
import type { MentoringRequest } from '../../demo/data/mentoring';
import type { Post } from '../../demo/data/posts';
import type { DemoAssociation } from '../DemoAssociation';
import { expect, test } from './demo';
import { loseAnswer } from './holdBack';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const row = (page: Page, name: string) => page.locator('[data-row]:visible').filter({ hasText: name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const requests = (demo: DemoAssociation) => demo.data<MentoringRequest>('mentoringRequests');

async function openTab(page: Page, name: string) {
  await press(page, 'Menü');
  await page.getByRole('button', { name: /^Mentoring/ }).click();
  await tab(page, name).click();
}

test('a mentor accepts one request when the association agrees, and declines another with his reasons', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await openTab(page, 'Mentorate');
  await row(page, 'Luna').getByRole('button').click();
  const path = '/api/mentoring/request/luna-bert/accepted';
  await demo.rule({ path, status: 409, body: { Boolean: false, Status: 'Das geht gerade nicht.' }, times: 1 });
  await press(page, 'Anfrage annehmen');
  await expect(page.getByText('Das geht gerade nicht.')).toBeVisible();
  await press(page, 'OK');
  await demo.rule({ path, delay: 700, times: 1 });
  await press(page, 'Anfrage annehmen');
  await expect(row(page, 'Luna').getByRole('button', { name: 'Mentorat beenden' })).toBeVisible();
  await expect(row(page, 'Luna')).toHaveCount(1);
  await expect(tab(page, 'Mentorate')).toHaveText('Mentorate1');

  await row(page, 'Cem').getByRole('button').click();
  await press(page, 'Anfrage ablehnen');
  await page.getByRole('textbox', { name: 'Begründen Sie Ihre Ablehnung' }).fill('Im Sommer gern!');
  await demo.rule({ path: '/api/mentoring/request/cem-bert/declined', status: 500, times: 1 });
  await press(page, 'Anfrage ablehnen');
  await press(page, 'OK');
  await expect(page.getByRole('textbox', { name: 'Begründen Sie Ihre Ablehnung' })).toHaveValue('Im Sommer gern!');
  expect(await demo.realtime.read('messages/rt-cem/rt-bert')).toBeNull();
  await press(page, 'Anfrage ablehnen');
  await expect(row(page, 'Cem')).toHaveCount(0);
  await expect.poll(async () => Object.values((await demo.realtime.read<object | null>('messages/rt-cem/rt-bert')) ?? {})).toMatchObject([{ msg: 'Im Sommer gern!', type: 'receive' }]);
  expect(await requests(demo).get('cem-bert')).toMatchObject({ status: 'declined', finisherId: 'bert' });
});

test('a mentee withdraws one request before writing the next, to a mentor whom the search has found', async ({ page, demo }) => {
  await demo.signIn(page, 'luna');
  await openTab(page, 'Suche & Anfrage');
  const choose = async (field: string, value: string) => {
    await press(page, field);
    await page.getByRole('checkbox', { name: value }).click();
    await press(page, 'Schließen');
  };
  await choose('Mentoring-Regionen', 'Württemberg');
  await choose('Themenfelder', 'Promotion');
  await press(page, 'Suche');
  await row(page, 'Maximiliane').getByRole('button', { name: /Schönbrunn/ }).first().click();
  await press(page, 'Als Mentor anfragen');
  await expect(page.getByText('Max. 1 parallele Mentoring Anfrage gestattet')).toBeVisible();
  await press(page, 'OK');

  await tab(page, 'Mentorate').click();
  await row(page, 'Bert').getByRole('button').click();
  await press(page, 'Erinnerung senden');
  await press(page, 'OK');
  expect((await demo.mails()).map(({ to }) => to)).toEqual(['bert@example.org', 'luna@example.org']);
  await press(page, 'Anfrage zurückziehen');
  await press(page, 'Ja');
  await press(page, 'OK');
  await expect(page.getByText('Hier sind (noch) keine Inhalte')).toBeVisible();

  await tab(page, 'Suche & Anfrage').click();
  await row(page, 'Maximiliane').getByRole('button', { name: /Schönbrunn/ }).first().click();
  await press(page, 'Als Mentor anfragen');
  await page.getByRole('textbox', { name: 'Anfrage' }).fill('Wie beginnt man?');
  await page.getByRole('button', { name: 'Als Mentor anfragen' }).last().click();
  await press(page, 'OK');
  // Back where she came from.
  await expect(page.getByText('- Bodensee-Alpenrhein')).toBeVisible();
  const sent = (await requests(demo).all()).filter(({ sender, receiver }) => sender === 'luna' && receiver === 'maximiliane');
  expect(sent).toMatchObject([{ text: 'Wie beginnt man?', mentoringRegions: ['Württemberg'] }]);
});

test('a request on its way can neither be changed nor sent twice, also by who has left it and comes back', async ({ page, demo }) => {
  await requests(demo).remove('luna-bert');
  await demo.signIn(page, 'luna');
  await page.goto(`${demo.address}/profile-details/maximiliane`);
  await press(page, 'Als Mentor anfragen');
  const field = page.getByRole('textbox', { name: 'Anfrage' });
  const send = page.getByRole('button', { name: 'Als Mentor anfragen' }).last();
  await field.fill('Wie beginnt man?');
  await demo.rule({ path: '/api/mentoring/request', method: 'POST', silent: true });
  await send.click();
  await expect(field).not.toBeEditable();
  await press(page, 'Abbrechen');
  await expect(field).toHaveCount(0);
  await press(page, 'Als Mentor anfragen');
  await expect(field).toHaveValue('Wie beginnt man?');
  await expect(field).not.toBeEditable();
  await expect(send).toBeDisabled();
});

test('a request whose answer got lost counts as sent with the next try', async ({ page, demo }) => {
  await requests(demo).remove('luna-bert');
  await demo.signIn(page, 'luna');
  await page.goto(`${demo.address}/profile-details/maximiliane`);
  await press(page, 'Als Mentor anfragen');
  await page.getByRole('textbox', { name: 'Anfrage' }).fill('Wie beginnt man?');
  const send = page.getByRole('button', { name: 'Als Mentor anfragen' }).last();
  await loseAnswer(page, '/api/mentoring/request');
  await send.click();
  await press(page, 'OK');
  await send.click();
  await expect(page.getByText('Anfrage erfolgreich gesendet')).toBeVisible();
});

test('a mentee reads why he was declined, also when the mentor had to try twice because the answer got lost', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await openTab(page, 'Mentorate');
  await row(page, 'Cem').getByRole('button').click();
  await press(page, 'Anfrage ablehnen');
  await page.getByRole('textbox', { name: 'Begründen Sie Ihre Ablehnung' }).fill('Im Sommer gern!');
  await loseAnswer(page, '/api/mentoring/request/cem-bert/declined');
  await press(page, 'Anfrage ablehnen');
  await press(page, 'OK');
  await press(page, 'Anfrage ablehnen');
  await expect(row(page, 'Luna')).toBeVisible();
  await expect(row(page, 'Cem')).toHaveCount(0);
  await expect.poll(async () => Object.values((await demo.realtime.read<object | null>('messages/rt-cem/rt-bert')) ?? {})).toMatchObject([{ msg: 'Im Sommer gern!' }]);
});

test('a mentor reads once of each mentorship that a mentee has ended', async ({ page, demo }) => {
  for (const id of ['bo-maximiliane', 'wanda-maximiliane']) await requests(demo).change(id, { status: 'finished', finisherId: id.split('-')[0], isInformed: false });
  await demo.rule({ path: '/api/mentoring/request/*/seen', delay: 400 });
  await demo.signIn(page, 'maximiliane');
  await openTab(page, 'Mentorate');
  await expect(page.getByText('Der Mentee Bo Li hat das Mentorat beendet.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Der Mentee Wanda Vogt hat das Mentorat beendet.')).toBeVisible();
  await press(page, 'OK');
  await expect.poll(async () => (await requests(demo).all()).filter(({ isInformed }) => isInformed).length).toBe(2);
  await tab(page, 'Suche & Anfrage').click();
  await tab(page, 'Mentorate').click();
  await expect(page.getByText('Hier sind (noch) keine Inhalte')).toBeVisible();
  await expect(page.getByText(/hat das Mentorat beendet/)).toHaveCount(0);
});

test('a mentee reads that her mentor has ended the mentorship, also when the app knew only of its beginning', async ({ page, demo }) => {
  await requests(demo).change('luna-bert', { status: 'accepted', finisherId: 'bert' });
  await requests(demo).add({ _id: 'luna-maximiliane', sender: 'luna', receiver: 'maximiliane', status: 'declined', finisherId: 'maximiliane' });
  const seen = '/api/mentoring/request/luna-bert/seen';
  await demo.rule({ path: seen, status: 500, times: 1 });
  await demo.signIn(page, 'luna');
  const answers = async (path: string) => (await demo.requests(path)).filter(({ status }) => status).length;
  await expect.poll(() => answers('/api/mentoring/request')).toBe(1);
  // Read on another device.
  await requests(demo).change('luna-maximiliane', { isInformed: true });
  await openTab(page, 'Mentorate');
  await expect.poll(() => answers(seen)).toBe(1);
  await tab(page, 'Info').click();
  await requests(demo).change('luna-bert', { status: 'finished' });
  await tab(page, 'Mentorate').click();
  await expect(page.getByText('Der Mentor Bert Özdemir-Lindqvist hat das Mentorat beendet.')).toBeVisible();
  await press(page, 'OK');
  await expect.poll(() => requests(demo).get('luna-bert')).toMatchObject({ isInformed: true });
});

test('choices stay while a PDF is stored and the own record is loaded, and go with the whole profile', async ({ page, demo }) => {
  await demo.signIn(page, 'bert');
  await expect(page.getByRole('heading', { name: 'Neuigkeiten' })).toBeVisible();
  await demo.data<Member>('members').change('bert', { mentoringActive: false }); // on another device
  await openTab(page, 'Profil');
  await press(page, 'Themenfelder');
  await page.getByRole('checkbox', { name: 'Promotion' }).click();
  await press(page, 'Schließen');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Mentoren-Profil (PDF)');
  await (await chooser).setFiles('demo/files/documents/mentorin/Profil.pdf');
  await expect(page.getByRole('button', { name: 'Mein Profil (PDF)', exact: true })).toBeVisible();
  const member = () => demo.data<Member>('members').get('bert');
  expect(await member()).toMatchObject({ mentorPdf: expect.stringContaining('Profil.pdf'), topics: ['Berufseinstieg', 'Verwaltung und Politik'] });

  const save = page.getByRole('button', { name: 'Speichern' });
  await demo.rule({ path: '/api/mentoring/profile', status: 400, body: { Boolean: false, Status: 'Heute nicht.' }, times: 1 });
  await save.click();
  await expect(page.getByText('Heute nicht.')).toBeVisible();
  await press(page, 'OK');
  await save.click();
  await expect(page.getByText('Profil aktualisiert!')).toBeVisible();
  await press(page, 'OK');
  const topics = ['Berufseinstieg', 'Verwaltung und Politik', 'Promotion'];
  expect(await member()).toMatchObject({ mentorPdf: expect.stringContaining('Profil.pdf'), topics, mentoringActive: false });

  await press(page, 'Ment.-Profil löschen & Gruppe verlassen');
  await press(page, 'Ja');
  await expect(tab(page, 'Info')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Suche & Anfrage').click();
  await expect(page.getByText('Tab deaktiviert. Bitte Mentoring-Profil ausfüllen.').last()).toBeVisible();
});

test('the programme has its own page and news, beside those of an open circle', async ({ page, demo }) => {
  await demo.rule({ path: '/api/mentoring/page-info', status: 403, body: { Boolean: false, Status: 'Die Seite wird gerade geschrieben.' }, times: 1 });
  await demo.signIn(page, 'bert');
  await openTab(page, 'Info');
  await expect(page.getByText('Die Seite wird gerade geschrieben.')).toBeVisible();
  await press(page, 'Aktualisieren');
  await expect(page.frameLocator('iframe').getByRole('link', { name: 'Archiv' })).toBeVisible();

  await tab(page, 'News').click();
  const meeting = row(page, 'Mentoring-Treffen 12');
  await row(page, 'Willkommen im Mentoring').hover({ trial: true }); // the page takes gestures by then
  await demo.data<Post>('posts').add({ content: 'Gerade eben geschrieben.', sender: 'luna', post_type: 'mentoring' });
  await page.mouse.move(195, 250);
  await page.mouse.down();
  await page.mouse.move(195, 550, { steps: 5 });
  await page.mouse.up();
  await expect(row(page, 'Gerade eben geschrieben.')).toBeVisible();
  await press(page, 'Menü');
  await page.getByRole('button', { name: /^Gruppenchats/ }).click();
  await row(page, 'Schwammstadt').getByRole('button').first().click();
  await expect(row(page, 'Regenwasserprojekte')).toBeVisible();
  await press(page, 'Zurück');
  await press(page, 'Menü');
  await page.getByRole('button', { name: /^Mentoring/ }).click();
  await meeting.getByRole('button', { name: /^Kommentare/ }).click();
  await expect(page.getByRole('heading', { name: 'Kommentare' })).toBeVisible();
  await press(page, 'Zurück');
  await expect(meeting).toBeVisible();
  await expect(row(page, 'Regenwasserprojekte')).toHaveCount(0);
});
