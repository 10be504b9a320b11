import { element, settable, text } from 'dynamic_forms';
import { err, ok } from 'neverthrow';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { type IWorkflowV2Repository, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { expect, test, vi } from 'vitest';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { LoanSharedFormManager } from './LoanSharedFormManager.ts';
import { LoanStepCubit } from './LoanStepCubit.ts';

class Nickname extends element('nickname', { name: settable(text) }, CompletedElement) {}

function open() {
  const log = vi.fn();
  const logger = { v: log, d: log, i: log, w: log, e: log, wtf: log };
  const forms = new LoanSharedFormManager({ logger, trackingProperties: {} });
  forms.types = [MultiWorkFlowForm, StepForm, Nickname];
  const child = { '@name': 'nickname', id: 'nickname', name: 'An' };
  const stepForms = [{ '@name': 'stepForm', id: 'step', child }];
  forms.initWithContent(JSON.stringify({ '@name': 'multiWorkFlowForm', id: 'loan', stepForms }));
  const updateFlow = vi.fn<IWorkflowV2Repository['updateFlow']>(async () => ok({}));
  const nickname = forms.formElementMap.get('nickname') as Nickname;
  const step = new LoanStepCubit({ forms, workflows: { updateFlow } }, nickname, ['name']);
  return { forms, updateFlow, nickname, step };
}

test('what was refused or got lost stays with the customer, and out of the form', async () => {
  const { forms, updateFlow, nickname, step } = open();
  const refusal = {
    validationErrors: [
      {
        componentId: 'nickname',
        componentPropertyName: 'name',
        errorMessage: [{ languageCode: 'vn', text: 'Đã có' }],
      },
    ],
  };
  step.change({ name: 'Bình' });
  for (const failure of [WorkflowFailure.networkIssue(), WorkflowFailure.validationsError(refusal)]) {
    updateFlow.mockResolvedValueOnce(err(failure));
    await step.save();
    expect(forms.getPropertiesForSave(true)).toEqual([]);
    expect(step.state.values.name).toBe('Bình');
  }
  expect(step.state).toMatchObject({ errors: { name: 'Đã có' }, isError: true, isNetworkError: false });
  expect(nickname).toMatchObject({ name: 'An', isCompleted: false });

  step.change({ name: 'Chi' });
  expect(step.state.errors).toEqual({});
});

test('a double tap saves once, and the part is complete', async () => {
  const { updateFlow, nickname, step } = open();
  step.change({ name: 'Bình' });
  await Promise.all([step.save(), step.save()]);
  const sent = { id: 'nickname', property: 'name', value: 'Bình' };
  expect(updateFlow.mock.calls).toEqual([['', 'loan', [sent], 'nickname']]);
  expect(nickname).toMatchObject({ name: 'Bình', isCompleted: true });
  expect(step.state.isSaved).toBe(true);
});
