import type { PdfDocument } from 'kub_pdf';
import { shareFile } from 'kub_platform';
import { Submission } from 'sarvo_bloc';
import { useDependency, useEntry, useNavigator, useOwnBloc, whenOnTop } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { showToast } from 'sarvo_ui';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';

export interface PdfSharing {
  /** Before the customer goes on in the other program, from which not everybody comes back. */
  readonly onSharing?: () => void;
  readonly onShared?: () => void;
}

/** Hands a document over to another program, or saves it. A double tap does so once. */
export function useSharePdf() {
  const logger = useDependency(Logger);
  const navigator = useNavigator();
  const { entry } = useEntry();
  const sharing = useOwnBloc(
    () =>
      new Submission(async (document: PdfDocument, { onSharing, onShared }: PdfSharing = {}) => {
        try {
          const path = await document.filePath();
          // It may have taken long to load: the other program would show it above the lock screen.
          if (!(await whenOnTop(navigator, entry))) return;
          onSharing?.();
          await shareFile({ path, name: document.fileName, mimeType: 'application/pdf' });
          onShared?.();
        } catch (error) {
          logger.e('A document could not be handed over', error);
          showToast(L10nSarvoUiComponents.somethingWentWrong, { isFailure: true });
        }
      }),
  );
  return (document: PdfDocument, events?: PdfSharing) => void sharing.submit(document, events);
}
