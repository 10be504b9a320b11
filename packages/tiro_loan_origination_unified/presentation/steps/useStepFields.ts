import { useState } from 'react';
import type { FocusNode } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import type { LoanStepState } from 'tiro_loan_shared/forms';
import type { Problem, Problems } from '../../domain/steps/fieldRules.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** An empty field is no fault until the customer has passed it. */
const unfilled: readonly Problem[] = [
  'enterNumberAmount',
  'maritalStatusHelpText',
  'pleaseEnter',
  'pleaseSelectOccupation',
  'requiredField',
];
/** What may yet become right as it is typed. */
const unfinished: readonly Problem[] = [...unfilled, 'enterBothNames', 'inputIsInvalid'];

/**
 * `fieldOf` gives an input what it needs to tell what is wrong with it; further names are those of other refusals that
 * it tells. `passAll`: the customer wants to go on, and has to read what is in the way.
 */
export function useStepFields(problems: Problems, refusals: LoanStepState<object>['errors']) {
  const fields = Object.keys(problems);
  const [passed, setPassed] = useState<ReadonlySet<string>>(new Set());
  /** The field that the customer is in, if nothing was marked there before. */
  const [typed, setTyped] = useState<string>();
  const pass = (count: number) => setPassed((before) => new Set([...before, ...fields.slice(0, count)]));

  const findProblem = (field: string): Problem | undefined => {
    const problem = problems[field];
    if (!problem || (typed === field && unfinished.includes(problem))) return undefined;
    return passed.has(field) || !unfilled.includes(problem) ? problem : undefined;
  };
  const fieldOf = (label: string, field: string, ...others: readonly string[]) => {
    const refusal = [field, ...others].map((name) => refusals[name]).find(Boolean);
    const problem = findProblem(field);
    const helpText = refusal ?? (problem ? textOf(problem, label) : '');
    return {
      label,
      helpText,
      isError: helpText !== '',
      onFocusChanged({ hasFocus }: Pick<FocusNode, 'hasFocus'>) {
        pass(fields.indexOf(field) + (hasFocus ? 0 : 1));
        setTyped(hasFocus && !problem ? field : undefined);
      },
    };
  };
  const passAll = () => {
    pass(fields.length);
    setTyped(undefined);
  };
  return { fieldOf, passAll };
}

export type FieldOf = ReturnType<typeof useStepFields>['fieldOf'];

function textOf(problem: Problem, label: string): string {
  if (problem === 'pleaseEnter' || problem === 'inputIsInvalid') return L10nSarvoUi[problem](label);
  if (problem === 'withoutAccents') return `${l10n.enterValidField(label)} ${l10n.withoutAccents}`;
  const text = l10n[problem];
  return typeof text === 'string' ? text : text(label);
}
