import { getDocument, GlobalWorkerOptions } from 'pdfjs-dist/legacy/build/pdf.mjs';

// Beside the page's own thread, so that the pages can be scrolled while the next ones are read.
GlobalWorkerOptions.workerPort = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.min.mjs', import.meta.url));

export const readPdf = (address: string) => getDocument({ url: address });
