import { err, ok, type Result } from 'neverthrow';
import { Subject } from 'rxjs';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import { type StartWorkflowResponse, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import type { PushMessage } from 'sarvo_shared';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { LoanSharedFormManager } from 'tiro_loan_shared/forms';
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

const step = (type: string, formId: string | null = 'form'): Reply =>
  ok({
    type: 'loanWorkflow',
    dynamicForm: JSON.stringify({
      '@name': 'multiWorkFlowForm',
      id: formId,
      stepForms: [{ '@name': 'stepForm', id: 'step', child: { '@name': type, id: type } }],
    }),
  });

const submission = LoanSignatureEvent.continueToNextStep({ onlyChangedValues: false, stayLoaded: false });
const signed = (flowStep: string): PushMessage => ({
  id: '1',
  isDataMessage: true,
  data: { notificationType: 'signatureDynamicFormNotification', payload: { flowStep } },
});

/** A signature that stands in the first of these steps; the back-end answers with the next ones. */
async function open(...steps: readonly Reply[]) {
  const logger = recordingLogger();
  const forms = new LoanSharedFormManager({ logger, trackingProperties: {} });
  forms.types = [
    MultiWorkFlowForm,
    StepForm,
    LoanSignatureProductSummary,
    LoanSignaturePosCheck,
    LoanSignatureSign,
  ];
  const replies = [...steps];
  const answer = async () => replies.shift() ?? err(WorkflowFailure.noNextStep());
  const workflow = { run: vi.fn(answer), goOn: vi.fn(answer) };
  const reinitPhaseStream = new Subject<boolean>();
  const received = new Subject<PushMessage>();
  const signing = { isNotificationBlocked: false };
  const bloc = new LoanSignatureBloc({
    forms,
    workflow,
    signing,
    phases: {
      reinitPhaseStream,
      unauthorizedCallStream: new Subject(),
      shouldReinitPhase: (isOther) => reinitPhaseStream.next(isOther),
      triedUnauthorizedCall: () => {},
    },
    pushMessages: { received },
    flags: { isEnabledCached: () => false },
    logger,
  });
  const settled = () => vi.waitFor(() => expect(bloc.state.isLoading).toBe(false));
  const shown = () => bloc.state.form && forms.getCurrentStep()?.child?.id;
  bloc.add(LoanSignatureEvent.init());
  await settled();
  return { bloc, workflow, signing, reinitPhaseStream, received, settled, shown };
}

test('a double tap submits a step once, with what the customer agreed to', async () => {
  const { bloc, workflow, settled, shown } = await open(step(summary), step(sign));
  bloc.add(LoanSignatureEvent.changeValue({ elementId: summary, propertyName: 'consent', value: true }));
  bloc.add(submission);
  bloc.add(submission);
  await settled();
  expect(workflow.goOn.mock.calls).toEqual([
    ['form', expect.arrayContaining([{ id: summary, property: 'consent', value: 'true' }])],
  ]);
  expect(shown()).toBe(sign);
});

const { networkIssue, unexpected, unauthenticated } = WorkflowFailure;

test.each([
  ['without a connection, the step is submitted once more', networkIssue(), { run: 1, goOn: 2 }],
  ['if the back-end fails, the step is submitted once more', unexpected(), { run: 1, goOn: 2 }],
  ['if it refuses the step, it says where the signature stands', unauthenticated(), { run: 2, goOn: 1 }],
])('%s', async (_, failure, calls) => {
  const { bloc, workflow, settled, shown } = await open(step(sign), err(failure), step(summary));
  bloc.add(submission);
  await settled();
  // The step is gone from the screen: drawn once more, it would ask for another signature.
  expect(bloc.state).toMatchObject({ isError: true, form: undefined });
  bloc.retry();
  bloc.retry();
  await vi.waitFor(() => expect(shown()).toBe(summary));
  expect({ run: workflow.run.mock.calls.length, goOn: workflow.goOn.mock.calls.length }).toEqual(calls);
});

test.each([
  ['can not be read', step('unheardOf')],
  ['has no identifier to submit it by', step(sign, null)],
])('a step that %s is told of, and asked for anew', async (_, broken) => {
  const { bloc, settled, shown } = await open(broken, step(summary));
  if (!bloc.state.isError) bloc.add(submission);
  await settled();
  bloc.retry();
  await vi.waitFor(() => expect(shown()).toBe(summary));
});

test('a signature that moved on elsewhere is taken up from there', async () => {
  const { bloc, workflow, reinitPhaseStream, shown } = await open(step(summary), step(sign));
  workflow.goOn.mockImplementationOnce(async () => {
    reinitPhaseStream.next(true);
    return err(WorkflowFailure.differentPhase());
  });
  bloc.add(submission);
  await vi.waitFor(() => expect(shown()).toBe(sign));
  expect(bloc.state).toMatchObject({ isError: false, isLoading: false });
});

test('news of a failure that overtakes the next step does not have that one submitted unseen', async () => {
  const { bloc, workflow, received, settled, shown } = await open(step(sign), step(summary));
  bloc.add(submission);
  received.next(signed('SignFailedNotificationMessage'));
  bloc.retry();
  await vi.waitFor(() => expect(shown()).toBe(summary));
  await settled();
  expect(workflow.goOn).toHaveBeenCalledOnce();
  expect(bloc.state.isError).toBe(false);
});

const completed = 'ApplicationSignatureCompletedNotificationMessage';

test.each([
  ['fetch the next step for who waits', sign, false, 1],
  ['fetch the next step for who was sent to a shop', visit, false, 1],
  ['submit nothing that the customer still reads', summary, false, 0],
  ['are ignored where a step has heard it already', sign, true, 0],
])('news of the signature %s', async (_, type, isNotificationBlocked, calls) => {
  const { workflow, received, signing, settled } = await open(step(type), step(summary));
  signing.isNotificationBlocked = isNotificationBlocked;
  received.next(signed(completed));
  received.next(signed(completed));
  await settled();
  received.next(signed(completed));
  await settled();
  expect(workflow.goOn).toHaveBeenCalledTimes(calls);
});

test('after the last step the signature is over', async () => {
  const { bloc, settled } = await open(step(summary));
  bloc.add(submission);
  await settled();
  expect(bloc.state).toMatchObject({ isFinished: true, isError: false });
});
