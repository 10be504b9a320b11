import type { FormElement, ValueChange } from 'dynamic_forms';
import { type CaseOf, record, union } from 'sarvo_bloc';

export interface LoanSignatureState {
  /** The current step. It stays until the next one is here. */
  readonly form: FormElement | undefined;
  /** Counts the steps that came: the same one may come again, and is then to be done again. */
  readonly stepNumber: number;
  /** The back-end is asked for a step. */
  readonly isLoading: boolean;
  /** The screen is to look as if nothing happened meanwhile. */
  readonly stayLoaded: boolean;
  /** Something went wrong that another try may mend. */
  readonly isError: boolean;
  /** There is nothing left to sign. */
  readonly isFinished: boolean;
}

export const initialLoanSignatureState: LoanSignatureState = record('LoanSignatureState', {
  form: undefined,
  stepNumber: 0,
  isLoading: true,
  stayLoaded: false,
  isError: false,
  isFinished: false,
});

export const LoanSignatureEvent = union('LoanSignatureEvent', {
  /** Begins the signature, or takes it up where the customer left it. */
  init: () => ({}),
  changeValue: (change: ValueChange) => change,
  continueToNextStep: (options: { readonly onlyChangedValues: boolean; readonly stayLoaded: boolean }) =>
    options,
});
export type LoanSignatureEvent = CaseOf<typeof LoanSignatureEvent>;
