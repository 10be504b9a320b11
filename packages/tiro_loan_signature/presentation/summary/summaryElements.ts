import { renderer } from 'dynamic_forms/rendering';
import type { LoanElement } from 'tiro_loan_shared';
import {
  LoanSignatureDisbursement,
  LoanSignatureInstantOffer,
  LoanSignatureInstantOffers,
  LoanSignatureNextSteps,
  LoanSignatureRepaymentOptions,
} from '../../domain/summary/afterSigning.ts';
import { LoanSignatureFee, LoanSignatureVas } from '../../domain/summary/charges.ts';
import { LoanSignatureProductSummary } from '../../domain/summary/ProductSummary.ts';
import {
  LoanSignatureCommodity,
  LoanSignatureCommodityItem,
  LoanSignatureProductSummaryCardLimitSection,
  LoanSignatureProductSummaryDetailsSection,
  LoanSignatureProductSummaryDisbursementDetailsSection,
  LoanSignatureProductSummaryFinancedAmountSection,
  LoanSignatureProductSummaryInstalmentPlanSection,
  LoanSignatureProductSummaryItemDetailsSection,
  LoanSignatureProductSummaryPersonalInformationSection,
} from '../../domain/summary/summarySections.ts';
import { CardLimitSection } from './CardLimits.tsx';
import { ChargeView } from './charges.tsx';
import { DetailsSection } from './DetailsSection.tsx';
import { DisbursementDetailsSection } from './DisbursementDetailsSection.tsx';
import { DisbursementView } from './DisbursementView.tsx';
import { FinancedAmountSection } from './FinancedAmountSection.tsx';
import { InstalmentPlanSection } from './InstalmentPlanSection.tsx';
import { InstantOffersView } from './InstantOffersView.tsx';
import { NextStepsView } from './NextStepsView.tsx';
import { PersonalInformationSection } from './PersonalInformationSection.tsx';
import { ProductSummaryView } from './ProductSummaryView.tsx';
import { RepaymentOptionsView } from './RepaymentOptionsView.tsx';

/** What the customer is about to sign, and what comes afterwards. */
export const summaryElements: readonly LoanElement[] = [
  LoanSignatureCommodity,
  LoanSignatureCommodityItem,
  LoanSignatureInstantOffer,
  renderer(LoanSignatureDisbursement, DisbursementView),
  renderer(LoanSignatureFee, ChargeView),
  renderer(LoanSignatureInstantOffers, InstantOffersView),
  renderer(LoanSignatureNextSteps, NextStepsView),
  renderer(LoanSignatureProductSummary, ProductSummaryView),
  renderer(LoanSignatureProductSummaryCardLimitSection, CardLimitSection),
  renderer(LoanSignatureProductSummaryDetailsSection, DetailsSection),
  renderer(LoanSignatureProductSummaryDisbursementDetailsSection, DisbursementDetailsSection),
  renderer(LoanSignatureProductSummaryFinancedAmountSection, FinancedAmountSection),
  renderer(LoanSignatureProductSummaryInstalmentPlanSection, InstalmentPlanSection),
  renderer(LoanSignatureProductSummaryItemDetailsSection, () => null),
  renderer(LoanSignatureProductSummaryPersonalInformationSection, PersonalInformationSection),
  renderer(LoanSignatureRepaymentOptions, RepaymentOptionsView),
  renderer(LoanSignatureVas, ChargeView),
];
