/*
 * Lists the figures of an offer, such as interest, fees and amounts, each with its label. The type
 * of a detail picks the label from a table, its value type picks the format.
 */
import { Decimal } from 'decimal.js';
import { View } from 'react-native';
import type { TextKey } from 'sarvo_l10n';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, localDecimal } from 'sarvo_shared_core';
import { InfoListItem, ListDivider, SectionHeading, spacing } from 'sarvo_ui';
import type { ProductDetail, ProductDetailType } from '../../domain/offers/ProductOffer.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/**
 * The record makes a new detail type fail the type check until it has a label. Values have to
 * match the translation keys letter for letter, 'tarvelExtraCare' included.
 */
const labels: Readonly<Record<ProductDetailType, TextKey<typeof L10nTiroLoanOriginationUnified>>> = {
  monthlyInterest: 'monthlyInterestRate',
  paymentprotectionInsurance: 'ppi',
  homeContent: 'hoco',
  criticalIllness: 'ci',
  securePackage: 'ppiCc',
  equalMonthlyInstallment: 'emiFee',
  convenience: 'convenienceFee',
  processing: 'processingFee',
  healthAssure: 'haFee',
  annualInterestRate: 'annualInterestRate',
  financedAmount: 'financedAmount',
  disbursedAmount: 'disbursedAmount',
  borrowerProtectionPlan: 'borrowerProtectionPlan',
  extraCare: 'tarvelExtraCare',
};

/** "2,2%", "1.500.000 ₫" or "35.000 ₫/tháng". */
function figureOf({ value, valueType }: ProductDetail): string {
  // Has to come first: further down, whatever is neither 'percent' nor 'amount' is written as a
  // monthly sum.
  if (valueType === undefined) return '';
  // As the contract does, which 4.175 as a binary number would not.
  if (valueType === 'percent') return `${localDecimal(new Decimal(value).toDecimalPlaces(2).toNumber())}%`;
  // Rounded to whole units: 34999.6 becomes 35000 before it is formatted.
  const amount = CurrencyFormatter.formatCurrency(Math.round(value));
  return valueType === 'amount' ? amount : L10nTiroLoanOriginationUnified.valueMonts(amount);
}

export function ProductOfferDetails({ details }: { readonly details: readonly ProductDetail[] }) {
  // A detail without a type still gets a row, with an empty label and its index as key. Types
  // should not repeat within one offer, since they serve as React keys. Only 'convenience' has an
  // explanation to open.
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  return (
    <View style={{ paddingBottom: spacing.s }}>
      <SectionHeading title={l10n.details} />
      <View style={{ paddingHorizontal: spacing.xs }}>
        {details.map((detail, index) => (
          <View key={detail.type ?? index}>
            {index > 0 && <ListDivider />}
            <InfoListItem
              label={detail.type ? l10n[labels[detail.type]] : ''}
              value={figureOf(detail)}
              infoTitle={detail.type === 'convenience' ? l10n.convenienceFeeDialogTitle : undefined}
              infoText={detail.type === 'convenience' ? l10n.convenienceFeeDialogContent : undefined}
            />
          </View>
        ))}
      </View>
    </View>
  );
}
