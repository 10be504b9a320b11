/*
 * Plays a row of customers on one device against takeOverChat, and checks what each is told about
 * the conversation kept there.
 */
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { TabStorage, TestDisk } from 'kub_storage/testing';
import { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { takeOverChat } from './takeOverChat.ts';

test('a conversation goes on for the same customer, after a restart too, and ends with them', async () => {
  const disk = new TestDisk();
  const logger = recordingLogger();
  // Each call builds a new locator and storage over the same disk, as a restart would: only what
  // was written to the disk carries over.
  const openChat = (userId: string | undefined) => {
    const di = new ServiceLocator();
    di.registerSingleton(Logger, logger);
    di.registerSingleton(KubStorageProvider, new TabStorage(disk, logger), StorageInstance.secure);
    di.registerSingleton(ICurrentUserRepository, { userId: async () => userId } as never);
    return takeOverChat(di);
  };
  const isAnew = [];
  const isOthers = [];
  for (const customer of ['Lan', 'Lan', 'Nam', 'Lan', undefined, undefined]) {
    // Whoever saw no page, for want of a connection, has cleared nothing.
    await openChat(customer);
    const chat = await openChat(customer);
    isAnew.push(chat.isAnew);
    isOthers.push(chat.isOthers);
    await chat.keep();
  }
  // In turn: Lan is new, Lan goes on, Nam finds Lan's, Lan finds Nam's, the guest finds Lan's, the
  // guest goes on.
  expect(isAnew).toEqual([true, false, true, true, true, false]);
  expect(isOthers).toEqual([false, false, true, true, true, false]);
});
