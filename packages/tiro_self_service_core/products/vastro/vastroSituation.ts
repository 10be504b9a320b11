import { factsOf } from '../../cards/accountFacts.ts';
import type {
  RevolvingContractOverviewDetail,
  VastroCardBlockType,
} from '../../overview/ContractOverview.ts';

type VastroSituation =
  | 'inUse'
  /** It opens once the loan that it came with is paid on time. */
  | 'activating'
  /** Until the debt is paid, or for good. */
  | 'locked'
  | 'suspicious'
  /** For a reason that customer service can look into. */
  | 'blocked'
  | 'other';

const blocks: Partial<Record<VastroCardBlockType, VastroSituation>> = {
  activationControl: 'activating',
  suspectedCustomerFraud: 'suspicious',
  unconfirmedTransaction: 'blocked',
  lostPhone: 'blocked',
  manualRequest: 'blocked',
};

export function vastroSituation(contract: RevolvingContractOverviewDetail): VastroSituation {
  const { accountStatus, isBlocked, isOpen } = factsOf(contract);
  const { cardBlockType } = contract;
  if (accountStatus === 'paidOff') return 'locked';
  if (!isOpen) return 'other';
  if (isBlocked) return (cardBlockType && blocks[cardBlockType]) ?? 'locked';
  return cardBlockType === undefined ? 'inUse' : 'other';
}
