/*
 * Feeds JSON replies through `init` and checks which step is current and where `goPrev` leads.
 * `load` builds the manager, `workflow` a loan of two steps.
 */
import { expect, test } from 'vitest';
import { DynamicForm, JourneyError, MultiWorkFlowForm, StepForm } from '../forms.ts';
import { MultiWorkflowFormManager } from './MultiWorkflowFormManager.ts';

function load(form: object | undefined): MultiWorkflowFormManager {
  // A warning while the reply is read fails the test, as `expect.unreachable` throws.
  const manager = new MultiWorkflowFormManager({ w: (message) => expect.unreachable(message) });
  // With `form` undefined, `JSON.stringify` leaves the key out, which gives a reply without a
  // workflow.
  const definition = JSON.stringify({ '@name': 'dynamicForm', id: 'outer', form });
  manager.init(definition, [DynamicForm, MultiWorkFlowForm, StepForm, JourneyError]);
  return manager;
}

/**
 * Only "income" names a step before it, so going back from there works once and ends at "offer".
 */
const workflow = (currentFormId: string) => ({
  '@name': 'multiWorkFlowForm',
  id: 'loan',
  currentFormId,
  stepForms: [
    { '@name': 'stepForm', id: 'offer' },
    { '@name': 'stepForm', id: 'income', backStepId: 'offer' },
  ],
});

test('the customer goes back to the step that the current one names, and no further', () => {
  const manager = load(workflow('income'));
  expect(manager.getFormId()).toBe('loan');
  expect(manager.getCurrentStep()).toMatchObject({ id: 'income', defaultAppBar: true, child: undefined });
  expect(manager.goPrev()).toBe(true);
  expect(manager.getCurrentStep()?.id).toBe('offer');
  expect(manager.goPrev()).toBe(false);
});

test('a workflow that names no step of its own begins with the first', () => {
  // No step has the id "gone", so `currentStep` falls back to the first in the list.
  expect(load(workflow('gone')).getCurrentStep()?.id).toBe('offer');
});

test('a reply without a workflow has no step, and nothing can go on from it', () => {
  const manager = load(undefined);
  expect(manager.form).toMatchObject({ form: { stepForms: [], currentFormId: '' } });
  expect(manager.getCurrentStep()).toBeUndefined();
  expect(manager.goPrev()).toBe(false);
  expect(() => manager.getFormId()).toThrow('Form id is not defined');
});
