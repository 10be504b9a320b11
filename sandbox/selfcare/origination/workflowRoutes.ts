/*
 * Exposes the workflow player through several generations of the API. The general routes take the
 * workflow type from the path, while the older signature routes are bound to loan-signature; both
 * end in the same run, submit and save, so a flow started through one can be continued through
 * another. Flows are looked up per customer in the caller's world. Documents and consent texts are
 * served beside them.
 */
import { Hono } from 'hono';
import {
  LoanOriginationWorkflowApi,
  QZDLoanSignatureApi,
  QZDLoanSignatureV3WorkflowApi,
  QZDLoanSignatureV4WorkflowApi,
  WorkflowV2Api,
} from 'selfcareapi';
import type { WorkflowInitRequestV2 } from 'selfcareapi/workflow';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { findFlow, forgetFlow } from '../../workflow/flows.ts';
import { currentState, run, type Sent, save, submit } from '../../workflow/player.ts';
import { type Caller, customer } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { paperOf } from './contractPapers.ts';

const workflows = serveApi(WorkflowV2Api, {
  v2MultiworkflowWorkflowTypeRunPut: ({ workflowType, body }, caller) =>
    run(caller, String(workflowType), body),
  // The type picks the flow and is split off, so that the player gets just the rest of the request
  // as what was sent.
  v2MultiworkflowWorkflowTypeContinuePatch: ({ workflowType, ...sent }, caller) =>
    submit(caller, String(workflowType), sent),
  // Differs from continuing in that it goes to save instead of submit, with the same split of the
  // arguments.
  v2MultiworkflowWorkflowTypeUpdatePatch: ({ workflowType, ...sent }, caller) =>
    save(caller, String(workflowType), sent),
  v2MultiworkflowWorkflowTypeFlowInstancesGet({ workflowType }, caller) {
    const flow = findFlow(caller.world, customer(caller), String(workflowType));
    // A flow that reached its end is reported like one that was never started, so the reply holds
    // one instance at most and isFinalized can be a constant false.
    if (!flow || flow.step.isEnd) return { instances: [] };
    const { productType, offerId, ApplicationCode } = flow.initData;
    // These values come from what the flow was started with, not from its later steps.
    const additionalData = {
      SELECTED_OFFER_PRODUCT_TYPE: productType,
      SELECTED_OFFER_ID: offerId,
      APPLICATION_CODE: ApplicationCode,
    };
    return {
      instances: [
        { flowInstanceId: flow.id, flowName: flow.journey.name, isFinalized: false, additionalData },
      ],
    };
  },
  // Forgets the flow of this type for this customer; other types are left alone.
  v2MultiworkflowWorkflowTypeStateResetPost: ({ workflowType }, caller) =>
    forgetFlow(caller.world, customer(caller), String(workflowType)),
});

/**
 * Binds the three player calls to one workflow type, so that V3 and V4 share one behaviour and a
 * change here reaches both.
 */
const signature = {
  run: ({ body }: { readonly body: WorkflowInitRequestV2 }, caller: Caller) =>
    run(caller, 'loan-signature', body),
  submit: (sent: Sent, caller: Caller) => submit(caller, 'loan-signature', sent),
  save: (sent: Sent, caller: Caller) => save(caller, 'loan-signature', sent),
};

/** What customers agree to, by key. */
const consents: Readonly<Record<string, string>> = {
  'bank-verification-consent': 'Tôi đồng ý xác minh tài khoản ngân hàng.',
  'direct-debit-tc': 'Tôi cho phép thu các kỳ trả góp từ tài khoản ngân hàng của tôi.',
  'direct-debit-disclaimer': 'Ngân hàng có thể thu phí khi tài khoản không đủ số dư.',
};

export const workflowRoutes = new Hono<SandboxEnv>()
  .route('/', workflows)
  .route(
    '/',
    serveApi(QZDLoanSignatureV3WorkflowApi, {
      v3WorkflowLoanSignatureRun: signature.run,
      v3WorkflowLoanSignatureContinue: signature.submit,
      v3WorkflowLoanSignatureUpdate: signature.save,
    }),
  )
  .route(
    '/',
    serveApi(QZDLoanSignatureV4WorkflowApi, {
      v4LoanSignatureRun: signature.run,
      v4LoanSignatureContinue: signature.submit,
      v4LoanSignatureUpdate: signature.save,
    }),
  )
  .route(
    '/',
    serveApi(QZDLoanSignatureApi, {
      // The quotes are part of the reply: a state named ABC is sent as "ABC", which makes the body
      // a valid JSON string.
      statesWorkflowView: ({ xFlowIdentification }, caller) =>
        `"${currentState(caller, 'loan-signature', xFlowIdentification)}"`,
      getContent: ({ documentId = '' }, caller) => paperOf(caller, documentId),
    }),
  )
  .route(
    '/',
    serveApi(LoanOriginationWorkflowApi, {
      multiworkflowWorkflowTypeStateResetPost: ({ workflowType }, caller) =>
        forgetFlow(caller.world, customer(caller), String(workflowType)),
      // An unknown key is not refused; its reply has a version but an undefined text.
      consentsTextKeyGet: ({ textKey }) => ({ text: consents[String(textKey)], version: '1' }),
    }),
  );
