/*
 * Describes the sections of the product summary as form elements, which hold values and neither
 * compute nor check totals. Most fields are built from five shared optional types, so a section
 * can arrive with only the terms that suit the product. Fees, services and goods are nested as
 * child elements. The sections don't refer to each other, and the same field name can have another
 * type in another section.
 */
import {
  boolean,
  children,
  dateTime,
  decimal,
  element,
  integer,
  oneOf,
  optional,
  text,
  withDefault,
} from 'dynamic_forms';
import { LoanSignatureFee, LoanSignatureVas } from './charges.ts';

/**
 * Shorthands for fields that may be missing. Changing one changes every field below that uses it,
 * across several sections.
 */
const amount = optional(decimal);
/**
 * The same type as `amount`: the name tells the reader the unit, but the compiler won't notice if
 * the two are swapped.
 */
const percentage = optional(decimal);
const whole = optional(integer);
const date = optional(dateTime);
const words = optional(text);

/** The terms of any product: what doesn't apply to it has no value. Money is in `currency`, or in the market's. */
export class LoanSignatureProductSummaryDetailsSection extends element(
  'loanSignatureProductSummaryDetailsSection',
  {
    annualFee: whole,
    annualRenewalFeeAmount: amount,
    annualRenewalFeePercentage: percentage,
    annualisedInterestRate: percentage,
    billingDate: whole,
    convenienceFee: amount,
    creditLimit: amount,
    creditLimitIsVisible: boolean,
    creditLimitUrl: words,
    currency: text,
    currentAddress: words,
    deliveryType: oneOf('LoanSignatureDeliveryType', ['toCustomAddress']),
    disbursementAmount: amount,
    dueDate: whole,
    emailAddress: words,
    fees: children(LoanSignatureFee),
    firstMonthlyInstalment: amount,
    flatInterestRate: percentage,
    healthPackageTermsUrl: words,
    interestRate: percentage,
    interestRateFixedPeriod: percentage,
    interestRateLumarPeriod: percentage,
    joiningFeeAmount: amount,
    joiningFeePercentage: percentage,
    loanAmount: amount,
    loanTenure: whole,
    loanTerm: whole,
    processingFee: amount,
    recommendedPaymentDate: whole,
    norvikFee: amount,
    securePackage: amount,
    signDate: date,
    statementChannel: words,
    tenureFixedPeriod: whole,
    tenureLumarPeriod: whole,
    totalMonthlyInstallment: amount,
    transactionFeeAmount: amount,
    transactionFeePercentage: percentage,
    /** In years. */
    validity: whole,
    vas: children(LoanSignatureVas),
  },
) {}

/**
 * The price sits here, on the item, and not on the commodity that holds it.
 */
export class LoanSignatureCommodityItem extends element('loanSignatureCommodityItem', {
  amount: decimal,
  label: text,
}) {}

/**
 * Has a label but no amount of its own. For a commodity with items of 100 and 20, nothing here
 * holds the 120.
 */
export class LoanSignatureCommodity extends element('loanSignatureCommodity', {
  items: children(LoanSignatureCommodityItem),
  label: text,
}) {}

/**
 * Goods are nested two levels deep, from the section to commodities to their items. The totals are
 * separate optional fields, so they may be missing even when commodities are present, and nothing
 * here keeps them in line with the items.
 */
export class LoanSignatureProductSummaryFinancedAmountSection extends element(
  'loanSignatureProductSummaryFinancedAmountSection',
  {
    adminFee: amount,
    amountToBeDisbursed: amount,
    commodities: children(LoanSignatureCommodity),
    creditLimit: amount,
    currency: text,
    downPayment: amount,
    fees: children(LoanSignatureFee),
    financedAmount: amount,
    processingFee: amount,
    shoppingLimit: amount,
    totalCashPayment: amount,
    totalPrice: amount,
  },
) {}

/**
 * `dueDate` is a date here but a whole number in the details section, so code that reads one can't
 * be reused for the other. Some money fields are whole numbers, such as `baseMonthly`, while
 * `monthlyInstallment` is a decimal. `showPaymentInfo` counts as true where it is left out.
 */
export class LoanSignatureProductSummaryInstalmentPlanSection extends element(
  'loanSignatureProductSummaryInstalmentPlanSection',
  {
    vaze: whole,
    baseMonthly: whole,
    borrowerProtectionPlan: whole,
    currency: text,
    dueDate: date,
    effectiveDate: date,
    fees: children(LoanSignatureFee),
    financialAssurancePlan: amount,
    firstDueDate: date,
    interestRate: percentage,
    lastDueDate: date,
    loanTerm: whole,
    lumarPay: whole,
    monthlyInstallment: amount,
    productRegistration: words,
    showPaymentInfo: withDefault(boolean, true),
    specialPromo: percentage,
    totalInstallmentPerMonth: amount,
  },
) {}

/**
 * Only the name is required. The date of birth is text, not a `dateTime`, so it can't be handled
 * like the date fields of the other sections.
 */
export class LoanSignatureProductSummaryPersonalInformationSection extends element(
  'loanSignatureProductSummaryPersonalInformationSection',
  { dateOfBirth: words, email: words, fullName: text, phone: words },
) {}

/**
 * Unlike the other sections, this one has no optional field: the account details come as a whole.
 */
export class LoanSignatureProductSummaryDisbursementDetailsSection extends element(
  'loanSignatureProductSummaryDisbursementDetailsSection',
  { accountHolderName: text, accountNumber: text, accountType: text, bankName: text, ifcsCode: text },
) {}

/**
 * The address may be missing even when the section is there, so a reader has to handle both cases.
 */
export class LoanSignatureProductSummaryCardLimitSection extends element(
  'loanSignatureProductSummaryCardLimitSection',
  { url: words },
) {}

/** Comes with loans for goods. No screen shows it. */
export class LoanSignatureProductSummaryItemDetailsSection extends element(
  'loanSignatureProductSummaryItemDetailsSection',
  {
    commodities: children(LoanSignatureCommodity),
    salesroomName: words,
    salesroomStreet: words,
    salesroomTown: words,
  },
) {}
