/*
 * Lets customers sign a loan contract and consent to electronic services, both with one-time
 * codes. A request sends a code for one purpose to the customer's phone, and the matching verify
 * call checks the latest code sent there before it changes anything. A signed contract is marked
 * on the loan itself, while consent is remembered in a set shared by the handlers. Consent also
 * needs a PNG signature before its first code goes out.
 */
import { Hono } from 'hono';
import { VnLoanSignatureApi } from 'selfcareapi';
import { checkCode, requestCode } from '../../codes/oneTimeCodes.ts';
import type { Account } from '../../identity/IdentityState.ts';
import { malformed, refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { findFlow, isSameApplication } from '../../workflow/flows.ts';
import { mustVisitShop } from '../../workflow/loanSignature/check.ts';
import { type Caller, customer } from '../Caller.ts';
import { findLoan } from '../contracts/loans.ts';
import { serveApi } from '../serveApi.ts';
import { loanPapers, paperOf, templates } from './contractPapers.ts';

/**
 * Stored with a sent code as its otpType, so that a code for one purpose can't confirm the other.
 */
type Purpose = 'contractSignature' | 'eServiceSignature';

function sendCodeFor(caller: Caller, purpose: Purpose) {
  requestCode(caller.world, customer(caller).phoneNumber, purpose);
  return {};
}

function verifyCode(caller: Caller, purpose: Purpose, otp = ''): void {
  const { phoneNumber } = customer(caller);
  // Only the newest code to this number counts. Asking for a consent code after a contract code
  // makes the contract code unusable here, with a 404 from the next line.
  const sent = caller.world.codes.sent.findLast((it) => it.recipient === phoneNumber);
  if (sent?.otpType !== purpose) throw refusal(404);
  const outcome = checkCode(caller.world, sent.id, otp);
  if ('validationToken' in outcome) return;
  // Expiry is looked at before the remaining attempts, so a code that is both expired and used up
  // is reported as OTP_EXPIRED.
  const isExpired = outcome.validPeriodInSeconds < 0;
  const isBlocked = outcome.remainingAttempts === 0;
  throw refusal(409, { message: isExpired ? 'OTP_EXPIRED' : isBlocked ? 'OTP_BLOCKED' : 'OTP_INCORRECT' });
}

/** A contract is signed once. */
function unsignedLoanOf(caller: Caller, contractNumber = '') {
  const loan = findLoan(caller, contractNumber);
  if (!loan.isNew) throw malformed('the contract is signed already', { message: 'ALREADY_SIGNED' }, 409);
  return loan;
}

/**
 * Lives as long as the process, outside the caller's world, and goes by object identity: an equal
 * copy of an account has not consented. Being weak, it does not keep accounts in memory.
 */
const consenting = new WeakSet<Account>();

/** Whoever has a contract has consented to the electronic services before. */
const hasConsented = (account: Account) =>
  consenting.has(account) || account.loans?.some((it) => !it.isNew) === true;

async function takeSignature(caller: Caller, picture: Blob) {
  // The first byte of a PNG is not text, so the check reads the three letters after it. A shorter
  // or empty picture fails as well.
  const isPng = (await picture.slice(1, 4).text()) === 'PNG';
  if (!isPng) throw refusal(400, { message: 'the signature is no PNG picture' });
  return sendCodeFor(caller, 'eServiceSignature');
}

const requestContractCode = (
  { body: { applicationCode } }: { readonly body: { readonly applicationCode?: string } },
  caller: Caller,
) => {
  unsignedLoanOf(caller, applicationCode);
  return sendCodeFor(caller, 'contractSignature');
};

export const signatureRoutes = new Hono<SandboxEnv>().route(
  '/',
  serveApi(VnLoanSignatureApi, {
    documentsContent: ({ documentId }, caller) => paperOf(caller, String(documentId)),
    templatesContentV1({ templateCode }) {
      const template = templates[String(templateCode)];
      if (!template) throw refusal(404);
      return template();
    },
    applicationsSignatureDocumentsV2: ({ applicationId }, caller) => ({
      contractualDocuments: Object.keys(loanPapers).map((kind) => ({
        type: `LOAN_${kind.toUpperCase()}`,
        printoutExternalId: `${findLoan(caller, applicationId).contractNumber}-${kind}`,
      })),
      flags: {},
      templates: [{ templateId: 'GTC', type: 'GTC', version: '1' }],
    }),
    applicationsCheckV2({ applicationId }, caller) {
      const isMeant = isSameApplication({ ApplicationCode: String(applicationId) });
      const flow = findFlow(caller.world, customer(caller), 'loan-signature', isMeant);
      // A customer without a matching flow passes; the refusal needs a flow whose state calls for
      // a visit.
      if (flow && mustVisitShop(flow)) throw refusal(409, { Message: 'POS_VISIT_NEEDED' });
    },
    econtractSignRequestV2: requestContractCode,
    econtractRegenerateV2: requestContractCode,
    econtractSignVerifyV2({ body: { otp, applicationCode } }, caller) {
      const loan = unsignedLoanOf(caller, applicationCode);
      verifyCode(caller, 'contractSignature', otp);
      // Comes after verifyCode, which throws on a wrong code and so leaves the loan unsigned. From
      // here on unsignedLoanOf refuses the loan, and hasConsented counts it as a signed contract.
      loan.isNew = undefined;
      return {};
    },
    econsentCheckV2(_args, caller) {
      // Thrown although nothing failed: 204 tells the client that there is nothing left to consent
      // to.
      if (hasConsented(customer(caller))) throw refusal(204);
      return {
        flags: {},
        templates: [
          { templateId: 'ADS', type: 'ADVERTISING', version: '1' },
          { templateId: 'ESERVICE', type: 'EFORM_FPT', version: '1' },
        ],
      };
    },
    econsentSignRequestV2({ body: { signature = '' } }, caller) {
      // Takes what follows the marker of a data URL: "data:image/png;base64,iVBO" gives "iVBO".
      // Without the marker the picture is empty and takeSignature refuses it with 400.
      const [, base64 = ''] = signature.split(';base64,');
      return takeSignature(caller, new Blob([Buffer.from(base64, 'base64')]));
    },
    econsentSignRequestV3: ({ signature }, caller) => takeSignature(caller, signature.content as Blob),
    econsentRegenerateV2: (_args, caller) => sendCodeFor(caller, 'eServiceSignature'),
    econsentSignVerifyV2({ body: { otp } }, caller) {
      verifyCode(caller, 'eServiceSignature', otp);
      consenting.add(customer(caller));
    },
    econsentSendEmailV2: () => ({}),
  }),
);
