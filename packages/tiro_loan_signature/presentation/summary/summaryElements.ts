import { renderer } from 'dynamic_forms/rendering';
import type { LoanElement } from 'tiro_loan_shared';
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
import { FinancedAmountSection } from './FinancedAmountSection.tsx';
import { InstalmentPlanSection } from './InstalmentPlanSection.tsx';
import { PersonalInformationSection } from './PersonalInformationSection.tsx';
import { ProductSummaryView } from './ProductSummaryView.tsx';

/** What the customer is about to sign. */
export const summaryElements: readonly LoanElement[] = [
  LoanSignatureCommodity,
  LoanSignatureCommodityItem,
  renderer(LoanSignatureFee, ChargeView),
  renderer(LoanSignatureProductSummary, ProductSummaryView),
  renderer(LoanSignatureProductSummaryCardLimitSection, CardLimitSection),
  renderer(LoanSignatureProductSummaryDetailsSection, DetailsSection),
  renderer(LoanSignatureProductSummaryDisbursementDetailsSection, DisbursementDetailsSection),
  renderer(LoanSignatureProductSummaryFinancedAmountSection, FinancedAmountSection),
  renderer(LoanSignatureProductSummaryInstalmentPlanSection, InstalmentPlanSection),
  renderer(LoanSignatureProductSummaryItemDetailsSection, () => null),
  renderer(LoanSignatureProductSummaryPersonalInformationSection, PersonalInformationSection),
  renderer(LoanSignatureVas, ChargeView),
];
