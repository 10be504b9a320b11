import { changeOf, type ElementClass, type ValueChange } from 'dynamic_forms';
import { tidy } from 'sarvo_shared_core';
import type { CompletedElement } from './elements/CompletedElement.ts';

/** What the customer enters in a step, and when it can be saved. */
export interface StepRules<E extends CompletedElement, V extends object> {
  readonly Type: ElementClass<E>;
  /** What the form has. */
  read(element: E): V;
  /** What the form gets. */
  write(element: E, values: V): readonly ValueChange[];
  /** `ownPhone`: of the customer who applies. */
  isReady(values: V, element: E, ownPhone?: string): boolean;
  /** Whether the customer sees a field for it, given the others. All have one where this is left out. */
  hasField?(name: string, values: V, element: E): boolean;
  /** After a refusal the customer has to change something. "repeatable": the same can be sent once more. */
  readonly refusal?: 'repeatable';
}

/** For a step that edits properties of its element: `rulesOf(Housing, ['selectedHousingType'], isReady)`. */
export function rulesOf<E extends CompletedElement, const K extends keyof E & string>(
  Type: ElementClass<E>,
  names: readonly K[],
  isReady: StepRules<E, Pick<E, K>>['isReady'],
  refusal?: 'repeatable',
): StepRules<E, Pick<E, K>> {
  return {
    Type,
    read: (element) => Object.fromEntries(names.map((name) => [name, element[name]])) as Pick<E, K>,
    write: (element, values) => names.map((name) => changeOf<E, K>(element, name, values[name])),
    isReady: (values, ...rest) => isReady(tidied(values), ...rest),
    ...(refusal && { refusal }),
  };
}

const tidied = <V extends object>(values: V) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, typeof value === 'string' ? tidy(value) : value]),
  ) as V;
