/*
 * Works out the first-generation look of the 'emi' and 'lumar' accounts, which differ only in the
 * footer of a settled contract. Called with the product, describeIndianAccount returns a function
 * that reads the contract's facts once and derives ring, chips, amount and footer from them. A
 * finished contract leaves early with an alert in place of amount and footer.
 */
import { repayStep } from '../../gateway/hasGateway.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import { factsOf, freeShare } from '../accountFacts.ts';
import { alert } from '../CardLook.ts';
import { type CardChip, chip, type FinancialCardLook } from './FinancialCardLook.ts';

/** Both accounts have the same. */
export const chipKeys = {
  ChipInTermination__: '__RevolveChipIntermination__',
  ChipBlocked__: '__RevolveChipBlocked__',
  ChipOverdue__: '__RevolveChipOverdue__',
  ChipActivating__: '__RevolveChipActivating__',
} as const;

/** The Pellor card and the Lumar credit line. */
export const describeIndianAccount =
  (product: 'emi' | 'lumar') =>
  (contract: RevolvingContractOverviewDetail): FinancialCardLook => {
    const { status, isBlocked, isTerminated, isOverdue, isEligible, isFinished, isSettled } =
      factsOf(contract);
    const isStopped = isBlocked || isTerminated;
    const ring = { share: freeShare(contract), isDisabled: isStopped };
    // chipsOf and footerOf are hoisted, but they read isStopped, so it must be assigned before
    // this call.
    const chips = chipsOf();
    if (isFinished) return { chips, ring, alert: alert('success', 'loanSuccessfullyClosed') };
    return {
      chips,
      ring,
      amount: isOverdue
        ? { label: 'totalDueAmount', value: contract.dueAmount }
        : { label: 'availableBalance', value: contract.available, isPale: isStopped },
      footer: footerOf(),
    };

    function chipsOf(): readonly CardChip[] {
      // A block hides the overdue chip unless the contract is settled: blocked and overdue gives
      // 'blocked' alone, terminated and overdue gives 'inTermination' and 'overdue'.
      const hasDebt = (isOverdue && !isBlocked) || isSettled;
      const state = isTerminated
        ? chip('negative', 'inTermination')
        : isBlocked
          ? chip('negative', 'blocked')
          : undefined;
      const isActivating = status === 'signed' && !isStopped && !isOverdue;
      return [
        ...(state ? [state] : []),
        ...(hasDebt ? [chip('negative', 'overdue')] : []),
        ...(isActivating ? [chip('information', 'activating')] : []),
      ];
    }

    function footerOf(): FinancialCardLook['footer'] {
      if (isSettled && product === 'emi') {
        // Eligibility has three states here: unknown leads to 'contactUs', true to repayment and
        // false to the plain due rows.
        if (isEligible === undefined) return 'contactUs';
        return isEligible ? repayStep : 'due';
      }
      if (isOverdue) return repayStep;
      return isStopped ? 'contactUs' : 'due';
    }
  };
