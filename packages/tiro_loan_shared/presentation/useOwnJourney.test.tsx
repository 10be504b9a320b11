import { act } from '@testing-library/react';
import { err } from 'neverthrow';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { type Workflow, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { PendingActionsBlocToken } from 'sarvo_shared';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import type { LoanJourney } from '../application/LoanJourney.ts';
import { OpenJourneys, OpenJourneysToken } from '../application/OpenJourneys.ts';
import { stepWith } from '../testing/index.ts';
import { useOwnJourney } from './useOwnJourney.ts';

test('home asks anew what there is to do once a step is answered whose customer was led home', async () => {
  let journey: LoanJourney | undefined;
  const Journey = () => {
    journey = useOwnJourney([MultiWorkFlowForm, StepForm]);
    return null;
  };
  const load = vi.fn();
  const services = { logger: recordingLogger(), trackingProperties: {} };
  const navigator = await openScreen(<Journey />, {
    register: (locator) => {
      locator.registerSingleton(OpenJourneysToken, new OpenJourneys(services));
      locator.registerSingleton(PendingActionsBlocToken, { add: load } as never);
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
    },
  });
  await act(async () => void navigator.pushTyped({ package: 'Test', screen: '/' }));
  const answer = Promise.withResolvers<Awaited<ReturnType<Workflow['continueWorkflow']>>>();
  const refusal = err(WorkflowFailure.unexpected());
  await journey?.run(
    {
      runWorkflow: async () => refusal,
      continueWorkflow: () => answer.promise,
    } as Partial<Workflow> as Workflow,
    {},
  );
  journey?.show(stepWith({ '@name': 'stepForm', id: 'part' }));
  const submitted = journey?.submit(true);
  await act(async () => navigator.pop());
  expect(load).not.toHaveBeenCalled();
  answer.resolve(refusal);
  await submitted;
  expect(load).toHaveBeenCalledOnce();
});
