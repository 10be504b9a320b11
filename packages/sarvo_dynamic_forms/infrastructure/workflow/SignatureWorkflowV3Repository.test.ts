import { createSandbox } from 'sandbox';
import { TestBackEnd } from 'sarvo_auth/testing';
import type { TestFlags } from 'sarvo_shared_core/testing';
import { VnLoanSignatureApi } from 'selfcareapi/loanSignature';
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { createWorkflowApp } from '../../testing/createWorkflowApp.ts';
import {
  ISignatureWorkflowV3Repository,
  LoanSignatureStorageToken,
  WorkflowFailure,
} from '../../workflow.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
beforeEach(() => backEnd.reset());
afterEach(async () => {
  expect((await backEnd.requests()).filter(({ malformed }) => malformed)).toEqual([]);
});
afterAll(backEnd.stop);

const form = 'loan_signature';
/** Waits for her signature. */
const ApplicationCode = '3402210033';
const signing = 'loanSignatureSignId';

async function start(flags: TestFlags = {}) {
  const { locator } = await createWorkflowApp({ url: backEnd.url, username: 'lan.trinh03', flags });
  return { locator, signature: locator.get(ISignatureWorkflowV3Repository) };
}

test('the app notices that the contract is signed, and push messages wait until it has moved on', async () => {
  const { locator, signature } = await start();
  await signature.runWorkflow({ ApplicationCode });
  await signature.continueWorkflow(form, [{ id: 'loanSignatureCheckId', property: 'isDone', value: 'true' }]);
  await signature.continueWorkflow(form, [{ id: 'summary', property: 'consent', value: 'true' }]);
  expect([await signature.getCheck(signing), signature.isNotificationBlocked]).toEqual([false, false]);

  const contracts = locator.get(VnLoanSignatureApi);
  await contracts.econtractSignRequestV2({ body: { applicationCode: ApplicationCode } });
  const [{ code: otp }] = (await backEnd.control('GET codes')) as [{ readonly code: string }];
  await contracts.econtractSignVerifyV2({ body: { applicationCode: ApplicationCode, otp } });
  expect([await signature.getCheck(signing), signature.isNotificationBlocked]).toEqual([true, true]);
  signature.unblockNotification();
  expect(signature.isNotificationBlocked).toBe(false);
  expect((await signature.continueWorkflow(form, []))._unsafeUnwrap().dynamicForm).toContain(ApplicationCode);
});

test.each([
  [{}, '/v3/multiworkflow/loan-signature/'],
  [{ us_80230_signature_with_state_machine: '' }, '/v1/external-signature/'],
])('with the flags %j, contracts are signed at %s', async (flags, path) => {
  const { signature } = await start(flags);
  await signature.runWorkflow({ ApplicationCode });
  await signature.continueWorkflow(form, []);
  await signature.updateFlow(form, []);
  const calls = await backEnd.requests(path);
  expect(calls.map(({ method, status }) => [method, status])).toEqual([
    ['PUT', 200],
    ['PATCH', 200],
    ['PATCH', 200],
  ]);
});

test('before there is a flow, its identification is sent empty', async () => {
  const { signature, locator } = await start();
  await locator.get(LoanSignatureStorageToken).setIsNewWorkflow(true);
  expect((await signature.continueWorkflow(form, []))._unsafeUnwrapErr()).toEqual(
    WorkflowFailure.unauthenticated(),
  );
  await signature.getCheck(signing);
  const calls = [...(await backEnd.requests('/v3')), ...(await backEnd.requests('/loan-signature'))];
  expect(calls.map(({ headers }) => headers['x-flow-identification'])).toEqual(['', '']);
});

test('a check that fails blocks nothing', async () => {
  const { signature } = await start();
  await backEnd.control('POST faults', {
    path: '/loan-signature/states/workflow-view',
    status: 500,
    times: 2,
  });
  expect([await signature.getCheck(signing), signature.isNotificationBlocked]).toEqual([false, false]);
});
