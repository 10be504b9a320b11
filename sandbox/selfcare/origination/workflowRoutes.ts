import { Hono } from 'hono';
import {
  LoanOriginationWorkflowApi,
  QZDLoanSignatureApi,
  QZDLoanSignatureV3WorkflowApi,
  QZDLoanSignatureV4WorkflowApi,
  WorkflowV2Api,
} from 'selfcareapi';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { pdf } from '../contracts/pdf.ts';
import { serveApi } from '../serveApi.ts';

/** Says that a journey has no next step: there are no forms here yet. */
const noForm = () => {
  throw refusal(204);
};

const workflows = serveApi(WorkflowV2Api, {
  v2MultiworkflowWorkflowTypeRunPut: noForm,
  v2MultiworkflowWorkflowTypeContinuePatch: noForm,
  v2MultiworkflowWorkflowTypeUpdatePatch: noForm,
  v2MultiworkflowWorkflowTypeFlowInstancesGet: () => ({ instances: [] }),
});

const signatures = serveApi(QZDLoanSignatureV3WorkflowApi, {
  v3WorkflowLoanSignatureRun: noForm,
  v3WorkflowLoanSignatureContinue: noForm,
  v3WorkflowLoanSignatureUpdate: noForm,
});

const externalSignatures = serveApi(QZDLoanSignatureV4WorkflowApi, {
  v4LoanSignatureRun: noForm,
  v4LoanSignatureContinue: noForm,
  v4LoanSignatureUpdate: noForm,
});

export const workflowRoutes = new Hono<SandboxEnv>()
  .route('/', workflows)
  .route('/', signatures)
  .route('/', externalSignatures)
  .route(
    '/',
    serveApi(QZDLoanSignatureApi, {
      statesWorkflowView: () => '"none"',
      getContent: ({ documentId = '' }) => pdf('Document', documentId),
    }),
  )
  .route(
    '/',
    serveApi(LoanOriginationWorkflowApi, {
      consentsTextKeyGet: () => ({ text: 'Tôi đồng ý xác minh tài khoản ngân hàng.', version: '1' }),
    }),
  );
