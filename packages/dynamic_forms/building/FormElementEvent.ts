import { type CaseOf, union } from 'sarvo_bloc';
import type { FormElement } from '../model/FormElement.ts';

export interface ValueChange {
  readonly elementId: string;
  /** "value" if it isn't named. */
  readonly propertyName?: string | undefined;
  readonly value: unknown;
}

/** A change whose name and type are checked: `changeOf(element, 'isCompleted', true)`. */
export const changeOf = <E extends FormElement, K extends keyof E & string>(
  element: E,
  propertyName: K,
  value: E[K],
): ValueChange => ({ elementId: element.id ?? '', propertyName, value });

/** What the customer did in a form, told to the screen that shows it. */
export const FormElementEvent = union('FormElementEvent', {
  changeValue: (change: ValueChange) => change,
  /** Changes that belong together, in order. */
  changeMultipleValues: (changes: readonly ValueChange[]) => ({ changes }),
  /** Submits the step. `stayLoaded` keeps the form on screen meanwhile. */
  continue: (options: { readonly onlyChangedValues: boolean; readonly stayLoaded: boolean }) => options,
  previous: () => ({}),
  trackScreen: () => ({}),
});
export type FormElementEvent = CaseOf<typeof FormElementEvent>;
export type FormEventDispatcher = (event: FormElementEvent) => void;
