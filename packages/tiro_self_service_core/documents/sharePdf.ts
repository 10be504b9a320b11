import type { PdfDocument } from 'kub_pdf';
import { shareFile } from 'kub_platform';

/** Hands a document over to another program, or saves it. */
export const sharePdf = async (document: PdfDocument): Promise<void> => {
  await shareFile({
    path: await document.filePath(),
    name: document.fileName,
    mimeType: 'application/pdf',
  });
};
