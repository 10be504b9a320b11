import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOnOpened, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useUnsaved } from 'sarvo_ui';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import type { LoanJourney } from '../../application/LoanJourney.ts';
import { LoanStepCubit } from '../../application/LoanStepCubit.ts';
import type { DirectFlowData } from '../../domain/DirectFlowData.ts';
import type { CompletedElement } from '../../domain/elements/CompletedElement.ts';
import type { StepRules } from '../../domain/StepRules.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { StepFrame } from './StepFrame.tsx';

interface CapturedStepProps<E extends CompletedElement, V extends object> {
  readonly journey: LoanJourney;
  readonly title: string;
  readonly element: E;
  readonly rules: StepRules<E, V>;
  /** What the customer has just photographed and confirmed. */
  readonly values: V;
  /** Shows it. */
  readonly children: ReactNode;
  readonly flow: DirectFlowData | undefined;
  readonly testID: string;
}

/** Saves by itself. The customer sees it only as long as that fails. */
export function CapturedStep<E extends CompletedElement, V extends object>(props: CapturedStepProps<E, V>) {
  const { journey, title, element, rules, values, children, flow, testID } = props;
  const l10n = useL10n(L10nTiroLoanShared);
  const step = useOwnBloc(
    () =>
      new LoanStepCubit(journey, element, {
        ...rules,
        read: () => values,
        // There is nothing to correct here: what the back-end refuses stands above the rest.
        hasField: () => false,
        refusal: 'repeatable',
      }),
  );
  const { isError, isNetworkError } = useBloc(step);
  const isFailed = isError || isNetworkError;
  const [isSeen, setIsSeen] = useState(false);
  if (isFailed && !isSeen) setIsSeen(true);
  useUnsaved(isFailed);
  useOnOpened(() => step.save());
  return (
    <View style={styles.page}>
      <StepFrame
        testID={testID}
        journey={journey}
        title={title}
        step={step}
        isReady
        buttonText={l10n.confirm}
        menu={[]}
        flow={flow}
      >
        {isSeen && children}
      </StepFrame>
      {!isFailed && (
        <View style={StyleSheet.absoluteFill}>
          <SarvoScaffold body={<WaitingScreen title={l10n.loadingTitle} />} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
