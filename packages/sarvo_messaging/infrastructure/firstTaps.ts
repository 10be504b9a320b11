import { asListOf, asText, type KubStorageProvider } from 'kub_storage';

const key = 'tapped_messages';
const remembered = 20;

/**
 * Knows the messages that were tapped. Android tells of one again when it brings back an app that it has ended,
 * perhaps to the next customer.
 */
export function firstTaps(storage: Pick<KubStorageProvider, 'get' | 'insert'>) {
  return async (id: string): Promise<boolean> => {
    const known = (await storage.get(key, asListOf(asText))) ?? [];
    if (known.includes(id)) return false;
    await storage.insert(key, [id, ...known].slice(0, remembered));
    return true;
  };
}
