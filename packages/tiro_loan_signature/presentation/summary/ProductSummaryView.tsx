/*
 * Shows the summary above a footer that stays in view, and lets the customer confirm it once they
 * may. Elements that fail to draw are counted through FailedElementsContext; the count lives in
 * ProductSummaryView because the content reports it and the footer needs it. Confirmation writes
 * nothing into the element itself: it dispatches changes, and the element comes back with the new
 * consent.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import { type ElementProps, FailedElementsContext } from 'dynamic_forms/rendering';
import { preparePdfViewer } from 'kub_pdf';
import { useState } from 'react';
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, SarvoCheckbox, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoScaffold, SelectionControl, StickyFooterShadow } from 'sarvo_ui_components';
import { DisclaimerWidget } from 'tiro_loan_shared/forms';
import { useTracking } from 'tiro_tracking';
import type { LoanSignatureProductSummary } from '../../domain/summary/ProductSummary.ts';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { SignatureAppBar } from '../shared/SignatureAppBar.tsx';
import { SummaryContent } from './SummaryContent.tsx';

type SummaryProps = ElementProps<LoanSignatureProductSummary>;

/** What the customer is about to sign, to be looked through and confirmed. */
export function ProductSummaryView(props: SummaryProps) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const { track, trackScreen } = useTracking(signatureEvents);
  // Confirming needs this to be 0. A single part that could not be drawn takes the handler off the
  // button.
  const [failedElements, setFailedElements] = useState(0);
  useOnOpened(() => {
    trackScreen('loan_origination_application_summary');
    track('loanOriginationApplicationSummaryScreenView');
    // The contract comes next.
    preparePdfViewer();
  });
  return (
    <SarvoScaffold
      testID="__signatureSummary__"
      appBar={<SignatureAppBar title={l10n.applicationApproval} hasMenu />}
      body={
        <StickyFooterShadow
          content={
            <FailedElementsContext value={setFailedElements}>
              <SummaryContent element={props.element} />
            </FailedElementsContext>
          }
          footer={<Confirmation {...props} isShown={failedElements === 0} />}
        />
      }
    />
  );
}

interface ConfirmationProps extends SummaryProps {
  /** Nobody confirms what they could not see. */
  readonly isShown: boolean;
}

function Confirmation({ element, dispatch, isShown }: ConfirmationProps) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const { track } = useTracking(signatureEvents);
  // A consent not yet given counts as false. With showConsent on, the button waits for the tick;
  // with it off, the button depends on isShown alone.
  const { consent = false, showConsent, showRbi } = element;
  // Runs for ticking and unticking alike, so the event is tracked both times and consent can go
  // back to false.
  const change = (isGiven: boolean) => {
    track('loanOriginationApplicationSummaryConfirmClick');
    dispatch(FormElementEvent.changeValue(changeOf(element, 'consent', isGiven)));
  };
  const confirm = () => {
    // Consent is set here too, since without a checkbox nothing else in this view would set it.
    const changes = [changeOf(element, 'consent', true), changeOf(element, 'vastroLoaded', true)];
    // The values go first, in one event, so that they are in the form by the time 'continue' is
    // handled. The other way round, the step could be left without them.
    dispatch(FormElementEvent.changeMultipleValues(changes));
    dispatch(FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: false }));
  };
  return (
    <>
      {showConsent && (
        <SelectionControl
          text={l10n.consentText}
          checkbox={
            <SarvoCheckbox
              value={consent}
              onChanged={change}
              aria-label={l10n.consentText}
              testID="__summaryConsent__"
            />
          }
        />
      )}
      <VerticalButtonsLayout
        primaryButton={
          <PrimaryButton
            text={l10n.confirm}
            onPressed={isShown && (consent || !showConsent) ? confirm : undefined}
            testID="__summaryConfirm__"
          />
        }
        linkButton={showRbi ? <DisclaimerWidget text={l10n.rbiDisclaimer} /> : undefined}
      />
    </>
  );
}
