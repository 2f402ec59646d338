import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import type { TextContent } from 'pdfjs-dist/types/src/display/api';

/** Old phones can't draw larger pages. */
const mostPixels = 8_000_000;

/** The package's own `getTextContent` doesn't work in Safari. */
async function wordsOf(page: PDFPageProxy) {
  const reader = (page.streamTextContent() as ReadableStream<TextContent>).getReader();
  const words: string[] = [];
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    words.push(...part.value.items.map((item) => ('str' in item ? item.str : '')));
  }
  return words.join(' ');
}

/** Draws a page as sharp as the screen, and returns its words for screen readers. */
export async function drawPdfPage(pdf: PDFDocumentProxy, number: number, shownWidth: number) {
  const page = await pdf.getPage(number);
  const { width, height } = page.getViewport({ scale: 1 });
  const scale = Math.min((shownWidth * devicePixelRatio) / width, Math.sqrt(mostPixels / (width * height)));
  const viewport = page.getViewport({ scale });
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: Math.floor(viewport.width), height: Math.floor(viewport.height) });
  canvas.style.cssText = 'display: block; width: 100%';
  await page.render({ canvas, viewport }).promise;
  canvas.textContent = await wordsOf(page);
  return canvas;
}
