/*
 * Turns replies of the back-end into domain types, where most fields of a reply may be missing.
 * Contracts are filtered and sorted; promise data gets defaults for its flags, while missing
 * numbers stay undefined so that the promise rules can apply their own defaults.
 */
import { Decimal } from 'decimal.js';
import type { PtpEligibilityResponse, PtpEvaluationResponse } from 'selfcareapi/promiseToPay';
import type { RepaymentContractListDto } from 'selfcareapi/repayment';
import type { RepaymentContract } from 'tiro_domain';
import { sortByDueDate } from '../domain/contracts/sortByDueDate.ts';
import type { RepaymentPtpContract, RepaymentPtpEvaluation } from '../domain/promise/PromiseToPay.ts';

/** A contract without a number is none that somebody could pay for. */
export function toContracts({
  loanContracts = [],
  revolvingContracts = [],
}: RepaymentContractListDto): readonly RepaymentContract[] {
  // Both kinds are merged before sorting, so the order by due date holds across them. An empty
  // array from `flatMap` drops a contract without a number.
  return sortByDueDate([
    ...loanContracts.flatMap(({ contractNumber, ...loan }): RepaymentContract[] =>
      contractNumber ? [{ contractType: 'cel', loanContract: { ...loan, contractNumber } }] : [],
    ),
    ...revolvingContracts.flatMap(({ accountNumber, ...account }): RepaymentContract[] =>
      accountNumber ? [{ contractType: 'rel', relContract: { ...account, accountNumber } }] : [],
    ),
  ]);
}

export function toPtpContract(contractNumber: string, reply: PtpEligibilityResponse): RepaymentPtpContract {
  // Without a `lastPTP` the evaluation is an object with undefined fields, so the rules can read
  // its status without a check.
  const { dueDate, ptpEligible = false, hasActivePTP = false, lastPTP = {} } = reply;
  return {
    entityId: reply.entityId || contractNumber,
    dueDate,
    ptpEligible,
    hasActivePTP,
    lastPTP: toPtpEvaluation(lastPTP),
    minimumAmount: toDecimal(reply.minimumAmount),
    totalAmount: toDecimal(reply.totalAmount),
    maximalLength: toInteger(reply.maximalLength),
    dpd: toInteger(reply.dpd),
  };
}

/**
 * The status is put in lower case because the rules compare it so: ACTIVE becomes active. Without
 * this each status would land in their default case.
 */
export const toPtpEvaluation = ({
  status,
  promiseDate,
  promiseAmount,
}: PtpEvaluationResponse): RepaymentPtpEvaluation => ({
  status: status?.toLowerCase(),
  promiseDate,
  promiseAmount: toDecimal(promiseAmount),
});

type ReplyNumber = PtpEligibilityResponse['dpd'];

/**
 * A missing amount must not become 0: `minimumPromise` puts in its 50,000 only for undefined.
 */
const toDecimal = (value: ReplyNumber) => (value === undefined ? undefined : new Decimal(String(value)));

/** 30.0 days are 30; 30.5 are no number of days. */
function toInteger(value: ReplyNumber): number | undefined {
  // A missing value gives NaN here, and the check below returns undefined for it.
  const number = Number(value);
  return value !== undefined && Number.isInteger(number) ? number : undefined;
}
