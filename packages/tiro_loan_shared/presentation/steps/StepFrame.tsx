import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useNavigator } from 'sarvo_core';
import {
  Alert,
  ErrorGuide,
  ErrorGuideContext,
  ProgressBar,
  SarvoShimmer,
  showNetworkIssueDialog,
  showSarvoToast,
  useIsChanged,
  useUnsaved,
} from 'sarvo_ui';
import { clearMessages } from 'sarvo_ui/frame';
import {
  GuidingButton,
  type ListMenuItem,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import type { LoanJourney } from '../../application/LoanJourney.ts';
import type { LoanStepCubit } from '../../application/LoanStepCubit.ts';
import type { DirectFlowData } from '../../domain/DirectFlowData.ts';
import type { CompletedElement } from '../../domain/elements/CompletedElement.ts';
import type { StepResult } from '../../domain/StepResult.ts';
import { usePhaseChange } from '../usePhaseChange.ts';

interface StepFrameProps<E extends CompletedElement, V extends object> {
  readonly journey: LoanJourney;
  readonly title: string;
  /** What the customer fills in. */
  readonly children: ReactNode;
  readonly step: LoanStepCubit<E, V>;
  /** Whether what the customer entered can be saved. */
  readonly isReady: boolean;
  /** Comes before saving. */
  readonly onConfirm?: () => void;
  /** The customer wants to go on before that. */
  readonly onHeldBack?: () => void;
  readonly buttonText: string;
  readonly menu: readonly ListMenuItem[];
  readonly flow: DirectFlowData | undefined;
  readonly testID?: string | undefined;
}

/** The frame of all steps: it saves, tells what went wrong, and closes once all is well. */
export function StepFrame<E extends CompletedElement, V extends object>(props: StepFrameProps<E, V>) {
  const { journey, title, children, step, isReady, onConfirm, onHeldBack, buttonText, menu, flow, testID } =
    props;
  const navigator = useNavigator();
  const { close } = useEntry();
  const closeWith = (result: StepResult) => close(result);
  const { errors, isSaving, isRefused } = useBloc(step);
  useUnsaved(useIsChanged(step.entered));
  const [guide] = useState(() => new ErrorGuide());
  const showRefusal = useEffectEvent(() => {
    if (Object.keys(errors).length > 0) guide.showFirst();
  });
  useEffect(() => {
    if (!isSaving) showRefusal();
  }, [isSaving]);
  const otherErrors = Object.entries(errors).filter(([name]) => !step.hasField(name));
  const confirm = () => {
    onConfirm?.();
    void step.save();
  };
  const leadBack = () => {
    onHeldBack?.();
    guide.showFirst();
  };
  useBlocListener(step, (previous, { isError, message, isNetworkError, isSaved }) => {
    if (isError && !previous.isError) showSarvoToast({ isSuccess: false, message });
    if (isNetworkError && !previous.isNetworkError) void showNetworkIssueDialog(navigator, confirm);
    if (!isSaved || previous.isSaved) return;
    closeWith('saved');
    clearMessages();
    showSarvoToast({ isSuccess: true });
  });
  usePhaseChange(journey, () => closeWith('movedOn'));
  return (
    <SarvoScaffold
      testID={testID}
      appBar={<SarvoAppBar title={title} moreActionsMenuItems={menu} />}
      body={
        <StickyFooterShadow
          content={
            <ErrorGuideContext value={guide}>
              {flow && <ProgressBar currentStep={flow.step} totalSteps={flow.totalSteps} />}
              {otherErrors.map(([name, message]) => (
                <Alert key={name} type="error" text={message} hasPadding allCornersRounded />
              ))}
              <SarvoShimmer isLoading={isSaving}>{children}</SarvoShimmer>
            </ErrorGuideContext>
          }
          footer={
            <GuidingButton
              testID="__continueButton__"
              text={buttonText}
              onPressed={isReady && !isRefused && !isSaving ? confirm : undefined}
              onHeldBack={leadBack}
            />
          }
        />
      }
    />
  );
}
