/*
 * Checks when a tab restarts its page, using a real `IdentityStorage` on a test disk. Changes
 * through `storage` are the tab's own, while those written straight to `store` act as another
 * tab's.
 */
import { TabStorage, TestDisk } from 'kub_storage/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { IdentityStorage } from './IdentityStorage.ts';
import { watchOtherTabs } from './watchOtherTabs.web.ts';

test('a page starts anew when another tab signs somebody in or out, and not for its own customer', async () => {
  const logger = recordingLogger();
  const store = new TabStorage(new TestDisk(), logger);
  const storage = new IdentityStorage(store, logger);
  const startAnew = vi.fn();
  watchOtherTabs(storage, startAnew);
  const lan = { id: 'lan', signOnState: 'client' } as const;
  await storage.insertIdentity({ id: 'guest' });
  await storage.insertIdentity(lan);
  await storage.reset();
  // As another tab's changes arrive: without a word from this tab's own session.
  await store.insert('identity', { id: 'guest of another tab' });
  await storage.insertIdentity(lan);
  // The id is still the one this tab signed in, so a changed detail is no reason to start anew.
  await store.insert('identity', { ...lan, biometric: true });
  expect(startAnew).not.toHaveBeenCalled();
  expect(storage.session.aborted).toBe(false);

  await store.delete('identity');
  expect(startAnew).toHaveBeenCalledTimes(1);
  // Until then, nothing is sent for whoever is signed in there.
  expect(storage.session.aborted).toBe(true);
  // After the deletion nobody is known here, so the customer goes from none to 'minh', which
  // counts as a second change.
  await store.insert('identity', { id: 'minh', signOnState: 'client' });
  expect(startAnew).toHaveBeenCalledTimes(2);
});
