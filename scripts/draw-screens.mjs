// Draws the strip of screens in README.md: node scripts/draw-screens.mjs
import fs from 'node:fs';
import { chromium } from 'playwright-core';
import { tsImport } from 'tsx/esm/api';
import { exportApp } from './exportApp.mjs';
import { installBrowser } from './installBrowser.mjs';

const { startDemo } = await tsImport('../demo/startDemo.ts', import.meta.url);

await exportApp('web', 'web');
const demo = await startDemo({ port: 0, page: { folder: 'dist/web' } });
const browser = await chromium.launch({ executablePath: installBrowser(), args: ['--no-sandbox'] });
const page = await browser.newPage({ viewport: { width: 390, height: 800 }, deviceScaleFactor: 1.25, baseURL: demo.address });
const press = (name) => page.getByRole('button', { name }).last().click();

await page.goto('/');
await page.getByRole('textbox', { name: 'E-Mail-Adresse' }).fill('anna@example.org');
await page.getByRole('textbox', { name: 'Passwort' }).fill('Demo-1234');
await press('Login');

const screens = [
  async () => page.getByRole('heading', { name: 'Neuigkeiten' }).waitFor(),
  async () => {
    await press('Menü');
    await press('Veranstaltungen');
  },
  async () => page.goto('/dialogs/bert'),
  async () => {
    await page.goto('/');
    await press('Menü');
    await press('Karte');
    await press('Verstanden');
    await press('Vergrößern');
  },
];
const pictures = [];
for (const open of screens) {
  await open();
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1000); // until nothing slides any more
  pictures.push((await page.screenshot()).toString('base64'));
}

const strip = await page.evaluate(async (shots) => {
  const images = await Promise.all(shots.map(async (shot) => {
    const image = Object.assign(new Image(), { src: `data:image/png;base64,${shot}` });
    await image.decode();
    return image;
  }));
  const [{ width, height }] = images;
  const gap = 32;
  const canvas = Object.assign(document.createElement('canvas'), { width: images.length * (width + gap) - gap, height });
  const pen = canvas.getContext('2d');
  images.forEach((image, index) => {
    const outline = new Path2D();
    outline.roundRect(index * (width + gap) + 1, 1, width - 2, height - 2, 28);
    pen.save();
    pen.clip(outline);
    pen.drawImage(image, index * (width + gap), 0);
    pen.restore();
    pen.strokeStyle = '#c3ced2';
    pen.lineWidth = 2;
    pen.stroke(outline);
  });
  return canvas.toDataURL('image/webp', 0.8);
}, pictures);
fs.writeFileSync('demo/app.webp', Buffer.from(strip.split(',')[1], 'base64'));
await browser.close();
await demo.stop();
