import { type ScreenArguments, screenType } from 'sarvo_core';
import type { VasProduct } from './offers/VasProduct.ts';

interface DataScoreArguments extends ScreenArguments {
  readonly eventCode: 'ON_JOURNEY';
  readonly requestType: 'firstBOD';
  /** What the customer applies for. */
  readonly productCode: string | undefined;
}

export interface VasDetailArguments extends ScreenArguments {
  readonly service: VasProduct;
}

const screen = (name: string) => screenType('TiroLoanOriginationUnified', name);

/** Screens that only the application opens. */
export const LoanScreens = {
  LoanUnifiedDemoScreen: screen('LoanUnifiedDemoScreen'),
  CallHelpDeskScreen: screen('CallHelpDeskScreen'),
  CancellationScreen: screen('CancellationScreen'),
  CompletionRedirect: screen('CompletionRedirect'),
  ReferralCodeScreen: screenType<undefined, string>('TiroLoanOriginationUnified', 'ReferralCodeScreen'),
  RejectionScreen: screen('RejectionScreen'),
  LegalConsentScreen: screenType<DataScoreArguments, boolean>('TiroDatascore', 'LegalConsentScreen'),
  UloReportErrorScreen: screen('UloReportErrorScreen'),
  VasDetailScreen: screenType<VasDetailArguments, boolean>('TiroLoanOriginationUnified', 'VasDetailScreen'),
};
