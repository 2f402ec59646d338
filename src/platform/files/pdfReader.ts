import { getDocument, GlobalWorkerOptions, ResponseException } from 'pdfjs-dist/legacy/build/pdf.mjs';

let failure: Promise<never> | undefined;

/** The reader works in a thread of its own, so that the page can be scrolled meanwhile. If its script doesn't come, the next document asks for it again. */
function startReader() {
  const worker = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.min.mjs', import.meta.url));
  GlobalWorkerOptions.workerPort = worker;
  const failed = new Promise<never>((_resolve, reject) => {
    worker.addEventListener('error', () => {
      failure = undefined;
      reject(new Error('The PDF reader has failed'));
    }, { once: true });
  });
  failed.catch(() => {});
  return failed;
}

// The reader may fail before anybody waits for it. Without this, the failure would count as unhandled.
addEventListener('unhandledrejection', (event) => {
  if (event.reason instanceof ResponseException) event.preventDefault();
});

export function readPdf(address: string) {
  failure ??= startReader();
  const reading = getDocument({ url: address });
  return { promise: Promise.race([reading.promise, failure]), destroy: () => reading.destroy() };
}
