/*
 * Drives the signing of a loan as a workflow that is started with run, moved on with continue and
 * saved with update. Two APIs offer these operations at different paths and share the tables
 * below, so a change to a table reaches both. A third API tells which step the workflow is in and
 * fetches document content.
 */
import { type ApiClient, bytes, defineApi, get, named, patch, put, raw, text } from 'sarvo_api';
import { pdf } from './common.ts';
import { plainText } from './plainText.ts';
import {
  phaseIdentification,
  SaveFormRequestV2,
  WorkflowInitRequestV2,
  WorkflowResponseV2,
  WorkflowUpdateResponseV2,
} from './workflow.ts';

/**
 * The first argument is the header's name on the wire; callers pass the value under the key it has
 * in the table.
 */
const flowIdentification = named('X-Flow-Identification', text);

/**
 * Takes no flow header, unlike the later steps, which have to say which flow they belong to.
 */
const run = { body: WorkflowInitRequestV2, reply: raw(WorkflowResponseV2) };
const step = { headers: { flowIdentification, phaseIdentification }, body: SaveFormRequestV2 };
/**
 * Sends the same headers and form as `save`; only the reply differs, a whole workflow here and an
 * update's result there.
 */
const next = { ...step, reply: raw(WorkflowResponseV2) };
const save = { ...step, reply: raw(WorkflowUpdateResponseV2) };

// The flag "us_80230_signature_with_state_machine" chooses between these two: on, it is the second.

export const QZDLoanSignatureV3WorkflowApi = defineApi('QZDLoanSignatureV3WorkflowApi', 'tiro_api_zud', {
  v3WorkflowLoanSignatureRun: put('/v3/multiworkflow/loan-signature/run', run),
  v3WorkflowLoanSignatureContinue: patch('/v3/multiworkflow/loan-signature/continue', next),
  v3WorkflowLoanSignatureUpdate: patch('/v3/multiworkflow/loan-signature/update', save),
});
export type QZDLoanSignatureV3WorkflowApi = ApiClient<typeof QZDLoanSignatureV3WorkflowApi>;

/**
 * Apart from the version in their names, the operations mirror those above, with the same verbs,
 * bodies and replies, so callers can switch with little change.
 */
export const QZDLoanSignatureV4WorkflowApi = defineApi('QZDLoanSignatureV4WorkflowApi', 'tiro_api_zud', {
  v4LoanSignatureRun: put('/v1/external-signature/run', run),
  v4LoanSignatureContinue: patch('/v1/external-signature/continue', next),
  v4LoanSignatureUpdate: patch('/v1/external-signature/update', save),
});
export type QZDLoanSignatureV4WorkflowApi = ApiClient<typeof QZDLoanSignatureV4WorkflowApi>;

/**
 * Here the flow header goes by the key xFlowIdentification, so the argument's name differs from
 * that of the workflow steps though the header is the same.
 */
export const QZDLoanSignatureApi = defineApi('QZDLoanSignatureApi', 'tiro_api_zud', {
  /** The name of the step that the back-end is in, perhaps in quotes. */
  statesWorkflowView: get('/loan-signature/states/workflow-view', {
    headers: { xFlowIdentification: flowIdentification },
    reply: plainText,
  }),
  getContent: get('/v1/documents/content', {
    headers: pdf.headers,
    query: { documentId: text, format: text },
    reply: raw(bytes),
  }),
});
export type QZDLoanSignatureApi = ApiClient<typeof QZDLoanSignatureApi>;
