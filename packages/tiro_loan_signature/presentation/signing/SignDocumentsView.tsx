/*
 * Shows the contract's documents as pages and turns the customer's agreement into form events. A
 * DocumentReader opened on the element's documents feeds both the pages and a listener that tracks
 * the first document to appear. Agreeing tracks the click, sets the consent on the element and
 * then continues the form, in that order.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useRef } from 'react';
import { useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoScaffold } from 'sarvo_ui_components';
import { DisclaimerWidget } from 'tiro_loan_shared/forms';
import { useTracking } from 'tiro_tracking';
import { DocumentReader } from '../../application/DocumentReader.ts';
import type { LoanSignatureSignDocuments } from '../../domain/signing/signingElements.ts';
import { documentContent } from '../../infrastructure/documentContent.ts';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { DocumentPages } from '../shared/DocumentPages.tsx';
import { SignatureAppBar } from '../shared/SignatureAppBar.tsx';

/** What the back-end shows to whoever names no document. */
const unnamed = { idDocument: '0', format: 'template' };

/** The contract within the form: who agrees to it goes on with the next step. */
export function SignDocumentsView({ element, dispatch }: ElementProps<LoanSignatureSignDocuments>) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanSignature);
  const { track, trackScreen } = useTracking(signatureEvents);
  const reader = useOwnBloc(() => {
    const opened = new DocumentReader(documentContent(di));
    // An empty list would leave the reader with nothing to load, so it opens [unnamed] instead; an
    // element with two documents opens just those two.
    opened.open(element.documents.length > 0 ? element.documents : [unnamed]);
    return opened;
  });
  // A ref, not state: setting it needs no new render, and the listener must see the new value at
  // once.
  const isTracked = useRef(false);
  useBlocListener(reader, (_, { pdf }) => {
    // States without a pdf leave the flag unset. The first one with a pdf sets it, so later
    // states, such as those of a second document, do not track the screen again.
    if (!pdf || isTracked.current) return;
    isTracked.current = true;
    trackScreen('loan_origination_application_summary');
    track('loanOriginationContractPrepareMaterialsScreenView');
  });
  const agree = () => {
    track('loanOriginationContractDetailsSignClick');
    // The consent has to be in the form before it continues, or the step would be left without it.
    dispatch(FormElementEvent.changeValue(changeOf(element, 'consent', true)));
    dispatch(FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: false }));
  };
  return (
    <SarvoScaffold
      appBar={<SignatureAppBar title={l10n.eContractDetails} hasMenu />}
      body={
        <DocumentPages
          reader={reader}
          consent={element.showConsent ? l10n.eContractConsentText : undefined}
          agreeText={l10n.eContractIAgree}
          onAgreed={agree}
          screenName="loan_origination_contract_details"
          countsOne={element.documents.length > 0}
        >
          {element.showRbi && <DisclaimerWidget text={l10n.rbiDisclaimer} />}
        </DocumentPages>
      }
    />
  );
}
