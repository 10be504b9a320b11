import type { ElementClass, ValueChange } from 'dynamic_forms';
import type { CompletedElement } from './elements/CompletedElement.ts';

/** What the customer enters in a step. */
export interface StepRules<E extends CompletedElement, V extends object> {
  readonly Type: ElementClass<E>;
  /** What the form has. */
  read(element: E): V;
  /** What the form gets. */
  write(element: E, values: V): readonly ValueChange[];
  /** Whether the customer sees a field for it, given the others. All have one where this is left out. */
  hasField?(name: string, values: V, element: E): boolean;
  /** By the list that the customer chooses from, the property with the answer: the back-end may refuse either. */
  readonly answers?: Readonly<Record<string, string>>;
  /** After a refusal the customer has to change something. "repeatable": the same can be sent once more. */
  readonly refusal?: 'repeatable';
  /** Whether these can be saved whatever the back-end has said of the step. */
  isBeyondRefusal?(values: V): boolean;
}
