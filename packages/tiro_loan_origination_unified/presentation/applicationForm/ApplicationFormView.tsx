/*
 * Shows the parts of the application form either one at a time or together in a summary. With the
 * feature flag on, a cubit walks through the parts that the customer can change, and the summary
 * follows when no step is current; with it off, the summary is there at once. Going back,
 * submitting and an expired offer all end in leaving the step, or in closing the screen where
 * there is no step before.
 */
import { type ElementProps, FormElementView, useElementChanges } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { StepForm } from 'sarvo_dynamic_forms/forms';
import { useFeatureFlag } from 'sarvo_shared_core';
import {
  type ApplicationForm,
  ApplicationFormCubit,
  DirectFlowContext,
  leaveStep,
  useElementErrors,
} from 'tiro_loan_shared/forms';
import { AddressProof } from '../../domain/profile/addressProof.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { tellExpiredOffer } from '../shared/tellExpiredOffer.ts';
import { ApplicationSummary } from './ApplicationSummary.tsx';

/** The parts of the application. The customer is led through those that are missing, or chooses them. */
export function ApplicationFormView(props: ElementProps<ApplicationForm>) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const { element } = props;
  const tracking = loanTracking(di);
  const { expiredOffer, sections } = element;
  // Listens to the parts as well as the form, since whether submitting is possible depends on
  // `isCompleted` of each part.
  useElementChanges(element.components);
  const isRefused = Object.keys(useElementErrors(element)).length > 0;
  const isDirect = useFeatureFlag('f_77245_direct_flow_application_form');
  /** Those that the customer can complete. */
  const changeable = sections.filter((it) => !(it instanceof AddressProof));
  // With the flag off the cubit gets no steps, so no step is ever found below and the summary is
  // drawn.
  const flow = useOwnBloc(() => new ApplicationFormCubit(isDirect ? changeable : []));
  const { steps, position } = useBloc(flow);

  useOnOpened(() => tracking.trackScreen('application_form'));

  // Used by the summary's back button and by the flow when it is left backwards, so both are
  // tracked and handled alike.
  const goBack = () => {
    tracking.track('loanOriginationApplicationFormClickBack');
    if (element.getFirstParentOfType(StepForm)?.id) leaveStep(props, true);
    // The back-end can't be asked for the step before.
    else close();
  };
  const submit = () => {
    tracking.track('loanOriginationApplicationFormClick');
    tracking.trackScreen('data_processing_application_form');
    leaveStep(props);
  };
  useBlocListener(flow, (previous, { isLeft }) => {
    if (isLeft && !previous.isLeft) goBack();
  });

  // An effect event sees the latest `props` without being a dependency, so a new drawing does not
  // tell the customer about the same offer again.
  const tellExpired = useEffectEvent(async () => {
    if (await tellExpiredOffer({ di, navigator })) leaveStep(props);
  });
  useEffect(() => {
    if (expiredOffer) void tellExpired();
  }, [expiredOffer]);

  // A position past the last step gives undefined, as does an empty list, and both lead to the
  // summary.
  const stepId = steps[position];
  // Looked up by id in the present sections, so a step is drawn with its current element.
  const current = stepId === undefined ? undefined : sections.find(({ id }) => id === stepId);
  if (current) {
    const processNextStep = (isForward: boolean) => flow.processNextStep(isForward);
    // Positions count from 0 and the customer's steps from 1: position 0 of three steps is shown
    // as step 1 of 3. The key gives each step a fresh view, so nothing typed or opened in one
    // carries over to the next.
    return (
      <DirectFlowContext value={{ step: position + 1, totalSteps: steps.length, processNextStep }}>
        <FormElementView key={stepId} element={current} />
      </DirectFlowContext>
    );
  }
  // The proof of address does not count here, since the customer can't complete it. Without
  // changeable parts the answer is true.
  const isComplete = changeable.every(({ isCompleted }) => isCompleted);
  // A form with errors can be sent although parts are incomplete; otherwise every changeable part
  // must be completed first.
  return (
    <ApplicationSummary
      sections={sections}
      onGoBack={goBack}
      onSubmit={isRefused || isComplete ? submit : undefined}
    />
  );
}
