/*
 * Shows the available limit, a slider for the amount and what the drawdown costs. It keeps no
 * state: the amount comes in with the data, a change goes out through the callbacks, and the new
 * amount returns with its recalculated fee on the next render. The parent must therefore store
 * what it is told, or the shown amount and fee stay as they were.
 */
import { Decimal } from 'decimal.js';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, localDecimal } from 'sarvo_shared_core';
import { DynamicSlider, ExtendedInfoListItem, ListDivider, SectionDivider, SectionHeading } from 'sarvo_ui';
import { shareOf } from '../../../cards/accountFacts.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { FinProductHeader } from '../../../page/FinProductHeader.tsx';
import { formatMoney } from '../../../page/formatFact.ts';
import { ProductRing } from '../../../page/ProductRing.tsx';
import type { LumarDrawdownData } from '../LumarDrawdown.ts';
import { smallestDrawdown, yearlyRate } from './drawdownRules.ts';

interface DrawdownViewProps {
  readonly data: LumarDrawdownData;
  /**
   * Gets a Decimal again, made from the plain number that the slider works with.
   */
  readonly onChosen: (amount: Decimal) => void;
  /** Whether the customer is typing or dragging an amount that is none yet. */
  readonly onEditingChanged: (isEditing: boolean) => void;
}

/** How much can be drawn, and what it costs. */
export function DrawdownView({ data, onChosen, onEditingChanged }: DrawdownViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // Undefined where the terms name no fee, and then the row below gets no value. A fee of zero is
  // still an object and so is formatted like any other.
  const { detail, drawdown, transactionMaxAmount, transactionFee: fee } = data;
  const { availableLimit, totalLimit, currency } = detail;
  // The slider ends at whole units, so 19607.84 gives 19607, the same cut that the parent makes.
  // The parent shows this view only from a maximum of 5000 on, which keeps the slider's end from
  // falling below its start. The fee is shown with all the decimals it has: 75.015 keeps three.
  return (
    <>
      <FinProductHeader
        picture={
          <ProductRing product="lumar" share={shareOf(availableLimit, totalLimit)} isDisabled={false} />
        }
        figure={{ label: l10n.availableLimit, value: formatMoney(availableLimit, currency) }}
      />
      <SectionDivider />
      <SectionHeading title={l10n.choosePaymentAmount} />
      <DynamicSlider
        value={drawdown.toNumber()}
        min={smallestDrawdown.toNumber()}
        max={transactionMaxAmount.floor().toNumber()}
        currency={currency}
        onChanged={(amount) => onChosen(new Decimal(amount))}
        onEditingChanged={onEditingChanged}
      />
      <SectionDivider />
      <ExtendedInfoListItem title={l10n.annualizedPercentageRate} value={localDecimal(yearlyRate(detail))} />
      <ListDivider />
      <ExtendedInfoListItem
        title={l10n.transactionFeeDescription}
        value={fee && CurrencyFormatter.formatCurrency(fee, { currency, decimalDigits: fee.decimalPlaces() })}
        infoTitle={l10n.transactionFee}
        infoText={l10n.transactionFeeInfo}
      />
    </>
  );
}
