/*
 * Checks how the box key is found, made and kept, and how the migration copies an earlier one, on
 * an in-memory keychain. The rule behind most cases is that a key which exists but cannot be read
 * must never be replaced, since the values it locked would be lost. The migration tests compare
 * log lines, because `run` swallows its errors and returns nothing.
 */
import { recordingLogger } from 'sarvo_shared_core/testing';
import { describe, expect, it, vi } from 'vitest';
import { StorageError } from '../StorageError.ts';
import { MemorySecureEntries } from '../testing/fakes.ts';
import { readOrCreateBoxKey } from './boxKey.ts';
import { SecureStorageKeyMigration } from './SecureStorageKeyMigration.ts';

// The whole of it starts a development client.
vi.mock('expo', () => import('expo-modules-core'));

describe('the key of the boxes', () => {
  it('is made of 32 random bytes at the first start, and stays', async () => {
    const keychain = new MemorySecureEntries();
    const key = await readOrCreateBoxKey(keychain);
    expect(Buffer.from(key, 'base64url')).toHaveLength(32);
    // 32 bytes are ten groups of three, which give 40 characters, and two bytes over, which give
    // three characters and a padding sign: 44.
    expect(key).toHaveLength(44);
    expect(await readOrCreateBoxKey(keychain)).toBe(key);
    expect(await readOrCreateBoxKey(new MemorySecureEntries())).not.toBe(key);
  });

  it.each(['device_key/first_unlock', 'device_key'])(
    'is not replaced while %s cannot be read',
    async (entry) => {
      const keychain = new MemorySecureEntries({ [entry]: 'earlier key' });
      // An unreadable current entry throws at the first read. An unreadable older one throws at
      // the second, after the current entry gave null. Both come before the write, so the keychain
      // stays as it was.
      keychain.unreadable.add(entry);
      await expect(readOrCreateBoxKey(keychain)).rejects.toEqual(new StorageError('keyUnreadable'));
      expect([...keychain.entries]).toEqual([[entry, 'earlier key']]);
    },
  );

  it('comes from an earlier release whose key was not moved in time', async () => {
    expect(await readOrCreateBoxKey(new MemorySecureEntries({ device_key: 'earlier key' }))).toBe(
      'earlier key',
    );
  });
});

describe('the key migration', () => {
  it('copies an earlier key once and leaves it in place', async () => {
    const keychain = new MemorySecureEntries({ device_key: 'earlier key' });
    const logger = recordingLogger();
    await new SecureStorageKeyMigration(logger, keychain).run();
    // The second run finds the entry that the first one wrote, so it stops before reading the
    // older key.
    await new SecureStorageKeyMigration(logger, keychain).run();
    expect(keychain.entries.get('device_key/first_unlock')).toBe('earlier key');
    expect(keychain.entries.has('device_key')).toBe(true);
    expect(logger.lines).toEqual([
      'i: key migration: run true',
      'i: key migration: start',
      'i: key migration: run false',
      'i: key migration: not needed',
    ]);
  });

  it('writes nothing at a first install', async () => {
    const keychain = new MemorySecureEntries();
    const logger = recordingLogger();
    await new SecureStorageKeyMigration(logger, keychain).run();
    expect(keychain.entries.size).toBe(0);
    expect(logger.lines.at(-1)).toBe('i: key migration: failed, oldKeyValue was null');
  });

  // The first row fails inside the migration step, which logs a warning. The second fails earlier,
  // at the check whether a migration is needed, and is logged by `run` itself.
  it.each([
    ['device_key', 'w: key migration: failed Error: The keychain is locked'],
    ['device_key/first_unlock', 'i: key migration: not possible to run Error: The keychain is locked'],
  ])('does not stop the start when %s cannot be read', async (entry, line) => {
    const keychain = new MemorySecureEntries();
    keychain.unreadable.add(entry);
    const logger = recordingLogger();
    await new SecureStorageKeyMigration(logger, keychain).run();
    expect(logger.lines.at(-1)).toBe(line);
  });
});
