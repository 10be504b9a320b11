import { token } from 'sarvo_core';
import type { Begun, BegunEnd } from './BegunStore.ts';
import type { Done } from './isListed.ts';

/**
 * Asks the back-end what became of something that was begun. Gives nothing where the customer needs not hear of it
 * yet, and `'unknown'` where they should know that nobody knows.
 */
type FindEnd = (begun: Begun) => Promise<BegunEnd | 'unknown' | undefined>;

/**
 * What takes longer than a request, such as a payment at a provider's, often ends when its screen is gone, and all
 * may when the app is closed. Its package adds here who can ask then, by the first word of the operation.
 */
export class EndFinders {
  readonly #finders = new Map<string, FindEnd>();

  add(operation: string, find: FindEnd): void {
    this.#finders.set(operation, find);
  }

  /** Where the back-end only lists what was done. `list` hears the rest of the operation: "withdrawal 4500123". */
  addList(operation: string, list: (subject: string) => Promise<readonly Done[] | undefined>): void {
    this.add(operation, async (begun) => {
      const { isListed } = await import('./isListed.ts');
      const subject = begun.operation.slice(operation.length + 1);
      return (await isListed(begun, () => list(subject))) ? 'done' : 'unknown';
    });
  }

  of({ operation }: Begun): FindEnd | undefined {
    return this.#finders.get(operation.split(' ', 1).join());
  }
}

export const EndFindersToken = token<EndFinders>('EndFinders');
