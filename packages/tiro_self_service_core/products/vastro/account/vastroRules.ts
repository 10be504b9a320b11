import type { BannerType } from 'sarvo_ui';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import type { VastroOverviewDetailData } from '../VastroAccount.ts';

type Account = VastroOverviewDetailData;

export const isInUse = ({ contractStatus, accountStatus, isBlocked }: Account): boolean =>
  ['active', 'signed'].includes(contractStatus) && accountStatus === 'active' && !isBlocked;

/** Whether the app takes a payment now. */
export const mayRepay = ({ contractStatus, repaymentData }: Account): boolean =>
  contractStatus !== 'finished' && repaymentData?.repaymentEligible === true;

/** Whoever has paid too much can spend more than their limit. */
export const isOverpaid = ({ availableLimit, totalLimit }: Account): boolean =>
  availableLimit.greaterThan(totalLimit);

interface VastroAlert {
  readonly type: BannerType;
  readonly text: SelfServiceText;
}

const info = (text: SelfServiceText): VastroAlert => ({ type: 'info', text });
const error = (text: SelfServiceText): VastroAlert => ({ type: 'error', text });

/** What the customer has to know of their credit line, and what to do about it. */
export function vastroAlerts(account: Account): readonly VastroAlert[] {
  const { contractStatus, accountStatus, isOverdue, availableLimit, outstandingAmount } = account;
  if (contractStatus === 'finished') return [];
  // Paid off early or given up by the lender: only the debt tells.
  const isOwed = accountStatus === 'paidOff' && outstandingAmount.greaterThan(0);
  const hasToPay = isOverdue || isOwed || hasReason(account, 'COLLECTION');
  return [
    availableLimit.lessThan(0) && error('vastroOverspendingBanner'),
    isOverpaid(account) && info('vastroOverpayBanner'),
    hasToPay && error('vastroInBlockPermanent'),
    blockAlert(account),
  ].filter((alert) => !!alert);
}

/** Why it is blocked, unless the customer has to pay first. */
function blockAlert(account: Account): VastroAlert | undefined {
  const { contractStatus, accountStatus, isBlocked } = account;
  if (!isBlocked || contractStatus !== 'active' || accountStatus !== 'active') return undefined;
  if (hasReason(account, 'ACTIVATION_CONTROL')) return info('vastroInActivation');
  if (hasReason(account, 'COLLECTION')) return undefined;
  if (hasReason(account, 'SUSPECTED_CUSTOMER_FRAUD')) return error('vastroInBlockFraud');
  // Customer service knows reasons that the app does not.
  return error('vastroInBlockTemporary');
}

const hasReason = ({ blockReasons = [] }: Account, reason: string) =>
  blockReasons.some((it) => it.toUpperCase() === reason);
