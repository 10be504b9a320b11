import { randomUUID } from 'node:crypto';
import { epochMilliseconds, parseDateTime } from 'sarvo_shared_core/DateTime';
import { VnRepaymentPtpApi } from 'selfcareapi';
import type { PtpEvaluationResponse } from 'selfcareapi/promiseToPay';
import { refusal } from '../../replies.ts';
import { now, type World } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import { balance } from '../contracts/creditAccounts.ts';
import { dueAmount, findLoan, loanDaysLate } from '../contracts/loans.ts';
import { serveApi } from '../serveApi.ts';
import { onDay } from '../values.ts';

/** The lender takes short promises at once, thinks about longer ones, and refuses a whole week. */
const decisions: Readonly<Record<number, { status: string; afterSeconds?: number }>> = {
  5: { status: 'ACTIVE', afterSeconds: 12 },
  6: { status: 'REJECTED', afterSeconds: 12 },
  7: { status: 'REJECTED' },
};

export interface MadePromise extends PtpEvaluationResponse {
  /** What becomes of it, and when. */
  readonly decision: string;
  readonly decidedAt: number;
}

const day = 24 * 60 * 60 * 1000;

function whatIsDue(caller: Caller, contractNumber: string | number) {
  const number = String(contractNumber);
  const account = customer(caller).accounts?.find((it) => it.accountNumber === number);
  if (account) {
    const { due, minimum } = balance(caller, account);
    return { entityId: number, dueIn: account.dueIn, total: due, minimum };
  }
  const loan = findLoan(caller, number);
  const total = dueAmount(caller, loan);
  return { entityId: number, dueIn: -loanDaysLate(caller, loan), total, minimum: total / 2 };
}

function lastPromise(world: World, contractNumber: string) {
  const promise = world.selfcare.promises.findLast((it) => it.entityId === contractNumber);
  if (!promise) return undefined;
  const { decision, decidedAt, ...reply } = promise;
  return { ...reply, status: now(world) < decidedAt ? 'PROCESSING' : decision };
}

export const promises = serveApi(VnRepaymentPtpApi, {
  getPtpEligibility({ contractNumber }, caller) {
    const { entityId, dueIn, total, minimum } = whatIsDue(caller, contractNumber);
    const lastPTP = lastPromise(caller.world, entityId);
    return {
      entityId,
      entityType: 'CONTRACT',
      ptpEligible: total > 0 && dueIn < 7 && !lastPTP,
      minimumAmount: minimum,
      totalAmount: total,
      minimumRate: 50,
      maximalLength: 7,
      dpd: -dueIn,
      dueDate: onDay(caller.world, dueIn),
      hasActivePTP: !!lastPTP,
      lastPTP,
    };
  },
  submitPtpEvaluation({ body }, caller) {
    const { entityId = '', promiseDate = '', promiseAmount } = body;
    const { world } = caller;
    const { dueIn, total, minimum } = whatIsDue(caller, entityId);
    const amount = Number(promiseAmount);
    const date = parseDateTime(promiseDate);
    const start = now(world) + Math.max(0, dueIn) * day;
    const days = Math.round((epochMilliseconds(date) - start) / day);
    if (!(amount >= minimum && amount <= total) || days < 1 || days > 7) throw refusal(400);
    const { status, afterSeconds = 0 } = decisions[days] ?? { status: 'ACTIVE' };
    const reply = {
      requestId: randomUUID(),
      entityId,
      entityType: 'CONTRACT',
      promiseDate: date,
      promiseAmount,
    };
    if (status === 'REJECTED' && afterSeconds === 0) return { ...reply, status };
    const decidedAt = now(world) + afterSeconds * 1000;
    world.selfcare.promises.push({ ...reply, decision: status, decidedAt });
    return { ...reply, status: afterSeconds > 0 ? 'PROCESSING' : status };
  },
});
