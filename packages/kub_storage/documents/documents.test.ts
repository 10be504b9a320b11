/*
 * Tests the older stores from the inside out: the encryption of single texts, then the document
 * store on top of it, then the move into today's stores. Files are held in memory, while the
 * providers, ciphers and migration are the real ones. Opening a second store on the same file
 * plays the part of a later start of the app, and another device source changes the key.
 */
import { recordingLogger } from 'sarvo_shared_core/testing';
import { describe, expect, it } from 'vitest';
import { ReactiveInMemoryStorageProvider } from '../providers/ReactiveInMemoryStorageProvider.ts';
import { asText } from '../providers/StoredValue.ts';
import { MemoryFile } from '../testing/fakes.ts';
import { DocumentFileProvider } from './DocumentFileProvider.ts';
import { DocumentStoreMigration } from './DocumentStoreMigration.ts';
import { ReactiveStorage } from './ReactiveStorage.ts';
import { SecureDocumentStorageProvider } from './SecureDocumentStorageProvider.ts';
import { StorageRecordNotDeletedException, StorageRecordNotSavedException } from './StorageException.ts';
import { StorageSecurity } from './StorageSecurity.ts';

const device = { getDeviceId: async () => 'device-1' };

/**
 * The logger is returned too, so that a test can search what was logged. The caller must still
 * call `init`, unless it goes through ReactiveStorage or `getItems`.
 */
function openDocuments(file = new MemoryFile(), source = device) {
  const logger = recordingLogger();
  const documents = new DocumentFileProvider(logger, 'common-data.db', file);
  return { file, logger, documents: new SecureDocumentStorageProvider(logger, source, documents) };
}

describe("the older stores' encryption", () => {
  it('reads what an earlier release wrote', () => {
    // Salsa20 with a 16-byte key, made with another implementation.
    const text = 'encrypt::AQIDBAUGBwg=JLF9+82Md6oA';
    // The prefix takes 9 characters, so the vector is cut from 9 to 21. The 12 characters left
    // hold 9 bytes, as many as the expected text has.
    expect(new StorageSecurity('device-1').decrypt(text)).toBe('{"a":"b"}');
  });

  it('is new each time, and leaves plain texts alone', () => {
    const security = new StorageSecurity('device-1');
    const [first, second] = [security.encrypt('"ä"'), security.encrypt('"ä"')];
    // The 8 bytes of the vector make 11 base64 characters and one padding sign.
    expect(first).toMatch(/^encrypt::[\w+/]{11}=/);
    // The same text and key differ only through the random vector.
    expect(first).not.toBe(second);
    expect([first, second, 'plain'].map((text) => security.decrypt(text))).toEqual(['"ä"', '"ä"', 'plain']);
  });
});

describe('an older document store', () => {
  it('opens itself when it is used, and keeps values encrypted', async () => {
    const { file, logger, documents } = openDocuments();
    const storage = new ReactiveStorage(logger, documents);
    await storage.insert('name', 'Anh');
    // Only values are encrypted; the keys stay readable in the file.
    expect(file.text).toContain('"name"');
    expect(file.text).not.toContain('Anh');
    // A second store on the same file shows that the value comes from there and not from the first
    // one's memory.
    expect(await new ReactiveStorage(logger, openDocuments(file).documents).get('name', asText)).toBe('Anh');
  });

  it('says which record a failure is about', async () => {
    const { documents, file } = openDocuments();
    await documents.init();
    const notDeleted = await documents.delete('k').catch((error: unknown) => error);
    expect(notDeleted).toBeInstanceOf(StorageRecordNotDeletedException);
    // The missing record is found inside the deletion, so its error appears as the inner one.
    expect(String(notDeleted)).toContain('Key: k \nInner error: StorageRecordNotFoundException: Key: k ');
    // Set after `init`, so that it is the write that fails and not the opening.
    file.failure = new Error('disk');
    await expect(documents.insert('k', 1)).rejects.toThrow(StorageRecordNotSavedException);
  });

  it('deletes an unreadable value, but not while the device has no identifier', async () => {
    const file = new MemoryFile();
    const { documents, logger } = openDocuments(file);
    await documents.init();
    await documents.insert('token', 'secret');
    // This fallback gives a key that doesn't fit, so parsing fails, and `get` throws instead of
    // deleting.
    const nameless = openDocuments(file, { getDeviceId: async () => 'error_device_id' }).documents;
    await nameless.init();
    await expect(nameless.get('token')).rejects.toThrow('No device identifier');
    // Refused before anything is written, as a value locked with the fallback would be lost.
    await expect(nameless.insert('token', 'x')).rejects.toThrow(StorageRecordNotSavedException);
    expect(await documents.get('token')).toBe('secret');

    // A proper identifier, but not the one the value was locked with: here the value counts as
    // unreadable and is deleted.
    const other = openDocuments(file, { getDeviceId: async () => 'device-2' });
    await other.documents.init();
    expect(await other.documents.get('token')).toBeNull();
    expect(await other.documents.getAllKeys()).toEqual([]);
    // Both loggers are searched, since each call of `openDocuments` makes its own.
    expect([...logger.lines, ...other.logger.lines].join()).not.toContain('secret');
  });
});

describe('the move of the older stores', () => {
  async function migrate(file: MemoryFile, source = device) {
    const logger = recordingLogger();
    const [secure, persistant] = [
      new ReactiveInMemoryStorageProvider(logger),
      new ReactiveInMemoryStorageProvider(logger),
    ];
    // Stands for what the app wrote since; the older file has 'en' under the same key.
    await secure.insert('language', 'vi');
    // An object, so that the test sees what `migrationFinished` changes later.
    const flag = { isDone: false };
    const secureStorage = {
      // The migration has no need of a cipher; asking for one would fail the run and leave the
      // flag unset.
      cipher: () => Promise.reject(new Error('unused')),
      isMigrationNeeded: async () => !flag.isDone,
      migrationFinished: async () => {
        flag.isDone = true;
      },
    };
    const stores = {
      documents: openDocuments(file, source).documents,
      secure,
      documentsNoCleanup: openDocuments(new MemoryFile(), source).documents,
      persistant,
    };
    const migration = new DocumentStoreMigration(logger, secureStorage, stores);
    await migration.run();
    return { secure, flag, logger, migration };
  }

  async function olderFile(): Promise<MemoryFile> {
    const { file, documents } = openDocuments();
    await documents.init();
    // The null is encrypted like other values, but `getItems` leaves it out when it is read back.
    for (const [key, value] of Object.entries({ language: 'en', name: 'Anh', nothing: null }))
      await documents.insert(key, value);
    // Written past the provider, with the prefix but nothing that can be decrypted. `get` deletes
    // such a record and gives null, so the others are still copied.
    await file.append('{"key":"broken","value":"encrypt::%"}\n');
    return file;
  }

  it('copies what can be read, keeps newer values and runs once', async () => {
    const { secure, flag, logger, migration } = await migrate(await olderFile());
    expect([await secure.get('language', asText), await secure.get('name', asText)]).toEqual(['vi', 'Anh']);
    // Neither 'nothing' nor 'broken' arrives, and 'language' is there once.
    expect(await secure.getKeys()).toEqual(['language', 'name']);
    expect(flag.isDone).toBe(true);
    expect(logger.lines).toContain(
      'i: migration: [migratePersistant] secure storage was empty, nothing to migrate',
    );
    await migration.run();
    // The second run ends after these two lines, before it reads a store.
    expect(logger.lines.slice(-2)).toEqual(['i: migration: run false', 'i: migration: not needed']);
  });

  it('waits for another start while the device has no identifier', async () => {
    const file = await olderFile();
    // The first encrypted value makes `getItems` throw. `run` catches that, so `migrate` still
    // returns, with the flag unset.
    const { flag } = await migrate(file, { getDeviceId: async () => 'unknown_platform_device_id' });
    expect(flag.isDone).toBe(false);
    // The failed run deleted nothing: the same file, read with the right identifier, still yields
    // the name.
    expect((await migrate(file)).secure.exists('name')).toBe(true);
  });
});
