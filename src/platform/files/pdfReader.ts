import { getDocument, PDFWorker, ResponseException } from 'pdfjs-dist/legacy/build/pdf.mjs';

// The reader may fail before anybody waits for it. Without this, the failure would count as unhandled.
addEventListener('unhandledrejection', (event) => {
  if (event.reason instanceof ResponseException) event.preventDefault();
});

/** Each document is read in a thread of its own, so that the page can be scrolled meanwhile, and a script that didn't come is asked for by the next one. */
export function readPdf(address: string) {
  const thread = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.min.mjs', import.meta.url));
  const reading = getDocument({ url: address, worker: PDFWorker.create({ port: thread }) });
  const failed = new Promise<never>((_resolve, reject) => (thread.onerror = () => reject(new Error('The PDF reader has failed'))));
  return { promise: Promise.race([reading.promise, failed]), destroy: () => reading.destroy().finally(() => thread.terminate()) };
}
