import { changeOf, type ElementClass } from 'dynamic_forms';
import { tidy } from 'sarvo_shared_core';
import type { CompletedElement, StepRules } from 'tiro_loan_shared/forms';

/** What is wrong with a field, by the text that says so. */
export type Problem =
  | 'duplicatedRelations'
  | 'enterBothNames'
  | 'enterNumberAmount'
  | 'enterValidField'
  | 'incomeErrorZero'
  | 'inputIsInvalid'
  | 'lengthValidateError'
  | 'maritalStatusHelpText'
  | 'mostDependents'
  | 'numberMustBeDiffenrThenPrimary'
  | 'phoneNumberError'
  | 'pleaseEnter'
  | 'pleaseSelectOccupation'
  | 'requiredField'
  | 'withoutAccents';

/** Each field that the customer sees, by the name that errors have, in their order on the screen. */
export type Problems = Readonly<Record<string, Problem | undefined>>;

/** A step with fields. It can be saved where nothing is wrong with any of them. */
export interface FieldRules<E extends CompletedElement, V extends object> extends StepRules<E, V> {
  /** `ownPhone`: of the customer who applies. */
  problemsOf(values: V, element: E, ownPhone?: string): Problems;
}

export const isReady = (problems: Problems): boolean => Object.values(problems).every((it) => !it);

export const fieldRules = <E extends CompletedElement, V extends object>(
  rules: FieldRules<E, V>,
): FieldRules<E, V> => ({
  hasField: (name, values, element) => name in rules.problemsOf(values, element),
  ...rules,
});

/** For a step that edits properties of its element: `rulesOf(Housing, ['selectedHousingType'], problemsOf)`. */
export const rulesOf = <E extends CompletedElement, const K extends keyof E & string>(
  Type: ElementClass<E>,
  names: readonly K[],
  problemsOf: FieldRules<E, Pick<E, K>>['problemsOf'],
  onRefusal: Pick<FieldRules<E, Pick<E, K>>, 'answers' | 'refusal'> = {},
): FieldRules<E, Pick<E, K>> =>
  fieldRules({
    Type,
    read: (element) => Object.fromEntries(names.map((name) => [name, element[name]])) as Pick<E, K>,
    write: (element, values) => names.map((name) => changeOf<E, K>(element, name, values[name])),
    problemsOf,
    ...onRefusal,
  });

/** Of an answer that has to be chosen or entered. */
export const missing = (value: unknown): Problem | undefined =>
  value === undefined || value === '' ? 'requiredField' : undefined;

/** Of a text that has to look like something. */
export function problemOfText(text = '', isRight: (text: string) => boolean): Problem | undefined {
  const entered = tidy(text);
  if (entered === '') return 'pleaseEnter';
  return isRight(entered) ? undefined : 'inputIsInvalid';
}

/** Nobody guesses that the lender doesn't take the letters of their language. */
export const hasOwnLetters = (text = ''): boolean => /[^ -~]/.test(tidy(text));
