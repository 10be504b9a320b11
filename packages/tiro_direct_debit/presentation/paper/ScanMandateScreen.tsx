/*
 * Leads the customer through a mandate on paper: fetch the form, photograph the signed copy,
 * agree, and send. Fetching runs through a Submission and sending through useOrder, while the
 * picture and the consent live in the state of the screen. Whether the form was fetched before is
 * read from storage on opening, so that step can already be completed. ScanMandateView draws it
 * all and calls back into the handlers here, which also report each step to analytics.
 */
import type { PdfDocument } from 'kub_pdf';
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { useEffect, useState } from 'react';
import { Submission, useBloc } from 'sarvo_bloc';
import { useBackGuard, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useOrder } from 'sarvo_shared/once';
import { Logger } from 'sarvo_shared_core';
import {
  dialogWithProgressIndicator,
  showQuestion,
  showSarvoBottomSheet,
  showToast,
  useUnsaved,
} from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { FilledForm } from '../../application/paper/FilledForm.ts';
import { DirectDebitScreens, type MandateAccountArguments } from '../../domain/screens.ts';
import { ofMandate } from '../../infrastructure/mandate/mandateEvents.ts';
import { recordMandate } from '../../infrastructure/mandate/recordMandate.ts';
import { noteFirst } from '../../infrastructure/paper/findFormEnd.ts';
import { paperEvents } from '../../infrastructure/paper/paperEvents.ts';
import { paperMandateRepository } from '../../infrastructure/paper/paperMandateRepository.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { photographForm, type UploadType } from './photographForm.ts';
import { SampleForm } from './SampleForm.tsx';
import { ScanMandateView } from './ScanMandateView.tsx';
import { UploadSheet } from './UploadSheet.tsx';

/** The customer gets the mandate on paper, signs it, and sends a picture of it. */
export function ScanMandateScreen({ mandate, account }: MandateAccountArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroDirectDebit);
  const { track } = useTracking(paperEvents, ofMandate(mandate));
  const { contractNumber } = mandate;
  const logger = di.get(Logger);

  // Tied to this contract and account, and made once, so that reading and remembering use the same
  // instance.
  const [filledForm] = useState(() => {
    const storage = di.get(KubStorageProvider, StorageInstance.persistant);
    return new FilledForm({ storage, logger }, contractNumber, account);
  });
  const [hasForm, setHasForm] = useState(false);
  // The picture in Base64, as photographForm gives it; undefined until there is one, and again
  // after it was sent.
  const [photo, setPhoto] = useState<string>();
  const [isAgreed, setIsAgreed] = useState(false);
  useOnOpened(async () => setHasForm(await filledForm.isThere()));

  const getting = useOwnBloc(
    () => new Submission(() => paperMandateRepository(di).getForm(contractNumber, account)),
  );
  const { submit, isSending } = useOrder({
    kind: 'mandate form',
    subject: contractNumber,
    mayRepeat: true,
    name: (_photo: string) => `${l10n.directDebitMandateForm}: ${contractNumber}`,
    // The note is passed as a callback that carries the mark of this order, so the repository's
    // send decides when it is written.
    send: (signed, _proof, _mayOpen, mark) =>
      paperMandateRepository(di).send(contractNumber, signed, () => noteFirst(di, { mark })),
    onEnd({ is }) {
      if (is === 'done') void recordMandate(di, 'directDebitSuccess', mandate, { authMode: 'SCANMANDATE' });
    },
  });
  // A picture counts as unsaved from the moment it is taken, except while it is on its way.
  useUnsaved(photo !== undefined && !isSending);
  const isGetting = useBloc(getting, ({ isLoading }) => isLoading);
  // What the dialog's call returns becomes the cleanup of the effect, so React runs it once
  // fetching ends or the screen goes away.
  useEffect(() => (isGetting ? dialogWithProgressIndicator(navigator) : undefined), [isGetting, navigator]);
  useBackGuard(() => {
    // Answered before the tracking, so pressing back during sending is not reported as leaving.
    if (isSending) return false;
    track('paperClicked', { button: 'back_button' });
    track('formClicked', { button: 'back_button' });
    return true;
  });

  const getForm = async () => {
    track('paperClicked', { button: 'download_form' });
    const form = await getting.submit();
    // Two ways to end without a form: no result at all ends silently, an error is shown. In both,
    // hasForm stays as it was.
    if (!form) return;
    if (form.isErr()) return showToast(l10n.someThingWentWrong, { isFailure: true });
    setHasForm(true);
    // Not awaited: the customer is offered the form without waiting for storage.
    void filledForm.remember();
    await offerForm(form.value);
  };
  const offerForm = async (form: PdfDocument) => {
    const overlay = 'overlay_mandate_form_download';
    track('paperOverlaySeen', { overlay });
    const isOpened = await showQuestion(navigator, {
      title: l10n.downloadComplete,
      button: l10n.openForm,
      otherButton: l10n.willCheckLater,
      dismissible: false,
    });
    // Undefined means the question went away unanswered, so no click is tracked. False is an
    // answer, "later", and is tracked before stopping.
    if (isOpened === undefined) return;
    // Opening the form, for example, gives overlay_mandate_form_download_open_form.
    track('paperClicked', { button: `${overlay}_${isOpened ? 'open_form' : 'will_check_later'}` });
    if (!isOpened) return;
    track('paperScreenSeen', { screen: 'ddm_physical_mandate_form' });
    void navigator.pushTyped(DirectDebitScreens.PhysicalScanMandateForm, { arguments: { form } });
  };

  const photograph = async () => {
    track('paperClicked', { button: 'upload_form' });
    track('paperScreenSeen', { screen: 'ddm_scan_and_upload' });
    const from = await showSarvoBottomSheet<UploadType>(
      navigator,
      ({ close }) => <UploadSheet onChosen={close} />,
      { label: l10n.mandateFormUpload },
    );
    // Closing the sheet without a choice leaves an earlier picture in place.
    if (!from) return;
    track('paperClicked', {
      button: `mandate_form_upload_${from === 'camera' ? 'user_Camera' : 'open_gallery'}`,
    });
    track('paperClicked', { button: 'mandate_form_upload_continue' });
    try {
      const signed = await photographForm(core, from);
      // Leaving the camera or the gallery without a picture gives undefined, which must not wipe
      // out the one already taken.
      if (signed) setPhoto(signed);
    } catch (error) {
      // Also reached when the chosen file is neither JPEG nor PNG, for which photographForm
      // throws.
      logger.e('The picture of the mandate can not be used', error);
      showToast(l10n.pictureNotUsable, { isFailure: true });
    }
  };

  const send = async () => {
    if (!photo) return;
    track('paperClicked', { button: 'continue' });
    const { is } = await submit(photo);
    // After a refusal the picture stays in the state, so continue can be pressed again without a
    // new one. Ends other than 'refused' and 'done' pass without a message.
    if (is === 'refused') showToast(l10n.someThingWentWrong, { isFailure: true });
    if (is !== 'done') return;
    // Cleared before moving on, so the picture no longer counts as unsaved, and coming back here
    // needs a new one before anything can be sent.
    setPhoto(undefined);
    track('paperScreenSeen', { screen: 'ddm_scan_and_upload' });
    void navigator.pushTyped(DirectDebitScreens.DdmSuccessScreen, {
      arguments: { mandate, vendor: 'outside_kub' },
    });
  };
  const showSample = () => {
    track('paperClicked', { button: 'view_sample_form' });
    void showSarvoBottomSheet(navigator, () => <SampleForm />, { label: l10n.sampleForm });
  };
  return (
    <ScanMandateView
      hasForm={hasForm}
      hasPhoto={photo !== undefined}
      isAgreed={isAgreed}
      isSending={isSending}
      onGetForm={() => void getForm()}
      onPhotograph={() => void photograph()}
      onShowSample={showSample}
      onAgreed={setIsAgreed}
      onContinue={() => void send()}
    />
  );
}
