/*
 * Draws the two ends of a cash loan offer: the amount with its possible terms above, the monthly
 * instalment below. Neither part keeps state of its own. What stands as chosen comes from the
 * offer, and what the customer does goes out through callbacks, so the caller has to pass the
 * changed offer back in.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, useFeatureFlag } from 'sarvo_shared_core';
import { InputCalculator, InstallmentPlan, LabelValue, LiveRegion, SectionDivider, spacing } from 'sarvo_ui';
import { stepFrom } from '../../domain/offers/offerChoices.ts';
import type { ProductOfferDetailCash } from '../../domain/offers/ProductOffer.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

interface CashHeaderProps {
  readonly offer: ProductOfferDetailCash;
  readonly onAmountChanged: (amount: number) => void;
  readonly onEditingChanged: (isEditing: boolean) => void;
  readonly onTermsChanged: (months: number) => void;
}

/** How much money, and for how long. */
export function CashHeader({ offer, onAmountChanged, onEditingChanged, onTermsChanged }: CashHeaderProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // The flag decides only whether the amount is editable; limits, step and callbacks are passed
  // either way.
  const isTyped = useFeatureFlag('f_67134_calculator_amount_hide_buttons');
  const { amount, minAmount, maxAmount, terms, termsList } = offer;
  return (
    <>
      <InputCalculator
        title={l10n.chooseProductLimit}
        min={minAmount}
        max={maxAmount}
        value={amount}
        step={stepFrom(minAmount)}
        currency={CurrencyFormatter.baseCurrency.code}
        editable={isTyped}
        onChanged={onAmountChanged}
        onEditingChanged={onEditingChanged}
      />
      {termsList.length > 0 && (
        <>
          <SectionDivider />
          <View style={{ paddingVertical: spacing.m }}>
            <InstallmentPlan
              title={l10n.installmentPlan}
              plans={termsList.map(({ months }) => months)}
              selected={terms}
              onSelected={(months) => {
                // With `terms` at 12, a tap on 12 ends here and a tap on 24 goes on. Without this
                // check the same term would be chosen and tracked again.
                if (months !== terms) onTermsChanged(months);
              }}
            />
          </View>
        </>
      )}
    </>
  );
}

interface CashFooterProps {
  readonly offer: ProductOfferDetailCash;
  /**
   * True also while an amount is being typed, as the caller joins both states.
   */
  readonly isCalculating: boolean;
}

/** What the customer pays each month; a shape in its place while it is calculated. */
export function CashFooter({ offer, isCalculating }: CashFooterProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // Formatted from the offer even during a calculation, when the figure may be outdated. The live
  // region therefore gets no text until the calculation is over.
  const instalment = l10n.valueMonts(CurrencyFormatter.formatCurrency(offer.totalMontlyInstallment));
  const label = l10n.monthlyInstallment;
  return (
    <LiveRegion
      text={isCalculating ? undefined : `${label}: ${instalment}`}
      style={{ paddingHorizontal: spacing.xs, paddingTop: spacing.s }}
    >
      <LabelValue label={label} value={instalment} isLoading={isCalculating} isProminent />
    </LiveRegion>
  );
}
