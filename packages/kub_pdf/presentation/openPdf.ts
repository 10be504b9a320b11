// Before the library, which needs it as it loads. A phone's web view has nothing else that would bring it.
import 'kub_platform/olderBrowsers';
import type { PDFDocumentProxy } from 'pdfjs-dist';
import * as pdfjs from 'pdfjs-dist/legacy/build/pdf.mjs';
import { fromBase64 } from 'sarvo_shared_core';

/** Reads a document. `close` stops it at any time. */
export function openPdf(data: string | Uint8Array) {
  let loading: { readonly promise: Promise<PDFDocumentProxy>; destroy(): Promise<void> } | undefined;
  let isClosed = false;
  const open = async () => {
    // Given here, the library need not look for it at an address, which a bundle does not have.
    // @ts-expect-error The worker has no types.
    Object.assign(globalThis, { pdfjsWorker: await import('pdfjs-dist/legacy/build/pdf.worker.mjs') });
    if (isClosed) throw new Error('Closed');
    // The library keeps the bytes that it is given.
    const bytes = typeof data === 'string' ? fromBase64(data) : data.slice();
    loading = pdfjs.getDocument({ data: bytes, verbosity: pdfjs.VerbosityLevel.ERRORS }) as typeof loading;
    return loading?.promise;
  };
  return {
    document: open(),
    close() {
      isClosed = true;
      void loading?.destroy();
    },
  };
}
