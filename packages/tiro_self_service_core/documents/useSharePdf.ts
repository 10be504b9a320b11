import type { PdfDocument } from 'kub_pdf';
import { shareFile } from 'kub_platform';
import { Submission } from 'sarvo_bloc';
import { useDependency, useOwnBloc } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { showToast } from 'sarvo_ui';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';

/**
 * Hands a document over to another program, or saves it; a double tap does so once. `onReady`: nothing is in the way any
 * more. Tells whether it went well.
 */
export function useSharePdf() {
  const logger = useDependency(Logger);
  const handing = useOwnBloc(
    () =>
      new Submission(async (document: PdfDocument, onReady?: () => void) => {
        try {
          const path = await document.filePath();
          onReady?.();
          await shareFile({ path, name: document.fileName, mimeType: 'application/pdf' });
          return true;
        } catch (error) {
          logger.e('A document could not be handed over', error);
          showToast(L10nSarvoUiComponents.somethingWentWrong, { isFailure: true });
          return false;
        }
      }),
  );
  return (document: PdfDocument, onReady?: () => void) => handing.submit(document, onReady);
}
