import { htmlLayout } from '../../src/platform/html/htmlLayout';
import { expect, test } from './demo';

test('a phone draws HTML as wide as its screen, and as high as it is then', async ({ page }) => {
  const heights: string[] = [];
  await page.exposeFunction('tell', (height: string) => heights.push(height));
  await page.setContent(`<!doctype html><meta name="viewport" content="width=device-width">
    <style>html { overflow: auto } body { position: absolute; width: 100%; margin: 0; transform-origin: 0 0 }</style>
    <body><div style="width: 780px; height: 500px">`);
  await page.evaluate(`window.ReactNativeWebView = { postMessage: window.tell }; ${htmlLayout(true)}`);
  await expect.poll(() => heights.at(-1)).toBe('250');
  await page.evaluate("document.querySelector('div').style.height = '700px'");
  await expect.poll(() => heights.at(-1)).toBe('350');
});
