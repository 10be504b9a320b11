/*
 * Keeps the app's data in the browser's IndexedDB, one object store for secrets and one for files.
 * Each operation here runs in a transaction of its own and is answered once that is complete.
 * Boxes and their cipher come from classes made for the browser.
 */
import { BrowserBoxBackend } from '../box/BrowserBoxBackend.ts';
import { BrowserCipher } from '../secure/BrowserCipher.ts';
import type { SecureEntries } from '../secure/SecureEntries.ts';
import { answer, inTransaction, openBrowserDatabase } from './browserDatabase.ts';
import type { IPlatformStorage } from './IPlatformStorage.ts';
import type { LogFile } from './LogFile.ts';

const secureEntries: SecureEntries = {
  // Counts the entry rather than fetching it. The accessibility that phones ask for has no part
  // here.
  has: (entry) =>
    inTransaction('secure', 'readonly', async (store) => (await answer(store.count(entry))) > 0),
  read: (entry) =>
    inTransaction('secure', 'readonly', async (store) => {
      const kept: unknown = await answer(store.get(entry));
      return typeof kept === 'string' ? kept : null;
    }),
  write: (entry, text) => inTransaction('secure', 'readwrite', (store) => void store.put(text, entry)),
};

function logFile(name: string): LogFile {
  return {
    read: () =>
      inTransaction(
        'files',
        'readonly',
        async (store) => (await answer<string | undefined>(store.get(name))) ?? '',
      ),
    // Reading and writing back share one transaction, so that no other tab's text can come between
    // and be lost.
    append: (text) =>
      inTransaction('files', 'readwrite', async (store) => {
        store.put(((await answer<string | undefined>(store.get(name))) ?? '') + text, name);
      }),
    replace: (text) => inTransaction('files', 'readwrite', (store) => void store.put(text, name)),
  };
}

export const platformStorage: IPlatformStorage = {
  // Opens the database early, so that a refusal shows here and not at the first read.
  initialize: async () => void (await openBrowserDatabase()),
  openBox: async (name) => BrowserBoxBackend.open(name),
  openCipher: () => BrowserCipher.open(),
  file: logFile,
  secureEntries,
  randomBytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
};
