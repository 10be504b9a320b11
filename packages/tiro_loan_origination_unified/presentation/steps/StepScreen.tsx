/*
 * Joins the rules of a step with a cubit, its fields and the frame around them. Input goes through
 * `cubit.change` and comes back as new state, from which the problems are worked out. These decide
 * whether the step is ready, and together with the errors of the state they feed `fieldOf`, which
 * tells each input what is wrong.
 */
import { useDeferredValue } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useOnOpened, useOnTurnedBack, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { usePhoneNumber } from 'sarvo_shared_core';
import { type CompletedElement, LoanStepCubit, StepFrame } from 'tiro_loan_shared/forms';
import type { StepArguments } from '../../domain/stepScreens.ts';
import { isReady } from '../../domain/steps/fieldRules.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import type { LoanStep } from './LoanStep.ts';
import { useContinueLater } from './useContinueLater.ts';
import { useStepFields } from './useStepFields.ts';

interface StepScreenProps<E extends CompletedElement, V extends object> extends StepArguments {
  readonly step: LoanStep<E, V>;
  readonly element: E;
}

/** The customer fills in one part of the application. */
export function StepScreen<E extends CompletedElement, V extends object>(props: StepScreenProps<E, V>) {
  const { journey, step, element, errors, flow } = props;
  const { rules, Fields, events, button = 'confirm' } = step;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di } = useSarvoCore();
  const tracking = loanTracking(di);
  const continueLater = useContinueLater();
  const ownPhone = usePhoneNumber();
  // The errors with which the summary opened the screen are handed to the cubit.
  const cubit = useOwnBloc(() => new LoanStepCubit(journey, element, rules, errors));
  const state = useBloc(cubit);
  // Worked out anew in each render and not stored, so the problems cannot lag behind the values.
  const problems = rules.problemsOf(state.values, element, ownPhone);
  // `passAll` goes to the frame as `onHeldBack`, while `fieldOf` goes to the fields.
  const { fieldOf, passAll } = useStepFields(problems, state.errors);
  // Both events are optional: a step that names none is not tracked here.
  useOnOpened(() => events.view && tracking.trackScreen(events.view));
  useOnTurnedBack(() => events.back && tracking.track(events.back));
  // Slow phones take long to draw them: the page answers the tap before, unless it leads to what was refused.
  const hasFields = useDeferredValue(true, Object.keys(errors).length > 0);
  // Without errors the first render holds the frame alone, and React adds the fields in a deferred
  // one. With errors `hasFields` starts as true, so the fields are there at once.
  return (
    <StepFrame
      testID={step.testID}
      journey={journey}
      title={l10n[step.title]}
      step={cubit}
      isReady={isReady(problems)}
      onConfirm={() => events.confirm && tracking.track(events.confirm)}
      onHeldBack={passAll}
      buttonText={flow ? l10n.continueWord : l10n[button]}
      menu={flow ? continueLater : []}
      flow={flow}
    >
      {hasFields && (
        <Fields
          element={element}
          values={state.values}
          fieldOf={fieldOf}
          onChange={(changes) => cubit.change(changes)}
        />
      )}
    </StepFrame>
  );
}
