import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  fixed,
  get,
  json,
  jsonObject,
  listOf,
  mapOf,
  model,
  named,
  optional,
  patch,
  post,
  put,
  raw,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

const InitItemV2 = model({
  key: text,
  value: text,
});

export const WorkflowInitRequestV2 = model({
  initItems: required(listOf(InitItemV2)),
});
export type WorkflowInitRequestV2 = TypeOf<typeof WorkflowInitRequestV2>;

const FormPropertyValueV2 = model({
  id: text,
  property: text,
  value: text,
});

export const SaveFormRequestV2 = model({
  formId: text,
  values: required(listOf(FormPropertyValueV2)),
});
export type SaveFormRequestV2 = TypeOf<typeof SaveFormRequestV2>;

export const WorkflowResponseV2 = model({
  formType: text,
  form: jsonObject,
});
export type WorkflowResponseV2 = TypeOf<typeof WorkflowResponseV2>;

export const WorkflowUpdateResponseV2 = model({
  succeeded: boolean,
  errors: listOf(text),
  formElements: listOf(json),
});
export type WorkflowUpdateResponseV2 = TypeOf<typeof WorkflowUpdateResponseV2>;

const LocalizedString = model({
  languageCode: word,
  text,
});

const ValidationError = model({
  componentId: text,
  componentPropertyName: text,
  errorMessage: listOf(LocalizedString),
});

/** The body of a refusal, which comes with status 422. */
export const WorkflowValidationErrorResponse = model({
  validationErrors: listOf(ValidationError),
});
export type WorkflowValidationErrorResponse = TypeOf<typeof WorkflowValidationErrorResponse>;

export const FlowInstanceDto = model({
  flowInstanceId: text,
  subjectId: text,
  flowName: text,
  isFinalized: boolean,
  lastUpdated: dateTime,
  additionalData: mapOf(text),
});
export type FlowInstanceDto = TypeOf<typeof FlowInstanceDto>;

const FlowInstancesResponse = model({
  instances: listOf(FlowInstanceDto),
});

/** Which step the app believes to be in, as the reply before this call named it. */
export const phaseIdentification = named('X-Workflow-Phase-Identification', text);

/** Leaves a step, or saves what was entered so far. */
const step = { headers: { phaseIdentification }, body: SaveFormRequestV2 };

export const WorkflowV2Api = defineApi('WorkflowV2Api', 'tiro_api_zud', {
  v2MultiworkflowWorkflowTypeRunPut: put('/v2/multiworkflow/{workflowType}/run', {
    headers: { phaseIdentification },
    body: optional(WorkflowInitRequestV2),
    reply: raw(WorkflowResponseV2),
  }),
  v2MultiworkflowWorkflowTypeContinuePatch: patch('/v2/multiworkflow/{workflowType}/continue', {
    ...step,
    reply: raw(WorkflowResponseV2),
  }),
  v2MultiworkflowWorkflowTypeUpdatePatch: patch('/v2/multiworkflow/{workflowType}/update', {
    ...step,
    reply: raw(WorkflowUpdateResponseV2),
  }),
  v2MultiworkflowWorkflowTypeFlowInstancesGet: get('/v2/multiworkflow/{workflowType}/flow-instances', {
    query: { includeFinalized: fixed(false) },
    reply: FlowInstancesResponse,
  }),
  v2MultiworkflowWorkflowTypeStateResetPost: post('/v2/multiworkflow/{workflowType}/state-reset'),
});
export type WorkflowV2Api = ApiClient<typeof WorkflowV2Api>;

const LegalConsentResponse = model({
  text,
  version: word,
});

export const LoanOriginationWorkflowApi = defineApi('LoanOriginationWorkflowApi', 'tiro_api_zud', {
  multiworkflowWorkflowTypeStateResetPost: post('/multiworkflow/{workflowType}/state-reset'),
  consentsTextKeyGet: get('/consents/{textKey}', { reply: LegalConsentResponse }),
});
export type LoanOriginationWorkflowApi = ApiClient<typeof LoanOriginationWorkflowApi>;
