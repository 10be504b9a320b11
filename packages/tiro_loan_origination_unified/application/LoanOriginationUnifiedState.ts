import type { FormElement, ValueChange } from 'dynamic_forms';
import { type CaseOf, record, union } from 'sarvo_bloc';
import type { WorkflowValidationErrorResponse } from 'sarvo_dynamic_forms/workflow';
import type { LoanWizardArguments } from 'tiro_domain';

export interface LoanOriginationUnifiedState {
  /** The current step. It stays until the next one is here. */
  readonly form: FormElement | undefined;
  /** The back-end is asked for a step. */
  readonly isInitLoading: boolean;
  /** The screen is to look as if nothing happened meanwhile. */
  readonly stayLoaded: boolean;
  /** A link led here, to an application that is under way. */
  readonly isDeeplink: boolean;
  /** Something went wrong that another try may mend. */
  readonly isError: boolean;
  /** There was no connection, and the step can be submitted again. */
  readonly isNetworkError: boolean;
  /** The back-end does not let this customer go on now. */
  readonly isInitFailed: boolean;
  /** What in the step the back-end does not accept. */
  readonly refusal: WorkflowValidationErrorResponse | undefined;
  /** Until then, another try is in vain. */
  readonly secondsToRetry: number;
  readonly canReportError: boolean;
}

export const initialLoanOriginationUnifiedState: LoanOriginationUnifiedState = record(
  'LoanOriginationUnifiedState',
  {
    form: undefined,
    isInitLoading: true,
    stayLoaded: false,
    isDeeplink: false,
    isError: false,
    isNetworkError: false,
    isInitFailed: false,
    refusal: undefined,
    secondsToRetry: 0,
    canReportError: false,
  },
);

export const LoanOriginationUnifiedEvent = union('LoanOriginationUnifiedEvent', {
  /** Begins the application, or takes it up where the customer left it. */
  init: (start: LoanWizardArguments) => start,
  changeValue: (change: ValueChange) => change,
  continueToNextStep: (options: { readonly onlyChangedValues: boolean; readonly stayLoaded: boolean }) =>
    options,
});
export type LoanOriginationUnifiedEvent = CaseOf<typeof LoanOriginationUnifiedEvent>;
