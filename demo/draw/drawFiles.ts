// Draws everything in demo/files anew: npx tsx demo/draw/drawFiles.ts
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { findBrowser } from '../../scripts/findBrowser';
import { leafletPage, leaflets } from './documents';
import { film } from './film';
import { gong } from './gong';
import { portrait } from './portrait';
import { scenes } from './scenes';

const folder = path.join(__dirname, '../files');
/**
 * The font travels inside the markup as base64, because an SVG loaded as an image may not fetch
 * other files; without it the text would fall back to another font.
 */
const font = readFileSync(require.resolve('@fontsource-variable/onest/files/onest-latin-wght-normal.woff2')).toString('base64');
const face = `<style>@font-face { font-family: Onest; font-weight: 100 900; src: url(data:font/woff2;base64,${font}) }</style>`;

/**
 * A string is taken for a data URL, of which the part behind the comma is decoded; bytes are
 * written as they are. Missing folders are made on the way.
 */
function save(name: string, content: string | Buffer) {
  const file = path.join(folder, name);
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, typeof content === 'string' ? Buffer.from(content.split(',')[1] ?? '', 'base64') : content);
}

/** The drawing as a picture of this width. */
const paint = (page: Page, drawing: string, width: number, height: number, wanted: number) =>
  page.evaluate(
    async ({ svg, toWidth, toHeight }) => {
      // This function runs in the browser and sees nothing of this module, so all it needs comes
      // in as its argument.
      const image = new Image();
      image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
      // Without waiting for this, drawImage could run before the picture is ready and leave the
      // canvas empty.
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: toWidth, height: toHeight });
      canvas.getContext('2d')?.drawImage(image, 0, 0, toWidth, toHeight);
      return canvas.toDataURL('image/webp', 0.82);
    },
    {
      svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${face}${drawing}</svg>`,
      toWidth: wanted,
      toHeight: Math.round((wanted * height) / width),
    },
  );

async function main() {
  // Emptied first, so that files of drawings since removed do not linger. Other folders in
  // demo/files stay untouched.
  for (const drawn of ['avatars', 'documents', 'feeds', 'videos']) rmSync(path.join(folder, drawn), { recursive: true, force: true });
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] });
  const page = await browser.newPage();

  // Makes 38 portraits: Anna, Bert, w01 to w18 and m01 to m18. The numbers 1 to 18 occur in both
  // rows, told apart by the flag.
  const people = [
    ['anna', 49, true], ['bert', 42, false],
    ...Array.from({ length: 18 }, (_none, index) => [`w${String(index + 1).padStart(2, '0')}`, index + 1, true]),
    ...Array.from({ length: 18 }, (_none, index) => [`m${String(index + 1).padStart(2, '0')}`, index + 1, false]),
  ] as [string, number, boolean][];
  for (const [name, seed, isWoman] of people) {
    save(`avatars/${name}.webp`, await paint(page, portrait(seed, isWoman), 400, 400, 160));
    // Painted again from the vector drawing, not enlarged from the small picture, so 640 pixels
    // stay sharp.
    save(`avatars/full/${name}.webp`, await paint(page, portrait(seed, isWoman), 400, 400, 640));
  }

  for (const [name, { width, height, draw }] of Object.entries(scenes)) {
    save(`feeds/${name}.webp`, await paint(page, draw(width, height), width, height, width));
    save(`feeds/thumb/${name}.webp`, await paint(page, draw(width, height), width, height, 400));
  }

  for (const leaflet of leaflets) {
    await page.setContent(face + leafletPage(leaflet));
    // Printing earlier could catch the page before Onest is ready.
    await page.evaluate(() => document.fonts.ready);
    save(`documents/${leaflet.folder}/${leaflet.fileName}`, await page.pdf({ preferCSSPageSize: true, printBackground: true }));
    // A4 at 96 dots per inch, so the screenshot shows just the first page.
    await page.setViewportSize({ width: 794, height: 1123 });
    const shot = await page.screenshot();
    // Wrapped as a drawing so that paint can turn the PNG into WebP, here 500 by 707 pixels.
    const picture = `<image href="data:image/png;base64,${shot.toString('base64')}" width="794" height="1123"/>`;
    save(`documents/${leaflet.folder}/thumb.webp`, await paint(page, picture, 794, 1123, 500));
  }

  save('documents/tagung/Gong.wav', gong(2));
  save('documents/tagung/Ablauf.csv', Buffer.from('Uhrzeit;Programmpunkt\n10:00;Begrüßung\n10:30;Wohin mit dem Regen?\n'));

  // What tsx adds to functions that have a name.
  await page.evaluate('globalThis.__name = (made) => made');
  // Playwright sends film to the page as source text, so the helper above has to exist there
  // first. Both results come back as strings for save to decode.
  const { film: recorded, poster } = await page.evaluate(film, 12);
  save('videos/mulde.mp4', recorded);
  save('videos/mulde.webp', poster);
  // An open browser would keep the script from ending.
  await browser.close();
}

void main();
