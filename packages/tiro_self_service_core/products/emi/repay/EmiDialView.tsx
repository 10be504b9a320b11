/*
 * Draws the repayment dial with its texts for an amount that the parent holds. The component has
 * no state of its own: a turn of the dial goes out through onChanged and comes back as a new
 * amount. The level, hint and message are then worked out again from the payments and that amount.
 */
import type { Decimal } from 'decimal.js';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, formatDate } from 'sarvo_shared_core';
import { Figure, SarvoText } from 'sarvo_ui';
import { DialBody } from '../../../dial/DialBody.tsx';
import { RepaymentDial } from '../../../dial/RepaymentDial.tsx';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { type EmiPayments, levelOf, messageOf } from './emiPayments.ts';

interface EmiDialViewProps {
  readonly payments: EmiPayments;
  /**
   * EmiRepayScreen has already limited this to the top of the scale.
   */
  readonly amount: Decimal;
  readonly onChanged: (amount: Decimal) => void;
  readonly onHistory: () => void;
}

export function EmiDialView({ payments, amount, onChanged, onHistory }: EmiDialViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { scale, currency, balance, chargedDate, minimum, lastMonth, full } = payments;
  // This is a key into the texts, or nothing, and is looked up where it is drawn.
  const message = messageOf(payments, amount);
  // The first match wins, so the order matters. With nothing to repay the amount is zero as well,
  // so the empty scale has to be checked before the zero amount. If minimum and full are both 500,
  // then 500 is described as the whole debt. An amount that matches none of them gets an empty
  // hint. Decimals are objects, hence eq and not ===.
  const hint = () => {
    if (scale.max.isZero()) return l10n.nothingToRepay;
    if (amount.isZero()) return l10n.setPriceYouWantToRepay;
    if (full?.eq(amount)) return l10n.totalCurrentOutstandingAmount;
    if (lastMonth?.eq(amount)) return l10n.lastMonthPayment;
    return minimum?.eq(amount)
      ? l10n.yourTotalMinPaymentIs(CurrencyFormatter.formatExactly(minimum, currency))
      : '';
  };
  // The note about interest is left out when no charging date is known.
  return (
    <DialBody
      dial={
        <RepaymentDial
          {...{ scale, amount, currency, onChanged }}
          level={levelOf(payments, amount)}
          debt={{ title: l10n.outstandingBalance, text: CurrencyFormatter.formatExactly(balance, currency) }}
          note={chargedDate && { title: l10n.interestChargedOn, text: formatDate(chargedDate, 'dd/MM') }}
        >
          <Figure size="header5" textAlign="center">
            {CurrencyFormatter.formatExactly(amount, currency)}
          </Figure>
        </RepaymentDial>
      }
      onHistory={onHistory}
    >
      <SarvoText.body2 textAlign="center">{hint()}</SarvoText.body2>
      <SarvoText.subtitle2 textAlign="center">{message && l10n[message]}</SarvoText.subtitle2>
    </DialBody>
  );
}
