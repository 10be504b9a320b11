import { customerIdOf } from 'sarvo_shared_core';
import type { IdentityStorage } from './IdentityStorage.ts';

/** Starts the page anew when another tab signs somebody in or out: what it shows belongs to the customer before. */
export function watchOtherTabs(storage: IdentityStorage, startAnew = reload): void {
  let ownUserId: string | undefined;
  /** None for guests, who all see the same. After a sign-out, any tab may be the first to begin a session for them. */
  let customerId: string | undefined;
  let isKnown = false;
  // This tab's own changes are told before they are stored.
  storage.userIdStream.subscribe((id) => {
    ownUserId = id;
    if (id === undefined) customerId = undefined;
  });
  storage.streamIdentity().subscribe((user) => {
    const nextId = customerIdOf(user);
    if (isKnown && user?.id !== ownUserId && nextId !== customerId) {
      // On a slow network, the page goes on for seconds.
      storage.endSession();
      startAnew();
    }
    ownUserId = user?.id;
    customerId = nextId;
    isKnown = true;
  });
}

function reload(): void {
  // It takes a moment.
  document.documentElement.style.visibility = 'hidden';
  location.reload();
}
