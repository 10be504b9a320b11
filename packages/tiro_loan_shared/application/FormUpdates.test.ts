// @vitest-environment node
import { element, settable, text } from 'dynamic_forms';
import { err, ok } from 'neverthrow';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { type IWorkflowV2Repository, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { FormUpdates } from './FormUpdates.ts';
import { LoanSharedFormManager } from './LoanSharedFormManager.ts';

class Nickname extends element('nickname', { name: settable(text) }) {}

test.each([
  ['got lost', WorkflowFailure.networkIssue(), ['An']],
  ['was refused', WorkflowFailure.validationsError({}), []],
])(
  'what the customer takes back after a save that %s is sent where the back-end may have it',
  async (_, failure, names) => {
    const forms = new LoanSharedFormManager({ logger: recordingLogger(), trackingProperties: {} });
    forms.types = [MultiWorkFlowForm, StepForm, Nickname];
    const child = { '@name': 'nickname', id: 'nickname', name: 'An' };
    const stepForms = [{ '@name': 'stepForm', id: 'step', child }];
    forms.initWithContent(JSON.stringify({ '@name': 'multiWorkFlowForm', id: 'loan', stepForms }));
    const updateFlow = vi.fn<IWorkflowV2Repository['updateFlow']>(async () => ok({}));
    updateFlow.mockResolvedValueOnce(err(failure));
    const signature = { isNewWorkflow: async () => false };
    const updates = new FormUpdates({
      forms,
      workflows: { updateFlow },
      signing: { updateFlow: vi.fn() },
      signature,
    });
    for (const value of ['Bình', 'An']) {
      forms.changeValue({ elementId: 'nickname', propertyName: 'name', value });
      await updates.save();
    }
    const values = names.map((value) => ({ id: 'nickname', property: 'name', value }));
    expect(updateFlow).toHaveBeenLastCalledWith('', 'loan', values, undefined);
  },
);
