import type { ElementClass } from 'dynamic_forms';
import type { FormElementRenderer } from 'dynamic_forms/rendering';
import { token } from 'sarvo_core';

/** An element that others hold as data, or with its view one that is drawn. */
export type LoanElement = ElementClass | FormElementRenderer;
type LoadElements = () => Promise<readonly LoanElement[]>;

/**
 * What the forms of a loan application can consist of. Packages add theirs when they register:
 * `locator.get(LoanElementsToken).add(async () => (await import('./elements.ts')).elements)`,
 * and `elements` is a list like `[PurposeItem, renderer(LoanPurpose, LoanPurposeView)]`.
 */
export class LoanElements {
  readonly #loaders: LoadElements[] = [];

  add(load: LoadElements): void {
    this.#loaders.push(load);
  }

  /** In the order of the packages: of two for one type, the later one counts. */
  async load(): Promise<LoadedElements> {
    const elements = (await Promise.all(this.#loaders.map((load) => load()))).flat();
    const renderers = elements.filter((it) => 'View' in it);
    return { types: elements.map((it) => ('View' in it ? it.Type : it)), renderers };
  }
}
export const LoanElementsToken = token<LoanElements>('LoanElements');

export interface LoadedElements {
  readonly types: readonly ElementClass[];
  readonly renderers: readonly FormElementRenderer[];
}
