import type { PickedFile } from './PickedFile';

async function draw({ uri }: PickedFile): Promise<PickedFile | undefined> {
  try {
    const [{ readPdf }, { drawPdfPage }] = await Promise.all([import('./pdfReader'), import('./drawPdfPage')]);
    const reading = readPdf(uri);
    try {
      const canvas = await drawPdfPage(await reading.promise, 1, 300);
      const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
      return content ? { uri: URL.createObjectURL(content), name: 'thumb.png', type: 'image/png', content } : undefined;
    } finally {
      void reading.destroy();
    }
  } catch {
    return undefined;
  }
}

/** Browsers draw the picture without a stage. */
export const usePdfCover = () => ({ draw, stage: null });
