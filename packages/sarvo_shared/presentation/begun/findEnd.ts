import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { ApiLockerToken } from 'tiro_api';
import { type Begun, type BegunEnd, isOpen } from '../../infrastructure/begun/Begun.ts';
import { BegunStoreToken } from '../../infrastructure/begun/BegunStore.ts';
import { EndFindersToken } from '../../infrastructure/begun/EndFinders.ts';
import { isAlike, isListed } from '../../infrastructure/begun/isListed.ts';

/**
 * Notes what the back-end says by now. Gives nothing where nobody knows, and `'open'` where the customer need not hear
 * even that yet.
 */
export async function findEnd(di: ServiceLocator, begun: Begun): Promise<BegunEnd | 'open' | undefined> {
  if (!isOpen(begun)) return begun.end;
  const store = di.get(BegunStoreToken);
  const { ask, list } = di.getIfRegistered(EndFindersToken)?.of(begun) ?? {};
  const isSameSession = di.getIfRegistered(ApiLockerToken)?.watchSession();
  try {
    // Somebody else may be signed in by now, whom the back-end would tell of their own.
    if (!(await store.find(({ mark }) => mark === begun.mark))) return 'open';
    const entries = begun.listed && (await list?.(begun.subject));
    const alike = await store.findAll((it) => isAlike(it, begun));
    const end = entries && isListed(begun, alike, entries) ? 'done' : await ask?.(begun);
    if (isSameSession?.() === false) return 'open';
    if (end && end !== 'open') await store.end(begun, end);
    return end ?? begun.end;
  } catch (error) {
    // Its code may not load without a network.
    di.getIfRegistered(Logger)?.e('Nobody could ask how an order ended', error);
    return 'open';
  }
}
