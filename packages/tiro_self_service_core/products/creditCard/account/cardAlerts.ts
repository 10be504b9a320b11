import type { BannerType } from 'sarvo_ui';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import type { CreditCardOverviewDetailData } from '../CreditCardAccount.ts';
import { type CreditCardSituation, creditCardSituation } from '../creditCardSituation.ts';

interface CardAlert {
  readonly type: BannerType;
  readonly text: SelfServiceText;
  /** What the text asks for, where it is done among the card's settings. */
  readonly step?: SelfServiceText;
}

const alerts: Partial<Record<CreditCardSituation, CardAlert>> = {
  new: { type: 'warning', text: 'creditCardIsInactive', step: 'creditCardActivateCard' },
  renewed: { type: 'error', text: 'creditCardIsRenewed', step: 'creditCardActivateCard' },
  blockedForDebt: { type: 'error', text: 'creditCardIsBlockedByCollection' },
  blockedByBank: { type: 'error', text: 'creditCardIsBlockedByBank' },
  blockedByHolder: { type: 'error', text: 'creditCardIsBlockedByCustomer', step: 'creditCardUnblockCard' },
  // Customer service knows a reason that the app does not.
  blocked: { type: 'error', text: 'creditCardIsBlockedByBank' },
  blockedAccount: { type: 'error', text: 'creditCardIsCanceled' },
  blockedForSecurity: { type: 'error', text: 'creditCardIsCanceled' },
  suspicious: { type: 'error', text: 'creditCardIsCanceled' },
  cancelled: { type: 'error', text: 'creditCardIsCanceled' },
  terminated: { type: 'error', text: 'creditCardIsBlockedPermanent' },
};

export const situationOfAccount = (account: CreditCardOverviewDetailData): CreditCardSituation =>
  creditCardSituation({ ...account, isOverdue: account.overduePaymentAlert });

/** What the customer has to know of their card, and what to do about it. */
export function cardAlerts(account: CreditCardOverviewDetailData): readonly CardAlert[] {
  const situation = situationOfAccount(account);
  const alert = situation === 'replaced' ? replacedAlert(account) : alerts[situation];
  const isClosing = account.accountStatus === 'pendingClose';
  return [
    ...(isClosing ? [{ type: 'info', text: 'creditCardAccountPendingClose' } as const] : []),
    ...(alert ? [alert] : []),
  ];
}

const replacedAlert = ({ creditCardData }: CreditCardOverviewDetailData): CardAlert => ({
  type: 'warning',
  text: creditCardData.isVirtual ? 'creditCardIsExpiredVcc' : 'creditCardIsExpiredPcc',
  step: 'creditCardActivateCard',
});

/** Whether the app takes a payment now. Where the back-end does not say, it does. */
export const mayRepay = ({ contractStatus, repaymentEligible }: CreditCardOverviewDetailData): boolean =>
  !['paidOff', 'writtenOff', 'finished'].includes(contractStatus) && repaymentEligible !== false;
