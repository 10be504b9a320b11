import { useState } from 'react';
import { type FocusNode, useSubscription } from 'sarvo_ui';
import {
  type IncomeField,
  type IncomeInformation,
  type IncomeValues,
  incomeFieldsOf,
  incomeProblemOf,
} from '../../domain/income/incomeInformation.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import type { StepFieldsProps } from '../steps/LoanStep.ts';

type Entries = Pick<StepFieldsProps<IncomeInformation, IncomeValues>, 'values' | 'errors' | 'heldBack'>;

/**
 * What an input needs to tell what is wrong with it: at once, or when the customer has passed it if it is
 * missing. Whoever can't go on yet has passed them all.
 */
export function useIncomeFields({ values, errors, heldBack }: Entries) {
  const fields = incomeFieldsOf(values);
  const [passed, setPassed] = useState<ReadonlySet<IncomeField>>(new Set());
  const pass = (count: number) => setPassed((before) => new Set([...before, ...fields.slice(0, count)]));
  useSubscription(heldBack, () => pass(fields.length));

  const textOf = (field: IncomeField, label: string): string => {
    const problem = incomeProblemOf(field, values);
    if (problem === 'zero') return l10n.incomeErrorZero;
    if (problem === 'invalid') {
      const text = l10n.enterValidField(label);
      // Nobody guesses that the lender doesn't take the letters of their language.
      return /[^ -~]/.test(`${values[field]}`) ? `${text} ${l10n.withoutAccents}` : text;
    }
    if (!problem || !passed.has(field)) return '';
    return field === 'selectedOccupation' ? l10n.pleaseSelectOccupation : l10n.requiredField;
  };
  return (field: IncomeField, label: string) => {
    const helpText = errors[field] ?? textOf(field, label);
    return {
      label,
      helpText,
      isError: helpText !== '',
      onFocusChanged: ({ hasFocus }: FocusNode) => pass(fields.indexOf(field) + (hasFocus ? 0 : 1)),
    };
  };
}
