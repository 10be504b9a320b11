import { ChainHttpClient, fetchTransport } from 'sarvo_http';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { UserInboxApi } from './inbox.ts';
import { QZDLoanSignatureV3WorkflowApi, QZDLoanSignatureV4WorkflowApi } from './loanSignatureWorkflow.ts';
import { WorkflowV2Api } from './workflow.ts';

const backEnd = vi.fn<typeof fetch>();
const client = new ChainHttpClient(
  { baseUrl: 'https://api.test', headers: {}, timeouts: {} },
  fetchTransport(),
);

beforeEach(() => vi.stubGlobal('fetch', backEnd));
afterEach(() => vi.unstubAllGlobals());

const body = { formId: 'income', values: [{ id: 'salary', property: 'value' }] };
const written = '{"formId":"income","values":[{"id":"salary","property":"value","value":null}]}';

test.each([
  [
    '/v3/multiworkflow/loan-signature/continue',
    QZDLoanSignatureV3WorkflowApi.over(client).v3WorkflowLoanSignatureContinue,
  ],
  ['/v1/external-signature/continue', QZDLoanSignatureV4WorkflowApi.over(client).v4LoanSignatureContinue],
])('%s gets an empty flow identification, and no phase before there is one', async (path, next) => {
  backEnd.mockResolvedValue(new Response(null, { status: 204 }));
  const reply = await next({ flowIdentification: '', body });
  expect(reply.status).toBe(204);
  const [url, sent] = backEnd.mock.lastCall ?? [];
  expect([url, sent?.body]).toEqual([`https://api.test${path}`, written]);
  expect(sent?.headers).toMatchObject({ 'x-flow-identification': '' });
  expect(sent?.headers).not.toHaveProperty('x-workflow-phase-identification');
});

test('a next form keeps the numbers that the form engine tells apart', async () => {
  backEnd.mockResolvedValue(
    new Response('{"formType":"loan","form":{"min":5.0,"max":5}}', {
      headers: { 'content-type': 'application/json', 'x-workflow-phase-identification': 'p2' },
    }),
  );
  const reply = await WorkflowV2Api.over(client).v2MultiworkflowWorkflowTypeContinuePatch({
    workflowType: 'loan-unified',
    phaseIdentification: 'p1',
    body,
  });
  expect(reply.headers['x-workflow-phase-identification']).toBe('p2');
  expect([String(reply.read().form?.min), reply.read().form?.max]).toEqual(['5.0', 5]);
});

test("a message's form stays text, though it is sent as JSON", async () => {
  backEnd.mockResolvedValue(Response.json({ id: 'Thư 1' }));
  expect(await UserInboxApi.over(client).v3UserInboxFormIdGet({ id: '7' })).toBe('{"id":"Thư 1"}');
});
