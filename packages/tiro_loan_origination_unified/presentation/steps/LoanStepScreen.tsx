/*
 * Puts the fields of a step between an app bar and a sticky footer button, and follows the step's
 * cubit through a save. Confirming starts the save, and its outcome comes back as state, which the
 * listener turns into a toast, a network dialog or the closing of the screen. A `flow` adds the
 * progress bar and the menu, and changes the text of the button.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { type Cubit, useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  HorizontalButtonsLayout,
  PrimaryButton,
  ProgressBar,
  SarvoShimmer,
  showNetworkIssueDialog,
  showSarvoToast,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import {
  type DirectFlowData,
  type LoanStepState,
  type StepResult,
  usePhaseChange,
} from 'tiro_loan_shared/forms';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { useContinueLater } from './useContinueLater.ts';

interface LoanStepScreenProps<V> {
  readonly title: string;
  /** What the customer fills in. */
  readonly children: ReactNode;
  readonly step: Cubit<LoanStepState<V>> & { save(): Promise<void> };
  /** Whether what the customer entered can be saved. */
  readonly isReady: boolean;
  readonly onConfirm: () => void;
  readonly flow?: DirectFlowData | undefined;
  readonly testID?: string;
}

/** The frame of all steps: it saves, tells what went wrong, and closes once all is well. */
export function LoanStepScreen<V>({
  title,
  children,
  step,
  isReady,
  onConfirm,
  flow,
  testID,
}: LoanStepScreenProps<V>) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const navigator = useNavigator();
  const { close } = useEntry();
  const closeWith = (result: StepResult) => close(result);
  const continueLater = useContinueLater();
  const [footerHeight, setFooterHeight] = useState(0);
  const { isSaving, errors } = useBloc(step);
  // False during a save, so a second tap cannot start another one, and false for as long as the
  // state holds an error for any field.
  const canSave = isReady && !isSaving && Object.keys(errors).length === 0;
  // Also the retry of the network dialog, so `onConfirm` runs again with each retry.
  const confirm = () => {
    onConfirm();
    void step.save();
  };
  // The footer's height is measured at layout and lifts the toast above the button.
  const tell = (isSuccess: boolean) => showSarvoToast({ isSuccess, additionalBottomMargin: footerHeight });
  // Each case acts only when its flag turns from false to true. Later states that still carry the
  // flag would otherwise repeat the toast, the dialog or the closing.
  useBlocListener(step, (previous, { isError, isNetworkError, isSaved }) => {
    if (isError && !previous.isError) tell(false);
    if (isNetworkError && !previous.isNetworkError) void showNetworkIssueDialog(navigator, confirm);
    if (!isSaved || previous.isSaved) return;
    closeWith('saved');
    tell(true);
  });
  // The screen first closes with its own result, and only then is the stack popped back to the
  // wizard.
  usePhaseChange(() => {
    closeWith('movedOn');
    navigator.popUntilFromPackage(Screens.GetLoanWizard);
  });
  return (
    <SarvoScaffold
      testID={testID}
      appBar={<SarvoAppBar title={title} moreActionsMenuItems={flow ? continueLater : []} />}
      body={
        <StickyFooterShadow
          content={
            <View>
              {flow && <ProgressBar currentStep={flow.step} totalSteps={flow.totalSteps} />}
              <SarvoShimmer isLoading={isSaving}>{children}</SarvoShimmer>
            </View>
          }
          footer={
            <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
              <HorizontalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    text={flow ? l10n.continueWord : l10n.confirm}
                    onPressed={canSave ? confirm : undefined}
                  />
                }
              />
            </View>
          }
        />
      }
    />
  );
}
