import type { FormRenderer } from 'dynamic_forms/rendering';
import type { ComponentProps } from 'react';
import { useL10n } from 'sarvo_l10n';
import { InfoBody, SarvoAppBar, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { JourneyForm, WaitingPage } from 'tiro_loan_shared/forms';
import type { LoanOriginationUnifiedState } from '../application/LoanOriginationUnifiedState.ts';
import { L10nTiroLoanOriginationUnified } from '../l10n/L10nTiroLoanOriginationUnified.ts';

interface LoanApplicationProps
  extends Pick<ComponentProps<typeof FormRenderer>, 'renderers' | 'dispatch'>,
    FailureProps {}

interface FailureProps {
  readonly state: LoanOriginationUnifiedState;
  readonly onRetry: () => void;
  readonly onReport: () => void;
  readonly onClose: () => void;
}

/** The step that the customer is in, or why there is none. */
export function LoanApplication({ renderers, dispatch, ...props }: LoanApplicationProps) {
  const { form, isError, isInitLoading, isDeeplink, stayLoaded } = props.state;
  if (isError) return <Failure {...props} />;
  if (form === undefined) return isDeeplink ? <Redirection /> : <WaitingPage />;
  return (
    <JourneyForm
      form={form}
      renderers={renderers}
      dispatch={dispatch}
      isLoading={isInitLoading}
      showsLoading={!stayLoaded}
      onClose={props.onClose}
    />
  );
}

function Redirection() {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  return <SarvoScaffold body={<WaitingScreen title={l10n.waitingRedirect} />} />;
}

function Failure({ state, onRetry, onReport, onClose }: FailureProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const shared = useL10n(L10nSarvoUiComponents);
  const { secondsToRetry, canReportError } = state;
  const mustWait = secondsToRetry > 0;
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={shared.error} leading="close" onClose={onClose} />}
      body={
        <InfoBody
          image="star1"
          title={shared.somethingWentWrong}
          subtitle={shared.itsUsTryAgain}
          primaryButtonText={mustWait ? l10n.tryAgainAfter(secondsToRetry) : l10n.tryAgain}
          onPrimaryButtonPressed={mustWait ? undefined : onRetry}
          secondaryButtonText={canReportError ? shared.reportProblem : undefined}
          onSecondaryButtonPressed={onReport}
        />
      }
    />
  );
}
