/*
 * Lists the terms of the product as pairs of label and text, followed by links to documents and
 * the date to sign by. Fields that may be missing pass through written with a formatter that suits
 * them, fees and vas pass through chargeRows, and infoRows turns all the pairs into rows. The
 * formatters are set up first because both the fields and the charges use them.
 */
import type { Decimal } from 'decimal.js';
import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { useL10n } from 'sarvo_l10n';
import { localDecimal, useFeatureFlag } from 'sarvo_shared_core';
import { Section, SectionHeading } from 'sarvo_ui';
import type { LoanSignatureProductSummaryDetailsSection } from '../../domain/summary/summarySections.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { dayOf, formatInterest, moneyIn, written } from '../shared/figures.ts';
import { CardLimits } from './CardLimits.tsx';
import { chargeRows } from './charges.tsx';
import { DocumentLink } from './DocumentLink.tsx';
import { infoRows } from './infoRows.tsx';

/** The terms of the product. */
export function DetailsSection({ element }: ElementProps<LoanSignatureProductSummaryDetailsSection>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  // The hook has to stay on the left of &&. The other way round it would be skipped whenever
  // creditLimitIsVisible is false, and React needs the same hooks at each render.
  const hasCardLimits = useFeatureFlag('us_58088_credit_card_limit') && element.creditLimitIsVisible;
  // The rows below are built from the fees and vas as well as from the section's own fields, so
  // changes in those lists are followed too.
  useElementChanges(element.fees);
  useElementChanges(element.vas);
  const { creditLimitUrl, healthPackageTermsUrl } = element;
  // Bound to the element's currency once and also given to chargeRows, so fields and charges are
  // written alike.
  const money = moneyIn(element.currency);
  // This and percent format the number in the same way and differ in the text around it.
  const yearly = (rate: Decimal) => l10n.interestRatePa(formatInterest(rate));
  const percent = (rate: Decimal) => l10n.interestRatePercent(formatInterest(rate));
  // The joining, transaction and annual renewal fees have two pairs each under one label, one for
  // an amount and one for a percentage; if both fields are set, both pairs carry a value. The
  // interestRate near the end does without formatInterest: toFixed() with no argument keeps all
  // the decimals and avoids exponents, so 0.00000012 is not written as 1.2e-7. The deliveryType
  // counts just by being there, as its text is the same whatever the value.
  const rows = infoRows([
    [l10n.billingDate, written(element.billingDate, l10n.ofEveryMonth)],
    [l10n.validity, written(element.validity, l10n.validityYears)],
    [l10n.tenureLumarPeriod, written(element.tenureLumarPeriod, l10n.upToMonths)],
    [l10n.tenureFixedPeriod, written(element.tenureFixedPeriod, l10n.upToMonths)],
    [l10n.interestRateLumarPeriod, written(element.interestRateLumarPeriod, yearly)],
    [l10n.interestRateFixedPeriod, written(element.interestRateFixedPeriod, yearly)],
    [l10n.joiningFee, written(element.joiningFeeAmount, money)],
    [l10n.joiningFee, written(element.joiningFeePercentage, percent)],
    [l10n.annualFee, written(element.annualFee, money)],
    [l10n.transactionFee, written(element.transactionFeeAmount, money)],
    [l10n.transactionFee, written(element.transactionFeePercentage, percent)],
    [l10n.annualRenewalFee, written(element.annualRenewalFeeAmount, money)],
    [l10n.annualRenewalFee, written(element.annualRenewalFeePercentage, percent)],
    [l10n.flatInterestRate, written(element.flatInterestRate, percent)],
    [l10n.loanAmountText, written(element.loanAmount, money)],
    [l10n.annualizedPercentageRate, written(element.annualisedInterestRate, percent)],
    [l10n.loanTenure, written(element.loanTenure, l10n.loanTermMonths)],
    [l10n.loanTerm, written(element.loanTerm, l10n.loanTermMonths)],
    [l10n.firstMonthlyInstalment, written(element.firstMonthlyInstalment, money)],
    [l10n.totalMonthlyInstalment, written(element.totalMonthlyInstallment, money)],
    [l10n.processingFeeTaxes, written(element.processingFee, money)],
    [l10n.convenienceFee, written(element.convenienceFee, money)],
    [l10n.norvikFee, written(element.norvikFee, money)],
    [l10n.disbursementAmount, written(element.disbursementAmount, money)],
    [l10n.dueDate, written(element.dueDate, l10n.ofEveryMonth)],
    [l10n.recommendedPaymentDate, written(element.recommendedPaymentDate, l10n.ofEveryMonth)],
    [l10n.securePackage, written(element.securePackage, money)],
    // To the last digit.
    [
      l10n.interestRate,
      written(element.interestRate, (rate) => l10n.interestRatePercent(localDecimal(rate.toFixed()))),
    ],
    [l10n.deliveryTypeQuestion, written(element.deliveryType, () => l10n.deliveryTypeMyAddress)],
    [l10n.currentAddress, element.currentAddress],
    [l10n.statementChannel, element.statementChannel],
    [l10n.emailAddress, element.emailAddress],
    ...chargeRows(element.fees, money),
    ...chargeRows(element.vas, money),
  ]);
  // The health package link needs its url alone, while the card limits need the flag, the
  // element's consent and a url. The date to sign by has an infoRows call of its own so that it
  // comes after both.
  return (
    <Section heading={<SectionHeading title={l10n.details} />}>
      {rows}
      {healthPackageTermsUrl && (
        <DocumentLink
          url={healthPackageTermsUrl}
          title={l10n.termsAndConditions}
          link={l10n.tapHere}
          after={` ${l10n.healthPackageTermsText}`}
        />
      )}
      {hasCardLimits && creditLimitUrl && <CardLimits url={creditLimitUrl} />}
      {infoRows([[l10n.signByDate, written(element.signDate, dayOf)]])}
    </Section>
  );
}
