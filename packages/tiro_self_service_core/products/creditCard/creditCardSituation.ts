import type { ContractInfo } from 'tiro_domain';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import type { CreditCardData } from './CreditCardAccount.ts';

/** What has become of a credit card, and with that what its holder can do. */
export type CreditCardSituation =
  /** A first card, one that replaces an expired one and one that replaces a card still in use wait for activation. */
  | 'new'
  | 'renewed'
  | 'replaced'
  | 'inUse'
  | 'blockedByHolder'
  | 'blockedForDebt'
  | 'blockedByBank'
  | 'blockedAccount'
  /** Lost, stolen or misused. */
  | 'blockedForSecurity'
  | 'suspicious'
  | 'blocked'
  | 'cancelled'
  | 'terminated'
  | 'terminatedWithDebt'
  | 'settled'
  | 'finished'
  | 'other';

const blocks: Partial<Record<string, CreditCardSituation>> = {
  CUSTOMER: 'blockedByHolder',
  COLLECTION: 'blockedForDebt',
  BANK: 'blockedByBank',
  ACCOUNT: 'blockedAccount',
  STOLEN: 'blockedForSecurity',
  LOST: 'blockedForSecurity',
  DETAIN: 'blockedForSecurity',
  FRAUD: 'blockedForSecurity',
  EXTERNAL_FRAUD: 'blockedForSecurity',
  CUSTOMER_FRAUD: 'blockedForSecurity',
  SUSPECTED_EXTERNAL_FRAUD: 'suspicious',
  SUSPECTED_CUSTOMER_FRAUD: 'suspicious',
};

/** What the back-end tells of a card, on home's overview and on the account's own page. */
interface CreditCardSource
  extends Pick<ContractInfo, 'contractStatus' | 'accountStatus' | 'isBlocked' | 'isTerminated'> {
  readonly creditCardData?: CreditCardData | undefined;
  readonly isOverdue: boolean | undefined;
}

export function creditCardSituation(source: CreditCardSource): CreditCardSituation {
  const { contractStatus, accountStatus, isBlocked, isTerminated, isOverdue, creditCardData = {} } = source;
  const { cardStatus, readyForActivation, activeBlock = '' } = creditCardData;
  if (contractStatus === 'finished') return 'finished';
  if (contractStatus === 'paidOff' || contractStatus === 'writtenOff') return 'settled';
  if (contractStatus === 'active' && accountStatus === 'pendingClose' && cardStatus === 'cancelled') {
    if (isTerminated && isBlocked && isOverdue) return 'terminatedWithDebt';
    return isTerminated && !isBlocked && isOverdue === false ? 'terminated' : 'other';
  }
  if (!['signed', 'active'].includes(contractStatus) || accountStatus !== 'active') return 'other';
  if (cardStatus === 'cancelled') return 'cancelled';
  if (cardStatus === 'blocked') return blocks[activeBlock.toUpperCase()] ?? 'blocked';
  if (cardStatus === 'renewed') return 'renewed';
  if (cardStatus === 'active') return readyForActivation ? 'replaced' : 'inUse';
  return cardStatus === 'inactive' && readyForActivation ? 'new' : 'other';
}

/** The same for a contract of home's overview, which leaves out what is in order. */
export const situationOf = ({
  contractInfo,
  creditCardData,
  isOverdue = false,
}: RevolvingContractOverviewDetail): CreditCardSituation =>
  creditCardSituation({ ...contractInfo, creditCardData, isOverdue });

/** By it the app's activation of such cards is turned off. */
export const activationSwitches = {
  renewed: 'us_93114_cc_disable_activation_renewal',
  new: 'us_93114_cc_disable_activation_inactive',
  replaced: 'us_93114_cc_disable_activation_active',
} as const satisfies Partial<Record<CreditCardSituation, string>>;
