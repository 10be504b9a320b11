/*
 * Runs a LoanSignatureBloc against scripted back-end replies and a stream of push messages. The
 * open helper queues the replies, starts the bloc with init and waits until it has stopped
 * loading, so that each test begins at the first reply. Starting the workflow and continuing it
 * draw on the same queue; the call counts of the two mocks tell which way the bloc went, and the
 * step shown tells where it came out.
 */
import { err, ok, type Result } from 'neverthrow';
import { Subject } from 'rxjs';
import { type StartWorkflowResponse, type Workflow, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import type { PushMessage } from 'sarvo_shared';
import { stepWith, testJourney } from 'tiro_loan_shared/testing';
import { expect, test, vi } from 'vitest';
import { LoanSignatureSign } from '../../domain/signing/signingElements.ts';
import { LoanSignatureProductSummary } from '../../domain/summary/ProductSummary.ts';
import { LoanSignaturePosCheck } from '../../domain/visit/Visit.ts';
import { LoanSignatureBloc } from './LoanSignatureBloc.ts';
import { LoanSignatureEvent } from './LoanSignatureState.ts';

const summary = LoanSignatureProductSummary.typeKey;
const sign = LoanSignatureSign.typeKey;
const visit = LoanSignaturePosCheck.typeKey;

type Reply = Result<StartWorkflowResponse, WorkflowFailure>;

const step = (type: string, formId?: null): Reply => ok(stepWith({ '@name': type, id: type }, formId));

const submission = LoanSignatureEvent.continueToNextStep({ onlyChangedValues: false, stayLoaded: false });
const signed = (flowStep: string): PushMessage => ({
  id: '1',
  isDataMessage: true,
  data: { notificationType: 'signatureDynamicFormNotification', payload: { flowStep } },
});

/** A signature that stands in the first of these steps; the back-end answers with the next ones. */
async function open(...steps: readonly Reply[]) {
  const replies = [...steps];
  // Once the queue is empty the reply is noNextStep, which the last test uses as the end of the
  // signature.
  const answer = async () => replies.shift() ?? err(WorkflowFailure.noNextStep());
  const run = vi.fn(answer);
  const goOn = vi.fn<Workflow['continueWorkflow']>(answer);
  const journey = testJourney({
    types: [LoanSignatureProductSummary, LoanSignaturePosCheck, LoanSignatureSign],
    workflow: { continueWorkflow: goOn },
  });
  const received = new Subject<PushMessage>();
  // Tests change this object after the bloc is built, so the bloc has to look at it when a message
  // comes.
  const signing = { isNotificationBlocked: false };
  const bloc = new LoanSignatureBloc({
    journey,
    run,
    signing,
    pushMessages: { received },
    flags: { isEnabledCached: () => false },
  });
  const settled = () => vi.waitFor(() => expect(bloc.state.isLoading).toBe(false));
  // Without a form in the state this is undefined, so a step taken off the screen does not pass
  // for a shown one.
  const shown = () => bloc.state.form && journey.forms.getCurrentStep()?.child?.id;
  bloc.add(LoanSignatureEvent.init());
  await settled();
  return { bloc, run, goOn, signing, received, settled, shown };
}

test('a double tap submits a step once, with what the customer agreed to', async () => {
  const { bloc, goOn, settled, shown } = await open(step(summary), step(sign));
  bloc.add(LoanSignatureEvent.changeValue({ elementId: summary, propertyName: 'consent', value: true }));
  bloc.add(submission);
  bloc.add(submission);
  await settled();
  expect(goOn).toHaveBeenCalledOnce();
  // The boolean set above goes out as the string 'true'.
  expect(goOn.mock.lastCall?.[0].values).toContainEqual({ id: summary, property: 'consent', value: 'true' });
  expect(shown()).toBe(sign);
});

const { networkIssue, unexpected, unauthenticated } = WorkflowFailure;

test.each([
  ['without a connection, the step is submitted once more', networkIssue(), { run: 1, goOn: 2 }],
  ['if the back-end fails, the step is submitted once more', unexpected(), { run: 1, goOn: 2 }],
  ['if it refuses the step, it says where the signature stands', unauthenticated(), { run: 2, goOn: 1 }],
])('%s', async (_, failure, calls) => {
  // The first reply opens the step, the second fails its submission, and the third goes to
  // whichever call the retry makes. Counts of run 1 and goOn 2 mean submitted again; run 2 and
  // goOn 1 mean started anew.
  const { bloc, run, goOn, settled, shown } = await open(step(sign), err(failure), step(summary));
  bloc.add(submission);
  await settled();
  // The step is gone from the screen: drawn once more, it would ask for another signature.
  expect(bloc.state).toMatchObject({ isError: true, form: undefined });
  bloc.retry();
  // The second retry must add no call; the counts below would show it.
  bloc.retry();
  await vi.waitFor(() => expect(shown()).toBe(summary));
  expect({ run: run.mock.calls.length, goOn: goOn.mock.calls.length }).toEqual(calls);
});

test.each([
  ['can not be read', step('unheardOf')],
  ['has no identifier to submit it by', step(sign, null)],
])('a step that %s is told of, and asked for anew', async (_, broken) => {
  const { bloc, settled, shown } = await open(broken, step(summary));
  // A broken step may already be an error on opening; where it isn't, submitting it has to bring
  // the error out.
  if (!bloc.state.isError) bloc.add(submission);
  await settled();
  bloc.retry();
  await vi.waitFor(() => expect(shown()).toBe(summary));
});

test('a signature that moved on elsewhere is taken up from there', async () => {
  const { bloc, goOn, shown } = await open(step(summary), step(sign));
  // This reply is given ahead of the queue, so the sign step is still there for the request that
  // follows.
  goOn.mockResolvedValueOnce(err(WorkflowFailure.differentPhase()));
  bloc.add(submission);
  await vi.waitFor(() => expect(shown()).toBe(sign));
  expect(bloc.state).toMatchObject({ isError: false, isLoading: false });
});

test('news of a failure that overtakes the next step does not have that one submitted unseen', async () => {
  const { bloc, goOn, received, settled, shown } = await open(step(sign), step(summary));
  bloc.add(submission);
  // The submission is still unanswered here. Neither this news nor the retry may lead to a second
  // one, which would submit the summary before the customer has read it.
  received.next(signed('SignFailedNotificationMessage'));
  bloc.retry();
  await vi.waitFor(() => expect(shown()).toBe(summary));
  await settled();
  expect(goOn).toHaveBeenCalledOnce();
  expect(bloc.state.isError).toBe(false);
});

const completed = 'ApplicationSignatureCompletedNotificationMessage';

test.each([
  ['fetch the next step for who waits', sign, false, 1],
  ['fetch the next step for who was sent to a shop', visit, false, 1],
  ['submit nothing that the customer still reads', summary, false, 0],
  ['are ignored where a step has heard it already', sign, true, 0],
])('news of the signature %s', async (_, type, isNotificationBlocked, calls) => {
  const { goOn, received, signing, settled } = await open(step(type), step(summary));
  signing.isNotificationBlocked = isNotificationBlocked;
  received.next(signed(completed));
  // Two messages in a row may cause one request at most.
  received.next(signed(completed));
  await settled();
  // Where the first message fetched the next step, the summary is now on screen, and this one must
  // not submit it.
  received.next(signed(completed));
  await settled();
  expect(goOn).toHaveBeenCalledTimes(calls);
});

test('after the last step the signature is over', async () => {
  const { bloc, settled } = await open(step(summary));
  bloc.add(submission);
  await settled();
  expect(bloc.state).toMatchObject({ isFinished: true, isError: false });
});
