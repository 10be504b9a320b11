/*
 * Lists the price, limits, payments and fees that make up the financed amount. One formatter,
 * bound to the element's currency, writes the rows, the charges and the goods sheet. If there are
 * commodities, the price row also gets an action that opens GoodsSheet with the cost of each item.
 */
import type { Decimal } from 'decimal.js';
import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Section, SectionHeading, showSarvoBottomSheet } from 'sarvo_ui';
import type { LoanSignatureProductSummaryFinancedAmountSection } from '../../domain/summary/summarySections.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { moneyIn, written } from '../shared/figures.ts';
import { chargeRows } from './charges.tsx';
import { GoodsSheet } from './GoodsSheet.tsx';
import { infoRows } from './infoRows.tsx';

/** What the loan pays for. */
export function FinancedAmountSection({
  element,
}: ElementProps<LoanSignatureProductSummaryFinancedAmountSection>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const navigator = useNavigator();
  // Whether a fee is visible can change, and the filter below has to run again when it does.
  useElementChanges(element.fees);
  const { commodities, fees } = element;
  const write = moneyIn(element.currency);
  // Unlike write, this accepts a missing amount and may give undefined, which is why the total
  // price has '-' to fall back on.
  const money = (amount: Decimal | undefined) => written(amount, write);
  const totalPrice = money(element.totalPrice);
  // The sheet gets the same total text as the row that opens it, so the two agree.
  const openGoods = () =>
    void showSarvoBottomSheet(
      navigator,
      () => <GoodsSheet commodities={commodities} totalPrice={totalPrice ?? '-'} write={write} />,
      { label: l10n.totalPriceOfGoods },
    );
  // With goods, a missing total becomes '-', so the row still has a text to tap; without goods it
  // stays undefined. Fees that are not visible are taken out before chargeRows sees them.
  return (
    <Section heading={<SectionHeading title={l10n.financedAmount} />}>
      {infoRows([
        commodities.length > 0
          ? [l10n.totalPriceOfGoods, totalPrice ?? '-', openGoods]
          : [l10n.totalPrice, totalPrice],
        [l10n.creditLimitTxt, money(element.creditLimit)],
        [l10n.shoppingLimit, money(element.shoppingLimit)],
        [l10n.totalCashPayment, money(element.totalCashPayment)],
        [l10n.downpayment, money(element.downPayment)],
        [l10n.processingFee, money(element.processingFee)],
        [l10n.adminFee, money(element.adminFee)],
        ...chargeRows(
          fees.filter(({ isVisible }) => isVisible),
          write,
        ),
        [l10n.financedAmount, money(element.financedAmount)],
        [l10n.actualDisbursement, money(element.amountToBeDisbursed)],
      ])}
    </Section>
  );
}
