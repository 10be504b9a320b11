import type { ComponentType } from 'react';
import type { FormEventDispatcher } from '../building/FormElementEvent.ts';
import type { ElementClass, FormElement } from '../model/FormElement.ts';

export interface ElementProps<E extends FormElement> {
  readonly element: E;
  /** Tells the host what the customer did. */
  readonly dispatch: FormEventDispatcher;
}

/** Draws the elements of exactly one type. */
export interface FormElementRenderer {
  readonly Type: ElementClass;
  readonly View: ComponentType<ElementProps<never>>;
}

/** The view is drawn again when a property of its element changes. It draws nested elements as `FormElementView`. */
export const renderer = <E extends FormElement>(
  Type: ElementClass<E>,
  View: ComponentType<ElementProps<E>>,
): FormElementRenderer => ({ Type, View: View as ComponentType<ElementProps<never>> });
