/*
 * Draws the signature journey from its state alone. Without a form it shows a frame that can be
 * closed, with the loading or an error to retry inside; with one, it hands form, renderers and
 * dispatch to the journey's form. What the customer does goes back up through the callbacks.
 */
import type { FormRenderer } from 'dynamic_forms/rendering';
import type { ComponentProps } from 'react';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { JourneyForm } from 'tiro_loan_shared/forms';
import type { LoanSignatureState } from '../../application/host/LoanSignatureState.ts';

interface LoanSignatureProps extends Pick<ComponentProps<typeof FormRenderer>, 'renderers' | 'dispatch'> {
  readonly state: LoanSignatureState;
  readonly onRetry: () => void;
  readonly onClose: () => void;
}

/** The step that the customer is in, or why there is none. */
export function LoanSignature({ state, renderers, dispatch, onRetry, onClose }: LoanSignatureProps) {
  const { form, stepNumber, isLoading, stayLoaded, isError } = state;
  if (form === undefined) {
    return (
      <SarvoScaffold
        appBar={<SarvoAppBar leading="close" onClose={onClose} />}
        body={
          <AdvancedRetryContainer
            isLoading={isLoading}
            isError={isError}
            onRetry={onRetry}
            screenName="loan_signature_screen"
          />
        }
      />
    );
  }
  // The key is the step number, so a new step mounts afresh and keeps no local state of the step
  // before.
  return (
    <JourneyForm
      key={stepNumber}
      form={form}
      renderers={renderers}
      dispatch={dispatch}
      isLoading={isLoading}
      showsLoading={!stayLoaded}
      onClose={onClose}
    />
  );
}
