import fs from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { expect as impatient, test } from '@playwright/test';
import { hasSafari } from '../../scripts/findBrowser';
import { DemoAssociation } from '../DemoAssociation';
import { patience, Safari } from './Safari';

const expect = impatient.configure({ timeout: patience });

test.skip(!hasSafari(), "Safari's engine isn't installed");

/** What Safari has learnt since 16.4, as far as it can be taken from a page. */
const younger = `
  for (const [owner, names] of [
    [Element.prototype, ['checkVisibility']], [Promise, ['withResolvers', 'try']], [Object, ['groupBy']], [Map, ['groupBy']], [AbortSignal, ['any']],
    [URL, ['canParse', 'parse']], [Set.prototype, ['union', 'difference', 'intersection']], [Uint8Array, ['fromBase64']], [Uint8Array.prototype, ['toBase64', 'toHex']],
  ]) for (const name of names) delete owner[name];
  const { supports } = CSS;
  CSS.supports = (...rule) => !rule.join().includes('content-visibility') && supports.apply(CSS, rule);`;

/** Before all else, where the page's own rules for scripts don't hold yet. */
function makeOlder(page: string, older: string) {
  fs.cpSync(page, older, { recursive: true });
  const start = `${older}/index.html`;
  fs.writeFileSync(start, fs.readFileSync(start, 'utf8').replace('<head>', `<head><script>{${younger}}</script>`));
  return older;
}

const tenLines = Array.from({ length: 10 }, (_none, line) => `Zeile ${line + 1}`).join('\n');

const walk = (title: string, page: () => string) => test(`${title}: a member reads, likes, comments, opens a document, and writes`, async () => {
  test.setTimeout(5 * patience);
  const demo = await DemoAssociation.start(page());
  const safari = new Safari();
  try {
    await safari.start();
    await safari.open(demo.address);
    await safari.type('E-Mail-Adresse', 'anna@example.org');
    await safari.type('Passwort', 'Demo-1234');
    await safari.press('Login');

    const post = `[data-row="${await safari.scrollTo('Wer fährt am Freitag')}"]`;
    const place = () => safari.evaluate<number>('return document.querySelector(arguments[0]).getBoundingClientRect().top', post);
    await safari.press('Like', post);
    await expect.poll(async () => (await demo.requests('/api/v2/post/like')).map(({ status }) => status)).toEqual([200]);
    const before = await place();
    await safari.press('Kommentare', post);
    await safari.see('Kommentar eingeben');
    const height = () => safari.evaluate<number>('return Math.max(...[...document.querySelectorAll("textarea")].map((field) => field.offsetHeight))');
    const empty = await height();
    await safari.type('Kommentar', tenLines);
    await expect.poll(height).toBeGreaterThan(1.5 * empty);
    await safari.press('Senden');
    await expect.poll(async () => (await demo.data('comments').all()).map(({ content }) => content)).toContain(tenLines);
    await expect.poll(height).toBe(empty);
    await safari.press('Zurück');
    await safari.press('Kommentare', post);
    await safari.see('Kommentar eingeben');
    await safari.back();
    await safari.press('Like', post);
    expect(await place()).toBeCloseTo(before, 0);

    await safari.press('Menü');
    await safari.press('Dokumente');
    await safari.press('Leitfaden Regenwasser');
    await expect.poll(() => safari.evaluate('return document.querySelector("canvas")?.textContent')).toContain('Regenwasser');
    await safari.press('Schließen');

    await safari.open(`${demo.address}/calendar/stammtisch`);
    await safari.see('iCal-/ICS-Download');
    await safari.press('Teilnehmer');
    await wait(10_500); // after ten seconds without a tap, Safari's back button leaves out what the page adds to its history
    await safari.back();
    await safari.see('iCal-/ICS-Download');
    await safari.back();
    await safari.see('Agenda');

    await safari.press('Menü');
    await safari.press('Private Nachrichten');
    await safari.press('Bert');
    await safari.type('Nachricht eingeben', 'Hallo aus Safari');
    await safari.press('Senden');
    const arrived = async () => JSON.stringify(await demo.realtime.read('messages/rt-bert/rt-anna'));
    await expect.poll(arrived).toContain('Hallo aus Safari');
    await safari.give('/files/feeds/bridge.webp');
    await safari.press('Anhänge');
    await safari.press('Foto/Video auswählen');
    await safari.see('Entfernen: ');
    await safari.press('Senden');
    await expect.poll(arrived).toContain('bridge.webp'); // Safari would make a large PNG of it
  } finally {
    await safari.end();
    await demo.stop();
  }
});

walk('Safari', () => 'dist/web');
walk('Safari 16', () => makeOlder('dist/web', 'dist/web-older'));
