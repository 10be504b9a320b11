/*
 * Translates between the workflow API's DTOs and the domain's types, with pure functions that make
 * no calls. Replies to a step are joined with the place they belong to, because the reply itself
 * is not read for one. Gaps in a reply become defaults or undefined values, not errors.
 */
import { stringifyJson } from 'sarvo_http';
import { enumValueFromString } from 'sarvo_shared_core';
import type {
  FlowInstanceDto,
  WorkflowInitRequestV2,
  WorkflowResponseV2,
  WorkflowUpdateResponseV2,
} from 'selfcareapi/workflow';
import type { FlowData } from '../../domain/workflow/FlowData.ts';
import type { WorkflowPlace } from '../../domain/workflow/FormFlowRequest.ts';
import {
  type StartWorkflowResponse,
  type WorkflowType,
  workflowTypes,
} from '../../domain/workflow/StartWorkflowResponse.ts';
import type { WorkflowResponseUpdate } from '../../domain/workflow/WorkflowResponseUpdate.ts';

/**
 * One item for each entry: { a: '1' } becomes [{ key: 'a', value: '1' }].
 */
export const toInitRequest = (initData: Readonly<Record<string, string>>): WorkflowInitRequestV2 => ({
  initItems: Object.entries(initData).map(([key, value]) => ({ key, value })),
});

/** The name may stand behind others: "Forms.loanWorkflow". An unknown one must not cost the form. */
const toWorkflowType = (formType: string | undefined): WorkflowType =>
  enumValueFromString(workflowTypes, formType?.split('.').at(-1)) ?? 'avatarWizard';

/**
 * The form is handed on as JSON text, for the form's own parser to read. A missing form becomes
 * the text 'null', so dynamicForm is a string in either case.
 */
export const toStartWorkflowResponse = (
  { formType, form }: WorkflowResponseV2,
  place: WorkflowPlace,
): StartWorkflowResponse => ({
  type: toWorkflowType(formType),
  dynamicForm: stringifyJson(form ?? null),
  place,
});

export const toWorkflowResponseUpdate = (
  { succeeded, formElements }: WorkflowUpdateResponseV2,
  place: WorkflowPlace,
): WorkflowResponseUpdate => ({ succeeded, formElements, place });

export function toFlowData({ flowInstanceId, additionalData = {} }: FlowInstanceDto): FlowData {
  const loanType = additionalData.SELECTED_OFFER_PRODUCT_TYPE;
  // The flag comes as text. 'TRUE' and 'true' both count, a missing one does not; a joint loan
  // with product 'CL' keeps loanType 'CL' but has journeyType 'JL'.
  const isJoint = additionalData.IS_JOINT_LENDING_FLOW?.toLowerCase() === 'true';
  return {
    flowInstanceId,
    loanType,
    journeyType: isJoint ? 'JL' : loanType,
    applicationCode: additionalData.APPLICATION_CODE,
    selectedOfferId: additionalData.SELECTED_OFFER_ID,
  };
}
