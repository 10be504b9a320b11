import { filter, take } from 'rxjs';
import { AuthBlocToken } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { type Begun, BegunStoreToken } from 'sarvo_shared';

/**
 * Notes that an account is about to be deleted, until the app can say how that ended. Whoever closes it before, and
 * finds their account still there, is told that it may not be deleted.
 */
export async function noteDeletion(di: ServiceLocator, name: string): Promise<void> {
  const store = di.get(BegunStoreToken);
  const deletion = await store.begin({
    kind: 'account deletion',
    name,
    mayRepeat: true,
    shownAt: Date.now(),
    async mayGoOn(earlier) {
      await store.forget(earlier);
      return true;
    },
  });
  di.get(AuthBlocToken)
    .transitions.pipe(
      filter(({ next }) => next.status === 'isCompleted'),
      take(1),
    )
    .subscribe(() => deletion && void store.forget(deletion));
}

/** In milliseconds. A session that is refused later has only run out. */
const longestDeletion = 24 * 60 * 60_000;

/** The deletion of this customer's account that the app can't say the end of yet. */
export const findDeletion = (di: ServiceLocator): Promise<Begun | undefined> =>
  di
    .get(BegunStoreToken)
    .find(
      (it) =>
        it.kind === 'account deletion' && it.readAt === undefined && Date.now() - it.at < longestDeletion,
    );
