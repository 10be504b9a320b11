import type { PdfDocument } from 'kub_pdf';
import { shareFile } from 'kub_platform';

/** Hands a document over to another program, or saves it. `onReady`: nothing is in the way any more. */
export const sharePdf = async (document: PdfDocument, onReady?: () => void): Promise<void> => {
  const path = await document.filePath();
  onReady?.();
  await shareFile({ path, name: document.fileName, mimeType: 'application/pdf' });
};
