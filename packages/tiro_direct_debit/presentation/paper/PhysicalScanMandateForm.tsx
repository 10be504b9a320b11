/*
 * Shows the mandate form as a PDF and hands its file to the platform, to be saved or shared. Both
 * buttons submit to the same Submission and differ only in the function they pass, which receives
 * the path, the name and the type of the file.
 */
import { KubPdfViewer, type PdfDocument } from 'kub_pdf';
import { type SharedFile, saveFile, shareFile } from 'kub_platform';
import { Submission } from 'sarvo_bloc';
import { useDependency, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Logger } from 'sarvo_shared_core';
import {
  HorizontalButtonsLayout,
  PrimaryButton,
  SecondaryButton,
  showToast,
  useControlNames,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

/** The form, to be read, and to be taken to a printer. */
export function PhysicalScanMandateForm({ form }: { readonly form: PdfDocument }) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { share } = useControlNames();
  const logger = useDependency(Logger);
  const handing = useOwnBloc(
    () =>
      new Submission(async (use: (file: SharedFile) => Promise<unknown>) => {
        try {
          // The path is awaited inside the try, so a form that can't be written to a file ends in
          // the same message as a failed save or share.
          await use({ path: await form.filePath(), name: form.fileName, mimeType: 'application/pdf' });
        } catch (error) {
          // The error stops here: it is logged and shown, and the submission itself ends normally.
          logger.e('The mandate form could not be handed over', error);
          showToast(l10n.someThingWentWrong, { isFailure: true });
        }
      }),
  );
  return (
    <SarvoScaffold
      testID="__mandateForm__"
      appBar={<SarvoAppBar title={l10n.directDebitMandateForm} />}
      body={<KubPdfViewer document={form} />}
      bottomNavigationBar={
        <HorizontalButtonsLayout
          primaryButton={
            <PrimaryButton text={l10n.saveForm} onPressed={() => void handing.submit(saveFile)} />
          }
          secondaryButton={<SecondaryButton text={share} onPressed={() => void handing.submit(shareFile)} />}
        />
      }
    />
  );
}
