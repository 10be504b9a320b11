import { randomUUID } from 'node:crypto';
import type { Decimal } from 'decimal.js';
import type { RepaymentTransactionDto } from 'selfcareapi/repaymentTransactions';
import type { Customer } from '../../customers/Customer.ts';
import { sendMessage } from '../../messaging/messageStream.ts';
import { refusal } from '../../replies.ts';
import { now, type World } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import { currency, exactly } from '../values.ts';

export type Provider = 'viettel' | 'moca' | 'zalopay' | 'shopeepay' | 'vnpay' | 'momo' | 'onepay' | 'payu';

export interface Repayment {
  readonly id: string;
  readonly cuid?: string;
  readonly contractNumber: string;
  readonly amount: number;
  readonly currencyCode: string;
  readonly provider: Provider;
  readonly createdAt: number;
  /** Where the provider's page sends the customer back to. */
  readonly returnUrl?: string;
  status: 'InProgress' | 'Success' | 'Failed' | 'Cancelled';
}

/** What customers have paid in the app, or in a shop meanwhile. */
export const paymentsFor = ({ selfcare }: World, contractNumber: string): readonly Repayment[] =>
  selfcare.repayments.filter((it) => it.contractNumber === contractNumber && it.status === 'Success');

export const repaid = (world: World, contractNumber: string): number =>
  paymentsFor(world, contractNumber).reduce((sum, it) => sum + it.amount, 0);

export const repaymentInfo = (repayment: Repayment): RepaymentTransactionDto => ({
  kubTransactionId: repayment.id,
  cuid: repayment.cuid,
  pcsTransactionId: `P${repayment.id.slice(0, 8)}`,
  partnerTransactionId: `${repayment.provider}-${repayment.id.slice(-12)}`,
  contractNumber: repayment.contractNumber,
  amount: exactly(repayment.amount),
  currencyCode: repayment.currencyCode,
  provider: repayment.provider,
  paymentStatus: repayment.status,
  createdBy: repayment.cuid,
  createdDate: repayment.createdAt,
});

interface Order {
  readonly contractNumber?: string;
  readonly amount?: Decimal;
  readonly currencyCode?: string;
}

/** Nothing where the contract is another customer's. */
function currencyOf(own: Customer, contractNumber: string): string | undefined {
  const { loans = [], accounts = [], lumars = [], emis = [] } = own;
  const isAccount = ({ accountNumber }: { readonly accountNumber: string }) =>
    accountNumber === contractNumber;
  if ([...lumars, ...emis].some(isAccount)) return 'INR';
  return accounts.some(isAccount) || loans.some((it) => it.contractNumber === contractNumber)
    ? currency
    : undefined;
}

export function startRepayment(caller: Caller, provider: Provider, order: Order, returnUrl?: string) {
  const { contractNumber, amount, currencyCode } = order;
  const own = customer(caller);
  if (!contractNumber || !currencyCode || currencyCode !== currencyOf(own, contractNumber))
    throw refusal(400);
  if (!amount?.greaterThan(0)) throw refusal(400);
  const repayment: Repayment = {
    id: randomUUID(),
    cuid: own.cuid,
    contractNumber,
    amount: amount.toNumber(),
    currencyCode,
    provider,
    createdAt: now(caller.world),
    returnUrl,
    status: 'InProgress',
  };
  caller.world.selfcare.repayments.push(repayment);
  return { repaymentInfo: repaymentInfo(repayment), page: `${caller.origin}/pay/${repayment.id}` };
}

export function findRepayment({ selfcare }: World, id?: string | number): Repayment {
  const found = selfcare.repayments.find((it) => it.id === id);
  if (!found) throw refusal(404);
  return found;
}

/** The debt is smaller then, which the app has to hear. */
export function markPaid(world: World, repayment: Repayment): void {
  repayment.status = 'Success';
  sendMessage(world, { data: { notificationType: 'financial.AccountBalanceChanged' } }, repayment.cuid);
}

/** As if the customer had paid without the app. */
export function payInShop(world: World, paid: Pick<Repayment, 'contractNumber' | 'amount'>): void {
  const repayment: Repayment = {
    ...paid,
    id: randomUUID(),
    currencyCode: currency,
    provider: 'viettel',
    createdAt: now(world),
    status: 'InProgress',
  };
  world.selfcare.repayments.push(repayment);
  markPaid(world, repayment);
}

/** Nobody learns of the payments of others, or changes them. */
export function ownRepayment(caller: Caller, id?: string | number): Repayment {
  const found = findRepayment(caller.world, id);
  if (found.cuid !== customer(caller).cuid) throw refusal(404);
  return found;
}
