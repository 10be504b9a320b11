/*
 * Shows the end of a signed application: the contract number, a text that suits the loan type, and
 * below them whatever parts the back-end sent as child elements. Each child is drawn through
 * `FormElementView`, so this view needn't know their kinds. The button dispatches a continue
 * event, and the form decides what follows.
 */
import { FormElementEvent } from 'dynamic_forms';
import { type ElementProps, FormElementView } from 'dynamic_forms/rendering';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { showNewLoan } from 'tiro_loan_shared';
import { useTracking } from 'tiro_tracking';
import type { LoanSignatureApplicationCompleted } from '../../domain/completion/ApplicationCompleted.ts';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { loanTexts } from '../shared/loanTexts.ts';
import { Sections } from '../shared/Sections.tsx';
import { SignatureAppBar } from '../shared/SignatureAppBar.tsx';
import { SignatureHeader } from '../shared/SignatureHeader.tsx';

/** The contract is signed: its number, and what the customer can do next. */
export function ApplicationCompletedView({
  element,
  dispatch,
}: ElementProps<LoanSignatureApplicationCompleted>) {
  const { components, contractNumber, loanType } = element;
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanSignature);
  const { track, trackScreen } = useTracking(signatureEvents);
  // A loan type without an entry in `loanTexts` gives undefined, and the header then gets an empty
  // description instead of a missing text.
  const description = loanTexts.get(loanType)?.completed;
  // Done on opening rather than on the button, so that the new loan is shown and the visit is
  // tracked even if the customer never presses it.
  useOnOpened(() => {
    // Many leave here instead of going on.
    showNewLoan(di);
    trackScreen('loan_origination_application_completed');
    track('loanOriginationApplicationCompletedScreenView');
  });
  // There is nothing to fill in on this page, so the event isn't narrowed to changed values.
  const goOn = () => dispatch(FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: false }));
  // Children without an id take their position as the key, which holds as long as their order
  // stays the same.
  return (
    <InfoScreen
      appBar={<SignatureAppBar title={l10n.applicationCompleted} />}
      primaryButtonText={l10n.continueWord}
      onPrimaryButtonPressed={goOn}
    >
      <Sections>
        <SignatureHeader
          pose="cheer"
          title={l10n.productCompleted}
          description={description ? l10n[description] : ''}
          label={l10n.loanContractNumber}
          value={contractNumber}
        />
        {components.map((component, index) => (
          <FormElementView key={component.id ?? index} element={component} />
        ))}
      </Sections>
    </InfoScreen>
  );
}
