import { type ScreenArguments, screenType } from 'sarvo_core';
import type { DirectFlowData, StepResult } from 'tiro_loan_shared/forms';
import type { ContactReference } from './elements/ContactReference.ts';

export interface ContactReferenceArguments extends ScreenArguments {
  readonly element: ContactReference;
  readonly flow?: DirectFlowData | undefined;
}

interface DataScoreArguments extends ScreenArguments {
  readonly eventCode: 'ON_JOURNEY';
  readonly requestType: 'firstBOD';
  /** What the customer applies for. */
  readonly productCode: string | undefined;
}

const screen = (name: string) => screenType('TiroLoanOriginationUnified', name);

/** Screens that only the application opens. */
export const LoanScreens = {
  LoanUnifiedDemoScreen: screen('LoanUnifiedDemoScreen'),
  CallHelpDeskScreen: screen('CallHelpDeskScreen'),
  CancellationScreen: screen('CancellationScreen'),
  CompletionRedirect: screen('CompletionRedirect'),
  RejectionScreen: screen('RejectionScreen'),
  LegalConsentScreen: screenType<DataScoreArguments, boolean>('TiroDatascore', 'LegalConsentScreen'),
  ContactReferenceDetailScreen: screenType<ContactReferenceArguments, StepResult>(
    'TiroLoanOriginationUnified',
    'ContactReferenceDetailScreen',
  ),
  UloReportErrorScreen: screen('UloReportErrorScreen'),
};
