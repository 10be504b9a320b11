/*
 * Handles direct debit mandates for a customer's contracts, electronic ones here and paper ones
 * through the spread-in handlers. Electronic mandates are appended to a list in the caller's
 * world, and the last one for a contract is the one that counts. The details route merges both
 * kinds into one status. Contracts are resolved against the calling customer first, so somebody
 * else's number ends in 404.
 */
import { randomUUID } from 'node:crypto';
import { toLocal } from 'sarvo_shared_core/DateTime';
import { DirectDebitApi, type EMandateRequest, type EMandateStatus } from 'selfcareapi/directDebit';
import { fullNameOf } from '../../customers/Customer.ts';
import { refusal } from '../../replies.ts';
import type { World } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import { emiBalance } from '../contracts/emis.ts';
import { serveApi } from '../serveApi.ts';
import { onDay } from '../values.ts';
import { branches, requireBranch } from './indianBanks.ts';
import { isSignedOnPaper, paperMandateAnswers } from './paperMandates.ts';

/** What a customer wants their bank to agree to. */
export interface AskedMandate {
  readonly eMandateId: string;
  readonly contractNumber: string;
  readonly account: EMandateRequest;
  /**
   * Starts as waiting. submitted counts as set up and blocks a new request, while refused is given
   * to a mandate that a newer one replaces.
   */
  status: EMandateStatus;
}

const vendor = 'local';

/**
 * Relies on mandates being pushed in the order they are asked for; older ones stay in the list.
 */
const latestOf = ({ selfcare }: World, contractNumber: string) =>
  selfcare.mandates.findLast((it) => it.contractNumber === contractNumber);

/** The contract and the account that its instalments came from so far. That of a credit line is at a bank without mandates. */
function contractOf(caller: Caller, contractCode: string | number) {
  // Codes from the path may be numbers, while account numbers are compared as text.
  const number = String(contractCode);
  const { emis = [], lumars = [] } = customer(caller);
  const emi = emis.find(({ accountNumber }) => accountNumber === number);
  if (emi) {
    return {
      number,
      loanType: 'EMI_LOAN',
      instalment: emiBalance(caller, emi).due,
      ifsc: 'TARB0000001',
    } as const;
  }
  if (!lumars.some(({ accountNumber }) => accountNumber === number)) throw refusal(404);
  // A credit line has no fixed instalment, hence 0. The bank of this IFSC has no way to prove a
  // mandate, so its branch has emandate false.
  return { number, loanType: 'LUMAR_LOAN', instalment: 0, ifsc: 'CHMB0000001' } as const;
}

export const mandateRoutes = serveApi(DirectDebitApi, {
  ...paperMandateAnswers,
  directDebitContractsContractCodeDdmStatusGet: ({ contractCode }, { world }) => ({
    ddmFlow: 'Y',
    isScanMandateUploaded: isSignedOnPaper(world, String(contractCode)) ? 'Y' : 'N',
  }),
  directDebitContractsContractCodeDdmDetailsGet({ contractCode }, caller) {
    const { number, loanType, instalment, ifsc } = contractOf(caller, contractCode);
    const latest = latestOf(caller.world, number);
    // Either kind is enough: a submitted electronic mandate or an uploaded signed form.
    const isSetUp = latest?.status === 'submitted' || isSignedOnPaper(caller.world, number);
    // An electronic mandate that is still waiting or was refused does not change the account
    // shown; the default one for the loan type stays.
    const account = latest?.status === 'submitted' ? latest.account : { ifsc, accountNumber: '50100220060' };
    const branch = branches.find((it) => it.ifsc === account.ifsc);
    return {
      ddmDetails: [
        {
          contractNumber: number,
          ddmStatus: isSetUp ? 'CONFIRMATION_PENDING' : 'NEW',
          accountHolderName: fullNameOf(customer(caller)),
          ...account,
          bankName: branch?.bank?.bankDetails?.name,
          setupStartDate: toLocal(onDay(caller.world, 1)).toPlainDate().toString(),
          ddmContract: { loanType, emiAmount: String(instalment), maxAmount: '100000' },
        },
      ],
      ddmConfigurations: {
        utiltiyNumber: 'TRVL00060',
        corporateName: 'Tarvel Finance',
        purpose: 'Loan instalment',
        frequency: 'As and when presented',
        limit: '100000',
      },
    };
  },
  directDebitContractsContractCodeEMandatePost({ contractCode, body }, caller) {
    const { number } = contractOf(caller, contractCode);
    requireBranch(body);
    const earlier = latestOf(caller.world, number);
    // Must precede the next step, which would otherwise turn a submitted mandate into a refused
    // one. A waiting mandate does not block a new request.
    if (earlier?.status === 'submitted') throw refusal(409);
    // Whoever still has the bank's page for it open can't agree there any more.
    if (earlier) earlier.status = 'refused';
    const asked: AskedMandate = {
      eMandateId: randomUUID(),
      contractNumber: number,
      account: body,
      status: 'waiting',
    };
    caller.world.selfcare.mandates.push(asked);
    return { eMandateId: asked.eMandateId, status: asked.status, vendor };
  },
  directDebitContractsContractCodeEMandateGet({ contractCode }, caller) {
    // Reports the newest mandate, so after a second request the id of the first is no longer
    // returned.
    const latest = latestOf(caller.world, contractOf(caller, contractCode).number);
    if (!latest) throw refusal(404);
    const { eMandateId, status, account } = latest;
    return { eMandateId, status, vendor, authenticationMode: account.authenticationMode };
  },
});
