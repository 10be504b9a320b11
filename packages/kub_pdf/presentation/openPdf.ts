// Before the library, which needs it as it loads. A phone's web view has nothing else that would bring it.
import 'kub_platform/olderBrowsers';
import type { PDFDocumentLoadingTask } from 'pdfjs-dist';
import * as pdfjs from 'pdfjs-dist/legacy/build/pdf.mjs';
// So the library need not look for it at an address, which a bundle does not have.
import 'pdfjs-dist/legacy/build/pdf.worker.mjs';
import { fromBase64 } from 'sarvo_shared_core';

/** Reads a document. `close` stops it at any time. */
export function openPdf(data: string | Uint8Array) {
  // The library keeps the bytes that it is given.
  const bytes = typeof data === 'string' ? fromBase64(data) : data.slice();
  const loading: PDFDocumentLoadingTask = pdfjs.getDocument({
    data: bytes,
    verbosity: pdfjs.VerbosityLevel.ERRORS,
  });
  return { document: loading.promise, close: () => void loading.destroy() };
}
