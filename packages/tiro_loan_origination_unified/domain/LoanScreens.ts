import { screenType } from 'sarvo_core';

const screen = (name: string) => screenType('TiroLoanOriginationUnified', name);

/** Screens that only the application opens. */
export const LoanScreens = {
  LoanUnifiedDemoScreen: screen('LoanUnifiedDemoScreen'),
  CompletionRedirect: screen('CompletionRedirect'),
  UloReportErrorScreen: screenType<undefined, boolean>('TiroLoanOriginationUnified', 'UloReportErrorScreen'),
};
