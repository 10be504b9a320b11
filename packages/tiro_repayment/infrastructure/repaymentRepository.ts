/*
 * Wraps the back-end's two repayment APIs so that callers get domain values or a
 * `RepaymentFailure`, not an exception. Replies are mapped inside the function handed to `call` or
 * `callOnce`, so one that can't be mapped ends as a failure too. Reading goes through `call`;
 * submitting a promise goes through `callOnce`, as it must not be done twice.
 */
import type { Decimal } from 'decimal.js';
import type { ServiceLocator } from 'sarvo_core';
import { toIsoText } from 'sarvo_shared_core';
import { VnRepaymentPtpApi } from 'selfcareapi/promiseToPay';
import { RepaymentApi } from 'selfcareapi/repayment';
import type { PromiseToPay } from '../domain/promise/PromiseToPay.ts';
import { toContracts, toPtpContract, toPtpEvaluation } from './mapping.ts';
import { repaymentCalls } from './repaymentCalls.ts';

export function repaymentRepository(di: ServiceLocator) {
  const contracts = di.get(RepaymentApi);
  const promises = di.get(VnRepaymentPtpApi);
  const { call, callOnce } = repaymentCalls(di);
  return {
    /** What the customer can pay for; what is due first comes first. */
    getContracts: () => call(async () => toContracts(await contracts.getRepaymentContracts({}))),

    /** The bank account that money for this contract can be sent to. */
    getVirtualAccount: (contractNumber: string, amount: Decimal) =>
      call(() => contracts.getVirtualAccountV2({ contractNumber, minAmount: amount.trunc().toNumber() })),

    // The contract number goes to the mapping beside the reply, so the mapped contract can be tied
    // to the number that was asked for.
    getPtpEligibility: (contractNumber: string) =>
      call(async () => toPtpContract(contractNumber, await promises.getPtpEligibility({ contractNumber }))),

    submitPtpEvaluation({ entityId, promiseDate, promiseAmount }: PromiseToPay) {
      // The amount keeps its fraction here, unlike in `getVirtualAccount`: 60000.5 is sent as
      // 60000.5, where the other would ask for 60000.
      const promise = { promiseDate: toIsoText(promiseDate), promiseAmount: promiseAmount.toNumber() };
      return callOnce(async () =>
        toPtpEvaluation(await promises.submitPtpEvaluation({ body: { entityId, ...promise } })),
      );
    },
  };
}

/**
 * Taken from the function itself, so a changed method changes the type with it.
 */
export type RepaymentRepository = ReturnType<typeof repaymentRepository>;
