import { createSandbox } from 'sandbox';
import { TestBackEnd } from 'sarvo_auth/testing';
import type { TestFlags } from 'sarvo_shared_core/testing';
import { VnLoanSignatureApi } from 'selfcareapi/loanSignature';
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { createWorkflowApp } from '../../testing/createWorkflowApp.ts';
import {
  type FormFlowRequest,
  ISignatureWorkflowV3Repository,
  WorkflowFailure,
  type WorkflowPlace,
} from '../../workflow.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
beforeEach(() => backEnd.reset());
afterEach(async () => {
  expect((await backEnd.requests()).filter(({ malformed }) => malformed)).toEqual([]);
});
afterAll(backEnd.stop);

/** Waits for her signature. */
const ApplicationCode = '3402210033';
const signing = 'loanSignatureSignId';

async function start(flags: TestFlags = {}) {
  const { locator } = await createWorkflowApp({ url: backEnd.url, username: 'lan.trinh03', flags });
  return { locator, signature: locator.get(ISignatureWorkflowV3Repository) };
}

const from = (place: WorkflowPlace, ...values: FormFlowRequest['values']): FormFlowRequest => ({
  place,
  formId: 'loan_signature',
  values,
});

test('the app notices that the contract is signed, and push messages wait until it has moved on', async () => {
  const { locator, signature } = await start();
  const { place: begun } = (await signature.runWorkflow({ ApplicationCode }))._unsafeUnwrap();
  const isDone = { id: 'loanSignatureCheckId', property: 'isDone', value: 'true' };
  const { place: summary } = (await signature.continueWorkflow(from(begun, isDone)))._unsafeUnwrap();
  const consent = { id: 'summary', property: 'consent', value: 'true' };
  const { place } = (await signature.continueWorkflow(from(summary, consent)))._unsafeUnwrap();
  const check = () => signature.getCheck(signing, place.flowIdentification);
  expect([await check(), signature.isNotificationBlocked]).toEqual([false, false]);

  const contracts = locator.get(VnLoanSignatureApi);
  await contracts.econtractSignRequestV2({ body: { applicationCode: ApplicationCode } });
  const [{ code: otp }] = (await backEnd.control('GET codes')) as [{ readonly code: string }];
  await contracts.econtractSignVerifyV2({ body: { applicationCode: ApplicationCode, otp } });
  expect([await check(), signature.isNotificationBlocked]).toEqual([true, true]);
  signature.unblockNotification();
  expect(signature.isNotificationBlocked).toBe(false);
  expect((await signature.continueWorkflow(from(place)))._unsafeUnwrap().dynamicForm).toContain(
    ApplicationCode,
  );
});

test.each([
  [{}, '/v3/multiworkflow/loan-signature/'],
  [{ us_80230_signature_with_state_machine: '' }, '/v1/external-signature/'],
])('with the flags %j, contracts are signed at %s', async (flags, path) => {
  const { signature } = await start(flags);
  const begun = await signature.runWorkflow({ ApplicationCode });
  const next = await signature.continueWorkflow(from(begun._unsafeUnwrap().place));
  await signature.updateFlow(from(next._unsafeUnwrap().place));
  const calls = await backEnd.requests(path);
  expect(calls.map(({ method, status }) => [method, status])).toEqual([
    ['PUT', 200],
    ['PATCH', 200],
    ['PATCH', 200],
  ]);
});

test('before there is a flow, its identification is sent empty', async () => {
  const { signature } = await start();
  const refused = WorkflowFailure.unauthenticated();
  expect((await signature.continueWorkflow(from({})))._unsafeUnwrapErr()).toEqual(refused);
  const [call] = await backEnd.requests('/v3');
  expect(call?.headers['x-flow-identification']).toBe('');
});

test('a check that fails blocks nothing', async () => {
  const { signature } = await start();
  await backEnd.control('POST faults', {
    path: '/loan-signature/states/workflow-view',
    status: 500,
    times: 2,
  });
  expect([await signature.getCheck(signing), signature.isNotificationBlocked]).toEqual([undefined, false]);
});
