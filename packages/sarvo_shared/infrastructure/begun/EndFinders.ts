import { token } from 'sarvo_core';
import type { Begun, BegunEnd } from './BegunStore.ts';
import type { Done } from './isListed.ts';

/**
 * Asks the back-end what became of something that was begun. Gives nothing where the customer needs not hear of it
 * yet, and `'unknown'` where they should know that nobody knows.
 */
type FindEnd = (begun: Begun) => Promise<BegunEnd | 'unknown' | undefined>;

/** How it ended, in words of its own. Nothing where those of all orders will do. */
type TellEnd = (begun: Begun) => Promise<Words | undefined>;

export interface Words {
  readonly title: string;
  readonly text: string;
}

/**
 * What takes longer than a request, such as a payment at a provider's, often ends when its screen is gone, and all
 * may when the app is closed. Its package adds here who can ask then, by the first word of the operation. What has no
 * name is nobody's news, but has yet to be done: it is tried again until it has an end.
 */
export class EndFinders {
  readonly #finders = new Map<string, readonly [FindEnd, TellEnd | undefined]>();

  add(operation: string, find: FindEnd, tell?: TellEnd): void {
    this.#finders.set(operation, [find, tell]);
  }

  /** Where the back-end only lists what was done. `list` hears the rest of the operation: "withdrawal 4500123". */
  addList(
    operation: string,
    list: (subject: string) => Promise<readonly Done[] | undefined>,
    tell?: TellEnd,
  ): void {
    const find: FindEnd = async (begun) => {
      const { isListed } = await import('./isListed.ts');
      const subject = begun.operation.slice(operation.length + 1);
      return (await isListed(begun, () => list(subject))) ? 'done' : 'unknown';
    };
    this.add(operation, find, tell);
  }

  of(begun: Begun): FindEnd | undefined {
    return this.#get(begun)?.[0];
  }

  async tell(begun: Begun): Promise<Words | undefined> {
    return this.#get(begun)?.[1]?.(begun);
  }

  #get({ operation }: Begun) {
    return this.#finders.get(operation.split(' ', 1).join());
  }
}

export const EndFindersToken = token<EndFinders>('EndFinders');
