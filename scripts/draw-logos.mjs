// Draws the logos of all editions, and an app icon for each edition that has a build environment: node scripts/draw-logos.mjs
// What is there stays, since it may be an association's own. To have a picture drawn anew, delete it.
import fs from 'node:fs';
import { createRequire } from 'node:module';
import { mdiBell } from '@mdi/js';
import { chromium } from 'playwright-core';
import UPNG from 'upng-js';
import { findBrowser } from './findBrowser.js';
import { drawMark } from './logoMarks.mjs';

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

const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] });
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

const drawn = new Set();
for (const [code, { logo, logoText }] of Object.entries(EditionLogoMap)) {
  if (drawn.has(logo)) continue;
  drawn.add(logo);
  const { svg, ink } = drawMark(code);
  await draw(`logo/${logo}`, mark(svg, 320));
  const name = code[0].toUpperCase() + code.slice(1);
  if (logoText !== logo) await draw(`logo/${logoText}`, `${mark(svg, 200)}<span style="color:${ink};padding-right:12px">${name}</span>`);
}
for (const code of editions()) {
  const { svg, ink } = drawMark(code, true);
  const icon = (size) => `<div style="background:${ink};padding:${(1024 - size) / 2}px">${mark(svg, size)}</div>`;
  await draw(`icons/icon_${code}.png`, icon(640));
  await draw(`icons/adaptive_${code}.png`, icon(480)); // Android cuts it into a circle, a drop or a square of its own
}
await draw('notification.png', `<svg viewBox="0 0 24 24" width="96" height="96"><path d="${mdiBell}" fill="#fff"/></svg>`);
await browser.close();
