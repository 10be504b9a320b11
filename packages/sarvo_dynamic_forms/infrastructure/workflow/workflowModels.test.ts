/*
 * Pins down how back-end replies become domain values: the form's text, the workflow type and the
 * journey type.
 */
import { type JsonObject, parseJson } from 'sarvo_http/json';
import { expect, test } from 'vitest';
import { toFlowData, toStartWorkflowResponse } from './workflowModels.ts';

// An ordinary JSON.parse would turn 5.0 into 5 and 9007199254740993, which is 2^53 + 1, into
// 9007199254740992.
test('a form keeps its numbers as they were sent, and its order', () => {
  const form = parseJson('{"min":5.0,"max":5,"id":9007199254740993}') as JsonObject;
  expect(toStartWorkflowResponse({ form }, {}).dynamicForm).toBe('{"min":5.0,"max":5,"id":9007199254740993}');
  expect(toStartWorkflowResponse({}, {}).dynamicForm).toBe('null');
});

// The rows cover a prefix, other capitals, no name at all and an unknown name.
test.each([
  ['Forms.loanWorkflow', 'loanWorkflow'],
  ['BANKVERIFICATION', 'bankVerification'],
  [undefined, 'avatarWizard'],
  ['Forms.somethingNew', 'avatarWizard'],
])('%s is a form of the type %s', (formType, type) => {
  expect(toStartWorkflowResponse({ formType }, {}).type).toBe(type);
});

test('joint lending is a journey of its own', () => {
  const additionalData = { IS_JOINT_LENDING_FLOW: 'TRUE', SELECTED_OFFER_PRODUCT_TYPE: 'CL' };
  expect(toFlowData({ additionalData })).toMatchObject({ loanType: 'CL', journeyType: 'JL' });
  expect(toFlowData({}).journeyType).toBeUndefined();
});
