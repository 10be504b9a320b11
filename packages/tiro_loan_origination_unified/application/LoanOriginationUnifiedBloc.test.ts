/*
 * Drives LoanOriginationUnifiedBloc through a loan application with fake timers, mocked back-end
 * calls and storage in memory. apply opens a journey at the step "first", and a submission leads
 * to "second" unless a test queues another reply. The tests add events, let pending work run with
 * settle, and then compare the state, the step on show and the calls made. They cover double taps,
 * failures and retries, countdowns, push messages and leaving early.
 */
import { element, settable, text } from 'dynamic_forms';
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { err, ok, type Result } from 'neverthrow';
import { Subject } from 'rxjs';
import {
  type IWorkflowV2Repository,
  type StartWorkflowResponse,
  WorkflowAddressStorage,
  WorkflowFailure,
  WorkflowPhaseIdentificationStorage,
} from 'sarvo_dynamic_forms/workflow';
import type { PushMessage } from 'sarvo_shared';
import type { GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { stepWith, testJourney } from 'tiro_loan_shared/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { JourneyMemory } from '../infrastructure/JourneyMemory.ts';
import type { JourneyReports } from '../infrastructure/JourneyReports.ts';
import { JourneyTracking } from '../infrastructure/JourneyTracking.ts';
import { LoanOriginationUnifiedBloc } from './LoanOriginationUnifiedBloc.ts';
import { LoanOriginationUnifiedEvent } from './LoanOriginationUnifiedState.ts';

class Income extends element('income', { value: settable(text) }) {}

/**
 * The step at which the application waits for news of a signature.
 */
class LoanSignatureSign extends element('loanSignatureSign', {}) {}

/**
 * The id belongs to the child, and is what shown reads back.
 */
const step = (id: string, child = 'income') => stepWith({ '@name': child, id });

type Reply = Result<StartWorkflowResponse, WorkflowFailure>;

const logger = recordingLogger();
const submission = LoanOriginationUnifiedEvent.continueToNextStep({
  onlyChangedValues: true,
  stayLoaded: false,
});
/**
 * Shared, so that a test can compare the parameters of a retry with those of the first start.
 */
const start = { parameters: { productType: 'ACL' }, workflowPath: 'loan-cash', fromPendingAction: false };

/** An application in its first step, "first", and what it asks of the back-end. */
async function apply() {
  const storage = new ReactiveInMemoryStorageProvider(logger);
  // Journey and tracking get the same object, so what one writes there the other sees.
  const properties: GlobalTrackingProperties = {};
  const workflows = {
    runWorkflow: vi.fn(async (): Promise<Reply> => ok(step('first'))),
    continueWorkflow: vi.fn(async (): Promise<Reply> => ok(step('second'))),
    updateFlow: vi.fn(),
  };
  // A spy, so that a test can see under which path the workflow was looked up.
  const named = vi.fn(() => workflows);
  const getFlowData = vi.fn<IWorkflowV2Repository['getFlowData']>(async () => ok([]));
  const journey = testJourney({ types: [Income, LoanSignatureSign], trackingProperties: properties });
  const { forms } = journey;
  const received = new Subject<PushMessage>();
  const bloc = new LoanOriginationUnifiedBloc({
    journey,
    workflows: { named },
    memory: new JourneyMemory({
      addresses: new WorkflowAddressStorage(storage),
      identification: new WorkflowPhaseIdentificationStorage(storage),
      coordinates: { getCoords: async () => undefined, removeCoords: async () => {} },
      logger,
    }),
    reports: { prepare: async () => true, forget: async () => {} } as JourneyReports,
    tracking: new JourneyTracking({
      journey,
      journeys: { name: () => {} },
      properties,
      workflows: { getFlowData },
    }),
    pushMessages: { received },
    signing: { isNotificationBlocked: false },
    flags: { isEnabledCached: () => false },
  });
  // Moves the clock by nothing, but lets promises and timers that are already due run. A countdown
  // therefore doesn't advance through it.
  const settle = () => vi.advanceTimersByTimeAsync(0);
  const shown = () => forms.stepName && forms.getCurrentStep()?.child?.id;
  bloc.add(LoanOriginationUnifiedEvent.init(start));
  await settle();
  return { bloc, forms, named, workflows, getFlowData, received, settle, shown };
}

// Has to happen before apply builds the bloc, whose countdown and time limit the tests move by
// hand.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a double tap submits a step once, with what the customer changed', async () => {
  const { bloc, workflows, settle, shown } = await apply();
  bloc.add(LoanOriginationUnifiedEvent.changeValue({ elementId: 'first', value: '9' }));
  bloc.add(submission);
  // No settle in between: the second submission arrives while the first is still under way.
  bloc.add(submission);
  await settle();
  const values = [{ id: 'first', property: 'value', value: '9' }];
  expect(workflows.continueWorkflow.mock.calls).toEqual([[{ place: {}, formId: 'loan', values }]]);
  expect(shown()).toBe('second');
});

const { networkIssue, unexpected, unauthenticated, noNextStep, validationsError } = WorkflowFailure;

// Each row holds a failure, the state it leaves and the step that another try leads to. "second"
// means that the submission is sent again, "first" that the workflow is started again, since those
// are the default replies of the two calls. The last row has no retry: the customer stays on the
// form with the refusal.
test.each([
  ['without a connection', networkIssue(), { isNetworkError: true }, 'second'],
  ['if the back-end fails', unexpected(), { isError: true }, 'second'],
  ['if it refuses the step', unauthenticated(), { isError: true }, 'first'],
  ['if there is no next step', noNextStep(), { isError: true }, 'first'],
  ['if something is missing', validationsError({}), { isError: false, refusal: {} }, undefined],
])('%s, what was entered stays; another try goes on', async (_, failure, state, next) => {
  const { bloc, forms, workflows, settle, shown } = await apply();
  workflows.continueWorkflow.mockResolvedValueOnce(err(failure));
  bloc.add(LoanOriginationUnifiedEvent.changeValue({ elementId: 'first', value: '9' }));
  bloc.add(submission);
  await settle();
  // Below an error, a step would do once more what it does as it opens, such as send a code.
  const form = 'isError' in state && state.isError ? undefined : forms.form;
  expect(bloc.state).toMatchObject({ ...state, isInitLoading: false, form });
  expect(forms.formElementMap.get('first')).toMatchObject({ value: '9' });
  if (next === undefined) return;
  // Two taps again. Until a reply comes, what is on show stays as it was: the form after a lost
  // connection, none after an error.
  bloc.retry();
  bloc.retry();
  expect(bloc.state.form).toBe(form);
  await settle();
  expect(shown()).toBe(next);
  expect(bloc.state).toMatchObject({ isError: false, isNetworkError: false, form: forms.form });
  // The offer that they had chosen, too.
  expect(workflows.runWorkflow).toHaveBeenLastCalledWith(start.parameters);
});

test('what the customer takes back after a lost connection does not stay with the back-end', async () => {
  const { bloc, workflows, settle } = await apply();
  workflows.continueWorkflow.mockResolvedValueOnce(err(networkIssue()));
  // The back-end may have stored the 9 although its reply was lost. The emptied field must
  // therefore be sent as '', not left out as if it were untouched.
  for (const value of ['9', '']) {
    bloc.add(LoanOriginationUnifiedEvent.changeValue({ elementId: 'first', value }));
    bloc.add(submission);
    await settle();
  }
  const values = [{ id: 'first', property: 'value', value: '' }];
  expect(workflows.continueWorkflow).toHaveBeenLastCalledWith(expect.objectContaining({ values }));
});

test('a form that can not be read is told of, and does not pass for the one before', async () => {
  const { bloc, workflows, settle } = await apply();
  // No type of this name was given to testJourney, so the reply succeeds but its form can't be
  // read.
  workflows.continueWorkflow.mockResolvedValueOnce(ok(step('second', 'unheardOf')));
  bloc.add(submission);
  await settle();
  expect(bloc.state).toMatchObject({ isError: true });
});

test('a form without an identifier can not be submitted, and the customer hears of it', async () => {
  const { bloc, workflows, settle } = await apply();
  workflows.continueWorkflow.mockResolvedValueOnce(ok(stepWith({ '@name': 'income' }, null)));
  // The first submission still sends the step "first" and merely fetches the form without an
  // identifier, so it shows no error. The second would have to send that form, and fails.
  for (const isError of [false, true]) {
    bloc.add(submission);
    await settle();
    expect(bloc.state).toMatchObject({ isError, isInitLoading: false });
  }
});

test('an application that moved on elsewhere is taken up from there', async () => {
  const { bloc, named, workflows, settle, shown } = await apply();
  // Used second, although it is queued first: the submission fails with differentPhase, and only
  // then does the bloc run the workflow again.
  workflows.runWorkflow.mockResolvedValueOnce(ok(step('third')));
  workflows.continueWorkflow.mockResolvedValueOnce(err(WorkflowFailure.differentPhase()));
  bloc.add(submission);
  await settle();
  expect(named).toHaveBeenLastCalledWith('loan-cash');
  // Empty parameters, unlike a retry after an error, which repeats those of the start.
  expect(workflows.runWorkflow).toHaveBeenLastCalledWith({});
  expect(shown()).toBe('third');
  expect(bloc.state).toMatchObject({ isError: false, isInitLoading: false });
});

// Each row holds the seconds given, the seconds seen at each tick, and whether the error remains.
// With 3, the customer sees 3, 2 and 1; then the default reply arrives and the error goes. With 0,
// nothing is tried and the error stays. Without a number the count starts at 30, and after the two
// ticks checked here it is still running.
test.each([
  [3, [3, 2, 1], false],
  [0, [0], true],
  [undefined, [30, 29], true],
])(
  'told to come back in %s seconds, the customer sees the time pass, and goes on',
  async (given, seconds, isError) => {
    const { bloc, workflows, settle } = await apply();
    workflows.runWorkflow.mockResolvedValueOnce(err(WorkflowFailure.retryAfter(given)));
    bloc.add(LoanOriginationUnifiedEvent.init(start));
    await settle();
    for (const secondsToRetry of seconds) {
      expect(bloc.state).toMatchObject({ isError: true, canReportError: true, secondsToRetry });
      await vi.advanceTimersByTimeAsync(1000);
    }
    expect(bloc.state.isError).toBe(isError);
  },
);

test('as long as the customer reports the failure, the time to wait stands still', async () => {
  const { bloc, workflows, settle, shown } = await apply();
  workflows.runWorkflow
    .mockResolvedValueOnce(err(WorkflowFailure.retryAfter(2)))
    .mockResolvedValueOnce(ok(step('later')));
  bloc.add(LoanOriginationUnifiedEvent.init(start));
  await settle();
  const report = Promise.withResolvers<void>();
  void bloc.holdCountdown(() => report.promise);
  // A whole minute passes while the report is open, yet both seconds are still left. They run down
  // only after it resolves, and the queued step "later" follows.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(bloc.state.secondsToRetry).toBe(2);
  report.resolve();
  await vi.advanceTimersByTimeAsync(2000);
  expect(shown()).toBe('later');
});

test('the first step comes once analytics know whose it is, but nobody waits long for them', async () => {
  const { bloc, workflows, getFlowData, settle, shown } = await apply();
  workflows.runWorkflow.mockResolvedValueOnce(ok(step('another')));
  // Never resolves, so the new step can appear only through the time limit: "first" is still there
  // at once, and "another" has come after 1000 ms.
  getFlowData.mockReturnValueOnce(new Promise(() => {}));
  bloc.add(LoanOriginationUnifiedEvent.init(start));
  await settle();
  expect(shown()).toBe('first');
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown()).toBe('another');
});

test('news of a signature count once, and only where the application waits for it', async () => {
  const { bloc, workflows, received, settle } = await apply();
  const news = (id: string, flowStep: string): PushMessage => ({
    id,
    isDataMessage: true,
    data: { notificationType: 'signatureDynamicFormNotification', payload: { flowStep } },
  });
  const completed = news('1', 'ApplicationSignatureCompletedNotificationMessage');
  // Ignored at an income step, and not remembered as seen either: the same message counts further
  // down.
  received.next(completed);
  await settle();
  expect(workflows.continueWorkflow).not.toHaveBeenCalled();
  const sign = step('sign', 'loanSignatureSign');
  // The second reply answers the news with the signature step again. The customer is thus still
  // waiting there when the message is repeated, and only its id can be the reason that it is
  // ignored.
  workflows.continueWorkflow.mockResolvedValueOnce(ok(sign)).mockResolvedValueOnce(ok(sign));
  bloc.add(submission);
  await settle();
  received.next(completed);
  await settle();
  received.next(completed);
  await settle();
  // One call for the submission and one for the first news at the signature step.
  expect(workflows.continueWorkflow).toHaveBeenCalledTimes(2);
  received.next(news('2', 'SignFailedNotificationMessage'));
  // No settle is needed, as news of a failure changes the state without asking the back-end.
  expect(bloc.state).toMatchObject({ isError: true });
});

test('a reply that comes after the customer has left changes nothing', async () => {
  const { bloc, settle, shown } = await apply();
  bloc.add(submission);
  // Closed while the reply is pending. shown reads the forms and not the bloc, so it would reveal
  // a late reply that still loaded "second".
  bloc.close();
  await settle();
  expect(shown()).toBe('first');
});
