import type { ElementClass } from 'dynamic_forms';
import { err } from 'neverthrow';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { type StartWorkflowResponse, type Workflow, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import type { GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { LoanJourney } from '../application/LoanJourney.ts';
import { noNames } from '../application/OpenJourneys.ts';

/** A step as the back-end sends it, with its form's identifier. */
export const stepWith = (child: object, id: string | null = 'loan'): StartWorkflowResponse => ({
  type: 'loanWorkflow',
  dynamicForm: JSON.stringify({
    '@name': 'multiWorkFlowForm',
    id,
    stepForms: [{ '@name': 'stepForm', id: 'step', child }],
  }),
  place: {},
});

interface TestJourney {
  /** What the step can consist of. */
  readonly types?: readonly ElementClass[];
  /** What is in the step on the screen. */
  readonly child?: object;
  /** The back-end. What it has no answer for fails. */
  readonly workflow?: Partial<Workflow>;
  readonly trackingProperties?: GlobalTrackingProperties;
}

/** A journey that has begun. */
export function testJourney({ types = [], child, workflow, trackingProperties = {} }: TestJourney = {}) {
  const services = { types: [MultiWorkFlowForm, StepForm, ...types], logger: recordingLogger() };
  const journey = new LoanJourney({ ...services, trackingProperties }, noNames);
  const fail = async () => err(WorkflowFailure.unexpected());
  void journey.run({ runWorkflow: fail, continueWorkflow: fail, updateFlow: fail, ...workflow }, {});
  if (child) journey.show(stepWith(child));
  return journey;
}
