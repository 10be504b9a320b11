/*
 * Lists the terms of a mandate as rows, for both the details and the success screen. Amounts are
 * formatted as rupees with a no-break space after the sign, and the two amount rows depend on the
 * loan. Opening and closing the explanation of the maximum is tracked.
 */
import type { Decimal } from 'decimal.js';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { ExtendedInfoListItem, Section } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import type { Mandate } from '../../domain/mandate/Mandate.ts';
import { mandateEvents } from '../../infrastructure/mandate/mandateEvents.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { loanNameOf } from './loanName.ts';

/** "₹ 5,000": the blank breaks no line. */
const inRupees = (amount: Decimal) => CurrencyFormatter.formatExactly(amount, 'inr').replace('₹', '₹\u00a0');

/** What the lender may collect. */
export function MandateSummary({ mandate }: { readonly mandate: Mandate }) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { track } = useTracking(mandateEvents);
  // Without a loan both amount rows are left out. With one, the maximum shows whatever its size,
  // but the instalment only above 1: 8784.22 gets a row, exactly 1 or 0 gets none.
  const { loan, startDate, frequency, purpose, corporateName, utilityNumber } = mandate;
  // Shared by both events, so that an opening and its closing carry the same name.
  const overlay = { overlay: 'direct_debit_minimum_amount' };
  return (
    <Section>
      <ExtendedInfoListItem title={l10n.loanType} value={loanNameOf(mandate, l10n)} />
      <ExtendedInfoListItem title={l10n.contractNumber} value={mandate.contractNumber} />
      {loan?.instalment.greaterThan(1) && (
        <ExtendedInfoListItem title={l10n.totalMonthlyAmount} value={inRupees(loan.instalment)} />
      )}
      {loan && (
        <ExtendedInfoListItem
          title={l10n.maximumAmountDeducted}
          value={inRupees(loan.maxAmount)}
          infoTitle={l10n.maximumAmountDeducted}
          infoText={l10n.maximumAmountDeductedMessage}
          onInfoOpened={() => track('overlaySeen', overlay)}
          onInfoClosed={() => track('overlayClosed', overlay)}
        />
      )}
      <ExtendedInfoListItem title={l10n.startDate} value={startDate} />
      <ExtendedInfoListItem title={l10n.frequency} value={frequency} />
      <ExtendedInfoListItem title={l10n.purpose} value={purpose} />
      <ExtendedInfoListItem title={l10n.corporateName} value={corporateName} />
      <ExtendedInfoListItem title={l10n.utilityNumber} value={utilityNumber} />
    </Section>
  );
}
