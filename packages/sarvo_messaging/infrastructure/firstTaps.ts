import { asListOf, asText, type KubStorageProvider, keepIfPossible } from 'kub_storage';
import type { Logger } from 'sarvo_shared_core';

const key = 'tapped_messages';
const remembered = 20;

/**
 * Knows the messages that were tapped. Android tells of one again when it brings back an app that it has ended,
 * perhaps to the next customer.
 */
export function firstTaps(storage: Pick<KubStorageProvider, 'get' | 'insert'>, logger: Logger) {
  return async (id: string): Promise<boolean> => {
    const known = (await storage.get(key, asListOf(asText))) ?? [];
    if (known.includes(id)) return false;
    await keepIfPossible(logger, () => storage.insert(key, [id, ...known].slice(0, remembered)));
    return true;
  };
}
