// @vitest-environment node
import { child, element, settable, text } from 'dynamic_forms';
import { err, ok } from 'neverthrow';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { type IWorkflowV2Repository, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { FormUpdates } from './FormUpdates.ts';
import { LoanSharedFormManager } from './LoanSharedFormManager.ts';

/** Not completed by itself, but with the part that it stands in. */
class Nickname extends element('nickname', { name: settable(text) }, CompletedElement) {}
class Names extends element('names', { nickname: child(Nickname) }, CompletedElement) {}

/**
 * Opens a loan form with one step whose nickname is 'An' and wires it to a FormUpdates with a
 * back-end that accepts each save unless a test says otherwise. `isCompleted` is that of the outer
 * part, as the nickname has none of its own.
 */
function open(isCompleted: boolean) {
  const forms = new LoanSharedFormManager({ logger: recordingLogger(), trackingProperties: {} });
  forms.types = [MultiWorkFlowForm, StepForm, Names, Nickname];
  const nickname = { '@name': 'nickname', id: 'nickname', name: 'An' };
  const names = { '@name': 'names', id: 'names', isCompleted, nickname };
  const stepForms = [{ '@name': 'stepForm', id: 'step', child: names }];
  forms.initWithContent(JSON.stringify({ '@name': 'multiWorkFlowForm', id: 'loan', stepForms }));
  const updateFlow = vi.fn<IWorkflowV2Repository['updateFlow']>(async () => ok({}));
  const updates = new FormUpdates({
    forms,
    workflows: { updateFlow },
    signing: { updateFlow: vi.fn() },
    signature: { isNewWorkflow: async () => false },
  });
  const enter = (value: string) => forms.changeValue({ elementId: 'nickname', propertyName: 'name', value });
  // The third argument of updateFlow holds the values; this gives those of the last call alone.
  const sent = () => updateFlow.mock.lastCall?.[2].map(({ value }) => value);
  return { updateFlow, updates, enter, sent };
}

// Only the first save fails. After it 'Bình' may or may not have been kept, so going back to 'An'
// has to be sent although the form began with it; in a part that isn't completed nothing is sent.
test.each([
  ['got lost', true, WorkflowFailure.networkIssue(), ['An']],
  ['was refused', true, WorkflowFailure.validationsError({}), ['An']],
  ['got lost, of a part that is still missing', false, WorkflowFailure.networkIssue(), []],
])('the back-end hears that the customer took back what %s', async (_, isCompleted, failure, names) => {
  const { updateFlow, updates, enter, sent } = open(isCompleted);
  updateFlow.mockResolvedValueOnce(err(failure));
  for (const name of ['Bình', 'An']) {
    enter(name);
    await updates.save();
  }
  expect(sent()).toEqual(names);
  // Where 'An' was sent, that save succeeded and confirmed it, so a further one has nothing to
  // send.
  await updates.save();
  expect(sent()).toEqual([]);
});

test('what the customer enters during a save goes with the next one', async () => {
  const { updates, enter, sent } = open(true);
  enter('Bình');
  const saved = updates.save();
  // Lets the save collect 'Bình' before 'Chi' is typed. Its answer then confirms the collected
  // values only, and 'Chi' is still a change.
  await Promise.resolve();
  enter('Chi');
  await saved;
  await updates.save();
  expect(sent()).toEqual(['Chi']);
});
