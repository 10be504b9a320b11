import type { FormRenderer } from 'dynamic_forms/rendering';
import type { ComponentProps } from 'react';
import { useL10n } from 'sarvo_l10n';
import { GenericError, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { JourneyForm, WaitingPage } from 'tiro_loan_shared/forms';
import type { LoanSignatureState } from '../../application/host/LoanSignatureState.ts';

interface LoanSignatureProps extends Pick<ComponentProps<typeof FormRenderer>, 'renderers' | 'dispatch'> {
  readonly state: LoanSignatureState;
  readonly onRetry: () => void;
  readonly onClose: () => void;
}

/** The step that the customer is in, or why there is none. */
export function LoanSignature({ state, renderers, dispatch, onRetry, onClose }: LoanSignatureProps) {
  const { error, tryAgain } = useL10n(L10nSarvoUiComponents);
  const { form, stepNumber, isLoading, stayLoaded, isError } = state;
  if (isError) {
    return (
      <SarvoScaffold
        appBar={<SarvoAppBar title={error} leading="close" onClose={onClose} />}
        body={
          <GenericError
            screenName="loan_signature_screen"
            primaryButtonText={tryAgain}
            onPrimaryButtonPressed={onRetry}
          />
        }
      />
    );
  }
  if (form === undefined) return <WaitingPage />;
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
