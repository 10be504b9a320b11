/*
 * Checks how a step carries the customer's answers into the shared form and on to the back-end,
 * and what remains when that fails. `open` sets up a journey with one element and a workflow whose
 * replies each test can replace, while `refuse` builds the refusals. A save writes to the form
 * first, then calls the back-end, and puts the former values back on failure. The tests therefore
 * look at three places: the cubit's state, the form's element and the values sent.
 */
import { changeOf, element, optional, settable, text } from 'dynamic_forms';
import { err, ok } from 'neverthrow';
import { WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { expect, test, vi } from 'vitest';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import type { StepRules } from '../domain/StepRules.ts';
import { testJourney } from '../testing/index.ts';
import type { LoanJourney } from './LoanJourney.ts';
import { LoanStepCubit } from './LoanStepCubit.ts';

const properties = { name: settable(text), email: settable(optional(text)) };
/**
 * Extending `CompletedElement` gives it `isCompleted`, which a successful save sets to true.
 */
class Nickname extends element('nickname', properties, CompletedElement) {}

function open(refusal?: 'repeatable') {
  const sent: unknown[] = [];
  // Succeeds by default; a test that needs a failure overrides the next reply only, so later saves
  // succeed again.
  const reply = vi.fn<() => ReturnType<LoanJourney['save']>>(async () => ok({ place: {} }));
  const journey = testJourney({
    types: [Nickname],
    child: { '@name': 'nickname', id: 'nickname', name: 'An', email: 'an@example.com' },
    workflow: {
      updateFlow({ values }) {
        // Recorded before the reply is known, so `sent` also holds what is then refused.
        sent.push(...values);
        return reply();
      },
    },
  });
  const { forms } = journey;
  const nickname = forms.formElementMap.get('nickname') as Nickname;
  const rules: StepRules<Nickname, Pick<Nickname, 'name'>> = {
    Type: Nickname,
    read: ({ name }) => ({ name }),
    // The email is written though it is no part of the step's values. A failed save has to restore
    // it along with the name.
    write: (it, { name }) => [
      changeOf(it, 'name', name),
      // The address goes with any change of the name.
      changeOf(it, 'email', undefined),
    ],
    answers: { names: 'name' },
    // With this name an error is still shown, but no longer holds the customer back.
    isBeyondRefusal: ({ name }) => name === 'Nobody',
    ...(refusal && { refusal }),
  };
  // Each call gives another cubit on the same element and form, as when the customer leaves a step
  // and opens it again.
  const openStep = (errors = {}) => new LoanStepCubit(journey, nickname, rules, errors);
  return { forms, reply, sent, nickname, step: openStep(), openStep };
}

const refuse = (property: string, componentId = 'nickname') =>
  err(
    WorkflowFailure.validationsError({
      validationErrors: [
        {
          componentId,
          componentPropertyName: property,
          errorMessage: [{ languageCode: 'vn', text: 'Đã có' }],
        },
      ],
    }),
  );

test('what was refused or got lost stays with the customer, and out of the form', async () => {
  const { forms, reply, nickname, step } = open();
  step.change({ name: 'Bình' });
  for (const failure of [err(WorkflowFailure.networkIssue()), refuse('name')]) {
    reply.mockResolvedValueOnce(failure);
    await step.save();
    // The name and email were written for the call and taken back after it. Even doubted values
    // are not listed here, because the element is not completed yet.
    expect(forms.getPropertiesForSave(true)).toEqual([]);
    expect(step.state.values.name).toBe('Bình');
  }
  // The loop ends with the refusal. Since the field itself tells the error, the general `isError`
  // stays false.
  expect(step.state).toMatchObject({ errors: { name: 'Đã có' }, isRefused: true, isError: false });
  expect(nickname).toMatchObject({ name: 'An', email: 'an@example.com', isCompleted: false });

  step.change({ name: 'Chi' });
  expect(step.state).toMatchObject({ errors: {}, isRefused: false });
});

test('a refusal that concerns no field of the step is told, and no dead end', async () => {
  const { reply, step } = open();
  reply.mockResolvedValueOnce(refuse('somethingElse'));
  await step.save();
  // No field is called `somethingElse`, so the general error is raised as well. Any change clears
  // it, or the step could never be saved again.
  expect(step.state).toMatchObject({ errors: { somethingElse: 'Đã có' }, isRefused: true, isError: true });
  step.change({ name: 'Chi' });
  expect(step.state.isRefused).toBe(false);

  reply.mockResolvedValueOnce(refuse('name', 'another part'));
  await step.save();
  // An error of another component yields no entry in `errors`; only its text survives, as
  // `message`.
  expect(step.state).toMatchObject({ errors: {}, isRefused: false, isError: true, message: 'Đã có' });
});

test('a step opens with what was refused before: only a field of its own has to be changed', () => {
  const { openStep } = open();
  // The rules write no `isCompleted`, so nothing in this step could mend that error: it is kept
  // but does not block.
  expect(openStep({ isCompleted: 'Đã có' }).state).toMatchObject({
    errors: { isCompleted: 'Đã có' },
    isRefused: false,
  });
  const step = openStep({ name: 'Đã có' });
  expect(step.state.isRefused).toBe(true);
  step.change({ name: 'Chi' });
  expect(step.state.isRefused).toBe(false);
});

test('what was refused of a list is mended by another answer', () => {
  const { openStep } = open();
  // `answers` maps `names` to `name` before the state is built, so changing `name` removes the
  // error.
  const step = openStep({ names: 'Đã có' });
  expect(step.state).toMatchObject({ errors: { name: 'Đã có' }, isRefused: true });
  step.change({ name: 'Chi' });
  expect(step.state).toMatchObject({ errors: {}, isRefused: false });
});

test('whoever has nothing to tell is held back by no refusal', async () => {
  const { reply, step } = open();
  step.change({ name: 'Nobody' });
  reply.mockResolvedValueOnce(refuse('name'));
  await step.save();
  expect(step.state).toMatchObject({ errors: { name: 'Đã có' }, isRefused: false });
});

test('some answers can be sent once more as they are', async () => {
  // Being repeatable matters only for the reply to a save; an error passed in on opening would
  // still hold back.
  const { reply, step } = open('repeatable');
  reply.mockResolvedValueOnce(refuse('name'));
  await step.save();
  expect(step.state.isRefused).toBe(false);
});

test('a double tap saves once, in composed letters and without needless blanks', async () => {
  const { sent, nickname, step } = open();
  // Decomposed letters, outer blanks and a double blank all at once; tidying happens on the way to
  // the form.
  step.change({ name: ' Mỹ  Bình '.normalize('NFD') });
  // The first call sets `isSaving` before it awaits anything, so the second returns at once.
  await Promise.all([step.save(), step.save()]);
  // One pair of values means one call. The emptied email is sent as an empty text, not left out.
  expect(sent).toEqual([
    { id: 'nickname', property: 'name', value: 'Mỹ Bình' },
    { id: 'nickname', property: 'email', value: '' },
  ]);
  expect(nickname).toMatchObject({ name: 'Mỹ Bình', isCompleted: true });
  expect(step.state.isSaved).toBe(true);
});

test('who left a slow step and saved it anew keeps that, also when the first save fails', async () => {
  const { reply, nickname, step, openStep } = open();
  const slow = Promise.withResolvers<Awaited<ReturnType<LoanJourney['save']>>>();
  reply.mockReturnValueOnce(slow.promise);
  // The second save waits its turn until the first has failed and put "An" back, and only then
  // writes "Bình". Side by side, the late restoring would overwrite the name that was saved
  // meanwhile.
  const saves = [step, openStep()].map((it) => {
    it.change({ name: 'Bình' });
    return it.save();
  });
  slow.resolve(err(WorkflowFailure.networkIssue()));
  await Promise.all(saves);
  expect(nickname).toMatchObject({ name: 'Bình', isCompleted: true });
});

test('a form that can not be saved leaves no step waiting', async () => {
  const { reply, step } = open();
  // The call throws here instead of giving an error result; the step must still end its saving
  // state.
  reply.mockRejectedValueOnce(new Error('Form id is not defined'));
  await step.save();
  expect(step.state).toMatchObject({ isSaving: false, isError: true });
});
