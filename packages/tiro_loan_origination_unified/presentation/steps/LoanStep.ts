import type { ComponentType } from 'react';
import type { TextKey } from 'sarvo_l10n';
import type { CompletedElement, SharedLoanEvent } from 'tiro_loan_shared/forms';
import type { StepScreenName } from '../../domain/stepScreens.ts';
import type { FieldRules } from '../../domain/steps/fieldRules.ts';
import type { LoanScreen, LoanTrackingEvent } from '../../infrastructure/loanEvents.ts';
import type { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import type { FieldOf } from './useStepFields.ts';

export type StepText = TextKey<typeof L10nTiroLoanOriginationUnified>;

export interface StepFieldsProps<E extends CompletedElement, V extends object> {
  readonly element: E;
  readonly values: V;
  /** For each input: its label, what is wrong with it, and whom to tell of the focus. */
  readonly fieldOf: FieldOf;
  readonly onChange: (changes: Partial<V>) => void;
}

/** One part of the application: how the summary shows it, and how the customer fills it in. */
export interface LoanStep<E extends CompletedElement, V extends object> {
  readonly rules: FieldRules<E, V>;
  readonly screen: StepScreenName;
  readonly title: StepText;
  /** Heads the part in the summary, where its rows say what the title would. */
  readonly heading?: StepText;
  readonly Fields: ComponentType<StepFieldsProps<E, V>>;
  /** What the customer entered: labels and values. `isCard`: for the lines beside its picture. */
  readonly summary: (
    element: E,
    isCard: boolean,
  ) => readonly (readonly [label: string, value: string | undefined])[];
  readonly events: {
    readonly view?: LoanScreen;
    readonly confirm?: LoanTrackingEvent;
    readonly back?: LoanTrackingEvent;
    /** The part's name when the customer opens it from the summary. */
    readonly edit?: string;
  };
  /** Among what is still missing before the contract, the part is a picture with a line. */
  readonly card?: { readonly image: string; readonly prompt: StepText; readonly event: SharedLoanEvent };
  /** What is saved is held against the rules again, and has to be entered anew if it breaks them. */
  readonly isRechecked?: boolean;
  /** In place of "confirm". */
  readonly button?: StepText;
  readonly testID?: string;
  readonly editButtonKey?: string;
}
