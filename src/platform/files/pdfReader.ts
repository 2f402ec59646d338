import { getDocument, GlobalWorkerOptions, ResponseException } from 'pdfjs-dist/legacy/build/pdf.mjs';

// The reader works in a thread of its own, so that the page can be scrolled meanwhile.
GlobalWorkerOptions.workerPort = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.min.mjs', import.meta.url));

// The reader may fail before anybody waits for it. Without this, the failure would count as unhandled.
addEventListener('unhandledrejection', (event) => {
  if (event.reason instanceof ResponseException) event.preventDefault();
});

export const readPdf = (address: string) => getDocument({ url: address });
