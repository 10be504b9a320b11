import { asText, KubStorageProvider, keepIfPossible, StorageInstance } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';

const key = 'chatbot_customer';

interface Chat {
  /** There is no conversation of this customer on the device. */
  readonly isAnew: boolean;
  /** But there is one of another customer. */
  readonly isOthers: boolean;
  /** To be called once that is cleared: from then on it is this customer's. */
  readonly keep: () => Promise<unknown>;
}

export async function takeOverChat(di: ServiceLocator): Promise<Chat> {
  const storage = di.get(KubStorageProvider, StorageInstance.secure);
  const customer = (await di.get(ICurrentUserRepository).userId()) ?? 'guest';
  const owner = await storage.get(key, asText);
  const isAnew = owner !== customer;
  return {
    isAnew,
    isOthers: isAnew && owner !== null,
    keep: () => keepIfPossible(di.get(Logger), () => storage.insert(key, customer)),
  };
}
