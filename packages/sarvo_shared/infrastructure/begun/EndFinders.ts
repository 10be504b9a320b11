import { token } from 'sarvo_core';
import type { Begun, BegunEnd } from './BegunStore.ts';

/** Asks the back-end what became of something that was begun. Gives nothing where that isn't known yet. */
type FindEnd = (begun: Begun) => Promise<BegunEnd | undefined>;

/**
 * What takes longer than a request, such as a payment at a provider's, often ends when its screen is gone. Its
 * package adds here who can ask then, by the first word of the operation.
 */
export class EndFinders {
  readonly #finders = new Map<string, FindEnd>();

  add(operation: string, find: FindEnd): void {
    this.#finders.set(operation, find);
  }

  of({ operation }: Begun): FindEnd | undefined {
    return this.#finders.get(operation.split(' ', 1).join());
  }
}

export const EndFindersToken = token<EndFinders>('EndFinders');
