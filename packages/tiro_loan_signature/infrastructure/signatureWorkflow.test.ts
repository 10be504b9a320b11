import { err } from 'neverthrow';
import { type ISignatureWorkflowV3Repository, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { expect, test, vi } from 'vitest';
import { signatureWorkflow } from './signatureWorkflow.ts';

test('a signature begins with all that the application hands on to it', async () => {
  const run = vi.fn(async () => err(WorkflowFailure.unexpected()));
  const signing = {} as ISignatureWorkflowV3Repository;
  const unused = { workflows: { named: vi.fn() }, addresses: { getFormType: vi.fn(), getInitData: vi.fn() } };
  const start = { applicationCode: 'A1', productType: 'CL', initData: { Channel: 'shop' } };
  await signatureWorkflow({ journey: { run }, signing, ...unused }, start)();
  expect(run).toHaveBeenCalledWith(signing, { ApplicationCode: 'A1', ProductType: 'CL', Channel: 'shop' });
});
