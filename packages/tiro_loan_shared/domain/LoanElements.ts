import type { ElementClass } from 'dynamic_forms';
import type { FormElementRenderer } from 'dynamic_forms/rendering';
import { token } from 'sarvo_core';

/** An element that others hold as data, or with its view one that is drawn. */
export type LoanElement = ElementClass | FormElementRenderer;
type LoadElements = () => Promise<readonly LoanElement[]>;

/**
 * What the forms of a loan's journeys can consist of. Packages add theirs when they register:
 * `locator.get(LoanElementsToken).add(async () => (await import('./elements.ts')).elements)`,
 * and `elements` is a list like `[PurposeItem, renderer(LoanPurpose, LoanPurposeView)]`.
 */
export class LoanElements {
  readonly #loaders: LoadElements[] = [];

  add(load: LoadElements): void {
    this.#loaders.push(load);
  }

  /** `own`: of the journey. Of two for one type, the later one counts: the journey's, else the later package's. */
  async load(own: readonly LoanElement[]): Promise<LoadedElements> {
    const shared = await Promise.all(this.#loaders.map((load) => load()));
    const elements = [...shared.flat(), ...own];
    const renderers = elements.filter((it) => 'View' in it);
    return { types: elements.map((it) => ('View' in it ? it.Type : it)), renderers };
  }
}
export const LoanElementsToken = token<LoanElements>('LoanElements');

export interface LoadedElements {
  readonly types: readonly ElementClass[];
  readonly renderers: readonly FormElementRenderer[];
}
