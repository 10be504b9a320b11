import { asText, KubStorageProvider, keepIfPossible, StorageInstance } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';

const key = 'chatbot_customer';

interface Chat {
  /** The conversation on this device is somebody else's. */
  readonly isAnew: boolean;
  /** To be called once that is cleared: from then on it is this customer's. */
  readonly keep: () => Promise<unknown>;
}

export async function takeOverChat(di: ServiceLocator): Promise<Chat> {
  const storage = di.get(KubStorageProvider, StorageInstance.secure);
  const customer = (await di.get(ICurrentUserRepository).userId()) ?? 'guest';
  return {
    isAnew: (await storage.get(key, asText)) !== customer,
    keep: () => keepIfPossible(di.get(Logger), () => storage.insert(key, customer)),
  };
}
