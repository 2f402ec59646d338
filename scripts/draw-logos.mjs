// Draws the logos and app icons that are missing: node scripts/draw-logos.mjs
// What is there stays, since it may be an association's own. To have a picture drawn anew, delete it.
import fs from 'node:fs';
import { createRequire } from 'node:module';
import { mdiBell } from '@mdi/js';
import { chromium } from 'playwright-core';
import UPNG from 'upng-js';
import { installBrowser } from './installBrowser.mjs';
import { drawMark, markedCodes } from './logoMarks.mjs';

const require = createRequire(import.meta.url);
const { EditionLogoMap } = require('../builds/logos.js');
const { editions } = require('../builds/environment.js');

const assets = new URL('../src/assets/', import.meta.url);
const typeface = fs.readFileSync(require.resolve('@expo-google-fonts/onest/800ExtraBold/Onest_800ExtraBold.ttf'), 'base64');
const style = `
  @font-face { font-family: Onest; src: url(data:font/ttf;base64,${typeface}) }
  body { margin: 0; font: 800 104px/200px Onest; letter-spacing: -0.02em }
  svg { display: block; letter-spacing: 0 }
  #picture { display: inline-flex; gap: 36px; align-items: center; justify-content: center }`;

const browser = await chromium.launch({ executablePath: installBrowser(), args: ['--no-sandbox'] });
const page = await browser.newPage({ viewport: { width: 1200, height: 1100 } });
await page.setContent(`<style>${style}</style><div id="picture">Onest</div>`);
await page.evaluate(() => document.fonts.ready);

const mark = (svg, size) => `<svg viewBox="0 0 96 96" width="${size}" height="${size}">${svg}</svg>`;

/** Flat colours and their soft edges need few shades; that keeps each picture at some kilobytes. */
async function draw(file, picture, shades = 24) {
  const target = new URL(file, assets);
  if (fs.existsSync(target)) return;
  await page.locator('#picture').evaluate((element, html) => { element.innerHTML = html; }, picture);
  const image = UPNG.decode(await page.locator('#picture').screenshot({ omitBackground: true }));
  fs.mkdirSync(new URL('.', target), { recursive: true });
  fs.writeFileSync(target, Buffer.from(UPNG.encode(UPNG.toRGBA8(image), image.width, image.height, shades)));
}

const withLetters = new Set([
  'quistermol', 'mervo', 'telvarime', 'flemi', 'plemora', 'zorvel', 'fartolenu', 'quendalivar', 'lusvariem', 'snirgofalde',
]);
for (const code of new Set([...markedCodes, ...editions()])) {
  const { svg, ink } = drawMark(code);
  const name = code[0].toUpperCase() + code.slice(1);
  if (!EditionLogoMap[code]) await draw(`logo/logo_${code}.png`, mark(svg, 320));
  if (withLetters.has(code)) await draw(`logo/logoText_${code}.png`, `${mark(svg, 200)}<span style="color:${ink};padding-right:12px">${name}</span>`);
}
for (const code of editions()) {
  const { svg, ink } = drawMark(code, true);
  const icon = (size) => `<div style="background:${ink};padding:${(1024 - size) / 2}px">${mark(svg, size)}</div>`;
  await draw(`icons/icon_${code}.png`, icon(640));
  await draw(`icons/adaptive_${code}.png`, icon(480)); // Android cuts it into a circle, a drop or a square of its own
}
await draw('notification.png', `<svg viewBox="0 0 24 24" width="96" height="96"><path d="${mdiBell}" fill="#fff"/></svg>`);
await browser.close();
