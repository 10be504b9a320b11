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
  await storage.insertIdentity({ id: 'guest' });
  await storage.insertIdentity({ id: 'lan' });
  await storage.reset();
  await storage.insertIdentity({ id: 'lan' });
  expect(startAnew).not.toHaveBeenCalled();

  // As another tab's changes arrive: without a word from this tab's own session.
  await store.insert('identity', { id: 'lan', biometric: true });
  expect(startAnew).not.toHaveBeenCalled();
  await store.delete('identity');
  expect(startAnew).toHaveBeenCalledTimes(1);
  await store.insert('identity', { id: 'minh' });
  expect(startAnew).toHaveBeenCalledTimes(2);
});
