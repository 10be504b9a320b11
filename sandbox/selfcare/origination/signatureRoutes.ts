import { Hono } from 'hono';
import { VnLoanSignatureApi } from 'selfcareapi';
import { checkCode, sendCode } from '../../codes/oneTimeCodes.ts';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { findFlow } from '../../workflow/flows.ts';
import { mustVisitShop } from '../../workflow/loanSignature/check.ts';
import { type Caller, customer } from '../Caller.ts';
import { pdf } from '../contracts/pdf.ts';
import { serveApi } from '../serveApi.ts';

function requestCode(_args: object, caller: Caller) {
  sendCode(caller.world, customer(caller).phoneNumber, 'contractSignature');
  return {};
}

function verifyCode(otp = '', caller: Caller): void {
  const { phoneNumber } = customer(caller);
  const sent = caller.world.codes.sent.findLast((it) => it.recipient === phoneNumber);
  if (!sent) throw refusal(404);
  const outcome = checkCode(caller.world, sent.id, otp);
  if ('validationToken' in outcome) return;
  const isExpired = outcome.validPeriodInSeconds < 0;
  const isBlocked = outcome.remainingAttempts === 0;
  throw refusal(409, { message: isExpired ? 'OTP_EXPIRED' : isBlocked ? 'OTP_BLOCKED' : 'OTP_INCORRECT' });
}

const template = { templateId: 'GTC', type: 'EFORM_FPT', version: '1' };

export const signatureRoutes = new Hono<SandboxEnv>().route(
  '/',
  serveApi(VnLoanSignatureApi, {
    documentsContent: ({ documentId }) => pdf('Contract', String(documentId)),
    templatesContentV1: ({ templateCode }) => pdf('Terms', String(templateCode)),
    applicationsSignatureDocumentsV2: ({ applicationId }) => ({
      contractualDocuments: [{ type: 'LOAN_CONTRACT', printoutExternalId: `${applicationId}-contract` }],
      flags: {},
      templates: [template],
    }),
    applicationsCheckV2(_args, caller) {
      const flow = findFlow(caller.world, customer(caller), 'loan-signature');
      if (flow && mustVisitShop(flow)) throw refusal(409, { Message: 'POS_VISIT_NEEDED' });
    },
    econtractSignRequestV2: requestCode,
    econtractRegenerateV2: requestCode,
    econtractSignVerifyV2({ body: { otp, applicationCode } }, caller) {
      verifyCode(otp, caller);
      const loan = customer(caller).loans?.find((it) => it.contractNumber === applicationCode);
      if (loan) loan.isNew = undefined;
      return {};
    },
    econsentCheckV2: () => ({ flags: {}, templates: [template] }),
    econsentSignRequestV2: requestCode,
    econsentSignRequestV3: requestCode,
    econsentRegenerateV2: requestCode,
    econsentSignVerifyV2: ({ body: { otp } }, caller) => verifyCode(otp, caller),
    econsentSendEmailV2: () => ({}),
  }),
);
