import type { IdentityStorage } from './IdentityStorage.ts';

/** Starts the page anew when another tab signs somebody in or out: what it shows belongs to the customer before. */
export function watchOtherTabs(storage: IdentityStorage, startAnew = reload): void {
  let ownUserId: string | undefined;
  let isKnown = false;
  // This tab's own changes are told before they are stored.
  storage.userIdStream.subscribe((id) => {
    ownUserId = id;
  });
  storage.streamIdentity().subscribe((user) => {
    if (isKnown && user?.id !== ownUserId) startAnew();
    ownUserId = user?.id;
    isKnown = true;
  });
}

function reload(): void {
  // It takes a moment.
  document.documentElement.style.visibility = 'hidden';
  location.reload();
}
