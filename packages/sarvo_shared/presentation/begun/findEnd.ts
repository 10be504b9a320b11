import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { type Begun, type BegunEnd, isOpen } from '../../infrastructure/begun/Begun.ts';
import { BegunStoreToken } from '../../infrastructure/begun/BegunStore.ts';
import { EndFindersToken } from '../../infrastructure/begun/EndFinders.ts';
import { isListed } from '../../infrastructure/begun/isListed.ts';

/**
 * Notes what the back-end says by now. Gives nothing where nobody knows, and `'open'` where the customer need not hear
 * even that yet.
 */
export async function findEnd(di: ServiceLocator, begun: Begun): Promise<BegunEnd | 'open' | undefined> {
  if (!isOpen(begun)) return begun.end;
  const { ask, list } = di.getIfRegistered(EndFindersToken)?.of(begun) ?? {};
  try {
    const isDone = list && (await isListed(begun, () => list(begun.subject)));
    const end = isDone ? 'done' : await ask?.(begun);
    if (end && end !== 'open') await di.get(BegunStoreToken).end(begun, end);
    return end ?? begun.end;
  } catch (error) {
    // Its code may not load without a network.
    di.getIfRegistered(Logger)?.e('Nobody could ask how an order ended', error);
    return 'open';
  }
}
