import { TabStorage, TestDisk } from 'kub_storage/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { BegunStore } from '../infrastructure/begun/BegunStore.ts';

/** Another with the same disk is a second tab, or a restart. */
export function testBegunStore(disk = new TestDisk(), customer = () => 'Lan'): BegunStore {
  const logger = recordingLogger();
  return new BegunStore({
    storage: new TabStorage(disk, logger),
    currentUser: { userId: async () => customer() },
    logger,
  });
}
