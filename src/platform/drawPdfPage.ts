import type { PDFDocumentProxy } from 'pdfjs-dist';

/** Old phones give up on larger ones. */
const mostPixels = 8_000_000;

/** Draws a page as sharp as it is shown, and gives a screen reader its words. */
export async function drawPdfPage(pdf: PDFDocumentProxy, number: number, shownWidth: number) {
  const page = await pdf.getPage(number);
  const { width, height } = page.getViewport({ scale: 1 });
  const scale = Math.min((shownWidth * devicePixelRatio) / width, Math.sqrt(mostPixels / (width * height)));
  const viewport = page.getViewport({ scale });
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: Math.floor(viewport.width), height: Math.floor(viewport.height) });
  canvas.style.cssText = 'display: block; width: 100%';
  await page.render({ canvas, viewport }).promise;
  const { items } = await page.getTextContent();
  canvas.textContent = items.map((item) => ('str' in item ? item.str : '')).join(' ');
  return canvas;
}
