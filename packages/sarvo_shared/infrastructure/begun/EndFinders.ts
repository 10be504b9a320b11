import { token } from 'sarvo_core';
import type { Begun, BegunEnd, BegunKind } from './Begun.ts';
import type { Done } from './isListed.ts';

export interface Words {
  readonly title: string;
  readonly text: string;
}

/** How an order of one kind ends. */
interface EndFinder {
  /**
   * What the back-end says became of it. Nothing where nobody knows, and `'open'` where the customer need not hear even
   * that yet. `'notDone'` only where the back-end says so: what it doesn't show may be on its way.
   */
  readonly ask?: (begun: Begun) => Promise<BegunEnd | 'open' | undefined>;
  /**
   * In place of `ask`, where the back-end only lists what was done: all that is of this kind. One that was not there
   * before the request left, and is of the same amount, is what came of it. Times would not tell that: the device's clock
   * may be wrong.
   */
  readonly list?: (subject: string) => Promise<readonly Done[] | undefined>;
  /** Words of its own for an end. Nothing where those of all orders will do. */
  readonly tell?: (begun: Begun) => Promise<Words | undefined>;
}

/**
 * How the back-end is asked what became of an order: by its screen, by whoever begins the same again, and by the app once
 * that screen is gone. Packages say it as they register.
 */
export class EndFinders {
  readonly #finders = new Map<BegunKind, EndFinder>();

  add(kind: BegunKind, finder: EndFinder): void {
    this.#finders.set(kind, finder);
  }

  of({ kind }: Pick<Begun, 'kind'>): EndFinder | undefined {
    return this.#finders.get(kind);
  }
}

export const EndFindersToken = token<EndFinders>('EndFinders');
