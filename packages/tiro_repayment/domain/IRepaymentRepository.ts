import type { Decimal } from 'decimal.js';
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Unanswered } from 'sarvo_http';
import type { RepaymentContract } from 'tiro_domain';
import type { PromiseToPay, RepaymentPtpContract, RepaymentPtpEvaluation } from './promise/PromiseToPay.ts';
import type { RepaymentFailure } from './RepaymentFailure.ts';
import type { RepaymentContractVirtualAccount } from './VirtualAccount.ts';

type Reply<T> = Promise<Result<T, RepaymentFailure>>;

export interface IRepaymentRepository {
  /** What the customer can pay for; what is due first comes first. */
  getContracts(): Reply<readonly RepaymentContract[]>;
  /** The bank account that money for this contract can be sent to. */
  getVirtualAccount(contractNumber: string, amount: Decimal): Reply<RepaymentContractVirtualAccount>;
  getPtpEligibility(contractNumber: string): Reply<RepaymentPtpContract>;
  submitPtpEvaluation(
    promise: PromiseToPay,
  ): Promise<Result<RepaymentPtpEvaluation, RepaymentFailure | Unanswered>>;
}
export const IRepaymentRepository = token<IRepaymentRepository>('IRepaymentRepository');
