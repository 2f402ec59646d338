import { getDocument, GlobalWorkerOptions, ResponseException } from 'pdfjs-dist/legacy/build/pdf.mjs';

// Beside the page's own thread, so that the pages can be scrolled while the next ones are read.
GlobalWorkerOptions.workerPort = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.min.mjs', import.meta.url));

// A refusal that is there before the worker asks for it counts as an error that nobody handles. Whoever reads the document is told all the same.
addEventListener('unhandledrejection', (event) => {
  if (event.reason instanceof ResponseException) event.preventDefault();
});

export const readPdf = (address: string) => getDocument({ url: address });
