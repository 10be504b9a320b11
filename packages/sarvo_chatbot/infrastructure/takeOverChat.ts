import { asText, KubStorageProvider, keepIfPossible, StorageInstance } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';

const key = 'chatbot_customer';

/** Gives whether the conversation on this device is somebody else's. From now on it is this customer's. */
export async function takeOverChat(di: ServiceLocator): Promise<boolean> {
  const storage = di.get(KubStorageProvider, StorageInstance.secure);
  const customer = (await di.get(ICurrentUserRepository).userId()) ?? 'guest';
  if ((await storage.get(key, asText)) === customer) return false;
  await keepIfPossible(di.get(Logger), () => storage.insert(key, customer));
  return true;
}
