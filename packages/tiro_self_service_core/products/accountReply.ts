import { having } from 'sarvo_shared_core';
import type { AccountStatus, ContractStatus, RepaymentData } from 'tiro_domain';

interface AccountReply {
  readonly contractStatus?: ContractStatus;
  readonly accountStatus?: AccountStatus;
  readonly firstName?: string;
  readonly middleName?: string;
  readonly lastName?: string;
}

/** What every account has, as its dashboard shows it. */
const withDefaults = <R extends AccountReply>(reply: R) => ({
  ...reply,
  contractStatus: reply.contractStatus ?? 'unknown',
  accountStatus: reply.accountStatus ?? 'unknown',
  firstName: reply.firstName ?? '',
  middleName: reply.middleName ?? '',
  lastName: reply.lastName ?? '',
});

/** What the back-end tells of every revolving account, whatever the app makes of it. */
const accountFields = [
  'availableLimit',
  'outstandingAmount',
  'totalLimit',
  'currency',
  'holdBalance',
  'ownFunds',
  'isBlocked',
  'isTerminated',
] as const;
type AccountField = (typeof accountFields)[number];

export const wholeAccount = <R extends AccountReply & { readonly [K in AccountField]?: unknown }>(reply: R) =>
  withDefaults(having(reply, ...accountFields));

/** What is due: by `repaymentData` where payments are split, else by the reply's own fields, given as `own`. */
export const dueOf = (
  { repaymentData }: { readonly repaymentData?: RepaymentData },
  isPaymentSplit: boolean,
  own: RepaymentData,
): RepaymentData => (isPaymentSplit ? (repaymentData ?? {}) : own);
