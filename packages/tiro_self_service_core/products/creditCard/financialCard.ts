/*
 * Turns a revolving contract of home's overview into the look of its card: a chip, a ring, an
 * amount and a footer action. The situation from situationOf decides first, and the facts from
 * factsOf fill in where it says nothing of its own.
 */
import { factsOf, freeShare } from '../../cards/accountFacts.ts';
import { alert, type CardContext } from '../../cards/CardLook.ts';
import { type CardChip, chip, type FinancialCardLook } from '../../cards/first/FinancialCardLook.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import { activationSwitches, type CreditCardSituation, situationOf } from './creditCardSituation.ts';

/**
 * These three are shared constants because financialCard compares chips by identity. An equal chip
 * made anew would not match, and its amount would not turn pale.
 */
const blocked = chip('negative', 'blocked');
const invalid = chip('negative', 'invalid');
const inTermination = chip('negative', 'inTermination');

/**
 * Situations without an entry, such as inUse, replaced and settled, leave the chip to the overdue
 * and signed checks.
 */
const chips: Partial<Record<CreditCardSituation, CardChip>> = {
  new: chip('warning', 'inactive'),
  renewed: chip('negative', 'expired'),
  blockedByHolder: blocked,
  blockedForDebt: blocked,
  blockedByBank: blocked,
  blocked,
  blockedAccount: invalid,
  blockedForSecurity: invalid,
  suspicious: invalid,
  cancelled: invalid,
  terminated: inTermination,
  terminatedWithDebt: inTermination,
};

export function financialCard(
  contract: RevolvingContractOverviewDetail,
  { isOn }: Pick<CardContext, 'isOn'>,
): FinancialCardLook {
  const { status, isOverdue, isEligible } = factsOf(contract);
  const situation = situationOf(contract);
  if (situation === 'finished') return { chips: [], alert: alert('success', 'loanSuccessfullyClosed') };

  const { available, dueAmount } = contract;
  const own = chips[situation];
  const others = isOverdue
    ? chip('negative', 'overdue')
    : status === 'signed'
      ? chip('information', 'activating')
      : undefined;
  // The situation's own chip wins, so an overdue card that is blocked shows blocked and not
  // overdue.
  const shown = own ?? others;
  // A cancelled card shares the invalid chip with others but keeps its amount in full colour,
  // hence the extra check.
  const isPale = own === blocked || own === inTermination || (own === invalid && situation !== 'cancelled');
  return {
    chips: shown ? [shown] : [],
    ring: { share: freeShare(contract), isDisabled: situation !== 'inUse' },
    amount:
      isOverdue || situation === 'blockedForDebt'
        ? { label: 'minimumAmountDue', value: dueAmount }
        : { label: 'availableBalance', value: available, isPale },
    footer: footerOf(),
  };

  function footerOf(): FinancialCardLook['footer'] {
    // An eligible active contract offers repayment only when overdue. In use and not overdue, it
    // gets due instead.
    const mayRepay = isEligible && status !== 'signed' && (status !== 'active' || isOverdue);
    switch (situation) {
      case 'new':
      case 'renewed':
      case 'replaced':
        // The switches turn activation off, so a switch that is on leaves the card without a
        // footer.
        return isOn(activationSwitches[situation]) ? undefined : 'activateCard';
      case 'blockedForDebt':
      case 'terminatedWithDebt':
        return 'repay';
      case 'inUse':
      case 'other':
        return mayRepay ? 'repay' : 'due';
      case 'blockedByHolder':
        return mayRepay ? 'repay' : 'unblockCard';
      default:
        return mayRepay ? 'repay' : 'contactUs';
    }
  }
}
