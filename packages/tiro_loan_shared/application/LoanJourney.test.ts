// @vitest-environment node
import { child, element, settable, text } from 'dynamic_forms';
import { err, ok } from 'neverthrow';
import { type Workflow, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { expect, test, vi } from 'vitest';
import { AccountVerification } from '../domain/elements/AccountVerification.ts';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { WaitingForm } from '../domain/elements/WaitingForm.ts';
import { getErrors, idsInside } from '../domain/getErrors.ts';
import { stepWith, testJourney } from '../testing/index.ts';

/** Not completed by itself, but with the part that it stands in. */
class Nickname extends element('nickname', { name: settable(text) }, CompletedElement) {}
class Names extends element('names', { nickname: child(Nickname) }, CompletedElement) {}

/**
 * Opens a journey whose step holds the nickname 'An' in the part 'names', and collects what
 * `movedOn` gives in `surprises`. The mocked workflow accepts each call by default. Submitting
 * only returns the next step, so the form changes when a test calls `show`.
 */
function open(isCompleted = true) {
  const nickname = { '@name': 'nickname', id: 'nickname', name: 'An' };
  const step = stepWith({ '@name': 'names', id: 'names', isCompleted, nickname });
  const updateFlow = vi.fn<Workflow['updateFlow']>(async () => ok({ place: {} }));
  const continueWorkflow = vi.fn<Workflow['continueWorkflow']>(async () => ok(step));
  const workflow = { updateFlow, continueWorkflow };
  const journey = testJourney({ types: [AccountVerification, Names, Nickname, WaitingForm], workflow });
  const surprises: boolean[] = [];
  journey.movedOn.subscribe((isSurprise) => surprises.push(isSurprise));
  journey.show(step);
  const enter = (value: string) =>
    journey.forms.changeValue({ elementId: 'nickname', propertyName: 'name', value });
  const sent = () => updateFlow.mock.lastCall?.[0].values.map(({ value }) => value);
  return { journey, step, updateFlow, continueWorkflow, surprises, enter, sent };
}

const { networkIssue, validationsError, differentPhase } = WorkflowFailure;

// A failed save may still have reached the back-end, so its values are doubted: 'Bình' fails, and
// 'An' is sent although it is what the form began with. Once that is accepted, the third save has
// nothing left to send. In a part that isn't completed, the return to 'An' isn't sent.
test.each([
  ['got lost', true, networkIssue(), ['An']],
  ['was refused', true, validationsError({}), ['An']],
  ['got lost, of a part that is still missing', false, networkIssue(), []],
])('the back-end hears that the customer took back what %s', async (_, isCompleted, failure, names) => {
  const { journey, updateFlow, enter, sent } = open(isCompleted);
  updateFlow.mockResolvedValueOnce(err(failure));
  for (const name of ['Bình', 'An']) {
    enter(name);
    await journey.save();
  }
  expect(sent()).toEqual(names);
  await journey.save();
  expect(sent()).toEqual([]);
});

test('what the customer enters during a save goes with the next one', async () => {
  const { journey, enter, sent } = open();
  enter('Bình');
  const saved = journey.save();
  // Gives the save time to read 'Bình' before 'Chi' is entered. The answer confirms the values of
  // its own request, so 'Chi' is left for the next save.
  await Promise.resolve();
  enter('Chi');
  await saved;
  await journey.save();
  expect(sent()).toEqual(['Chi']);
});

test('each call says where the form on the screen stands, whatever comes late', async () => {
  const { journey, step, updateFlow, continueWorkflow } = open();
  const at = (phaseIdentification: string) => ({ place: { phaseIdentification } });
  journey.show({ ...step, ...at('first') });
  updateFlow.mockResolvedValueOnce(ok(at('first, saved')));
  await journey.save();
  const { promise, resolve } = Promise.withResolvers<Awaited<ReturnType<Workflow['updateFlow']>>>();
  updateFlow.mockReturnValueOnce(promise);
  const late = journey.save();
  // A new step object: the journey compares steps by identity, so the answer to the save from the
  // first one no longer changes the place, which stays 'second'.
  journey.show({ ...step, ...at('second') });
  resolve(ok(at('first, saved once more')));
  await late;
  await journey.submit(true);
  const places = [...updateFlow.mock.calls, ...continueWorkflow.mock.calls].map(([{ place }]) => place);
  expect(places.map((it) => it.phaseIdentification)).toEqual(['first', 'first, saved', 'second']);
});

test('the customer reads why another step is here, unless they waited for it or their answer had arrived', async () => {
  const { journey, continueWorkflow, surprises } = open();
  // Each call is answered with 'differentPhase', which makes `movedOn` emit, so the last surprise
  // is the one of this call.
  const moveOn = async () => {
    continueWorkflow.mockResolvedValueOnce(err(differentPhase()));
    await journey.submit(true);
    return surprises.at(-1);
  };
  expect(await moveOn()).toBe(true);
  // After a network issue the answer may have arrived unnoticed, so the move that follows is no
  // surprise. That holds for one call: its own reply is a clear one, and the move after it is a
  // surprise again.
  continueWorkflow.mockResolvedValueOnce(err(networkIssue()));
  await journey.submit(true);
  expect(await moveOn()).toBe(false);
  expect(await moveOn()).toBe(true);
  journey.show(stepWith({ '@name': 'waitingForm', id: 'decision' }));
  expect(await moveOn()).toBe(false);
});

test('what was wrong with a part and those in it is forgotten once it is saved', async () => {
  const { journey } = open();
  const about = (...ids: string[]) => ({ validationErrors: ids.map((componentId) => ({ componentId })) });
  journey.validationErrors.addToStream(about('names', 'nickname', 'income'));
  // Saving 'names' clears the errors of the part and of the nickname inside it; 'income' lies
  // outside and keeps its own.
  await journey.save(journey.forms.formElementMap.get('names'));
  expect(journey.validationErrors.stream.value).toEqual(about('income'));
});

// `ids` are the refused components, `marked` the parts that show an error, `left` those that still
// do once 'mother' is saved. An error on 'verification' marks neither part but goes with the save
// as well, because the journey also clears the errors of the step's own element.
test.each([
  ['one part', ['mother'], ['mother'], []],
  ['both parts', ['father', 'mother'], ['father', 'mother'], ['father']],
  ['the step, or a code that stands there', ['verification'], [], []],
])(
  '%s refused: only those are marked, and saving one of them leaves the other',
  async (_, ids, marked, left) => {
    const { journey } = open();
    const nickname = (id: string) => ({
      '@name': 'names',
      id,
      nickname: { '@name': 'nickname', id: `${id}Name` },
    });
    const items = ['father', 'mother'].map(nickname);
    journey.show(stepWith({ '@name': 'accountVerification', id: 'verification', items }));
    const { stream } = journey.validationErrors;
    const findMarked = () =>
      ['father', 'mother'].filter((id) => {
        const part = journey.forms.formElementMap.get(id) as Names;
        return Object.keys(getErrors(stream.value, id, idsInside(part))).length > 0;
      });
    journey.validationErrors.addToStream({
      validationErrors: ids.map((componentId) => ({ componentId, componentPropertyName: 'name' })),
    });
    expect(findMarked()).toEqual(marked);
    await journey.save(journey.forms.formElementMap.get('mother'));
    expect(findMarked()).toEqual(left);
    // Each refused component brings one error, so the stream has to hold as many as there are
    // parts left.
    expect(stream.value.validationErrors).toHaveLength(left.length);
  },
);
