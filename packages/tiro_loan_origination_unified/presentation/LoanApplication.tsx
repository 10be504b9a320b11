import type { FormElement } from 'dynamic_forms';
import { FormRenderer } from 'dynamic_forms/rendering';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { useL10n } from 'sarvo_l10n';
import {
  BrokenBlock,
  InfoBody,
  ProgressContainer,
  SarvoAppBar,
  SarvoScaffold,
  WaitingScreen,
} from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import type { LoanOriginationUnifiedState } from '../application/LoanOriginationUnifiedState.ts';
import { L10nTiroLoanOriginationUnified } from '../l10n/L10nTiroLoanOriginationUnified.ts';
import { WaitingPage } from './WaitingPage.tsx';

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
  const isNew = useIsNew(stepOf(form));
  if (isError) return <Failure {...props} />;
  if (form === undefined) return isDeeplink ? <Redirection /> : <WaitingPage />;
  return (
    <ProgressContainer isLoading={isInitLoading && !stayLoaded} keepContentVisible>
      <View style={[styles.form, (isNew || isInitLoading) && styles.untouchable]}>
        <FormRenderer
          form={form}
          renderers={renderers}
          dispatch={dispatch}
          fallback={({ element, retry }) =>
            isPage(element) ? (
              <BrokenPage onRetry={retry} onClose={props.onClose} />
            ) : (
              <BrokenBlock onRetry={retry} />
            )
          }
        />
      </View>
    </ProgressContainer>
  );
}

/** The same for all versions of a step's form: the customer may be changing a value while the next one comes. */
const stepOf = (form: FormElement | undefined) =>
  (form instanceof MultiWorkFlowForm && form.currentStep?.id) || form;

function isPage(element: FormElement): boolean {
  const step = element.getFirstParentOfType(StepForm);
  return step === undefined || step.child === element;
}

/** Without the page there would be no way out. */
function BrokenPage({ onRetry, onClose }: Pick<FailureProps, 'onRetry' | 'onClose'>) {
  const { error } = useL10n(L10nSarvoUiComponents);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={error} leading="close" onClose={onClose} />}
      body={<BrokenBlock onRetry={onRetry} />}
    />
  );
}

/** For a moment, taps are still meant for the step before: the second of a double tap would submit this one unseen. */
function useIsNew(step: unknown): boolean {
  const [known, setKnown] = useState(step);
  useEffect(() => {
    const timer = setTimeout(() => setKnown(step), 400);
    return () => clearTimeout(timer);
  }, [step]);
  return step !== known;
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

const styles = StyleSheet.create({ form: { flex: 1 }, untouchable: { pointerEvents: 'none' } });
