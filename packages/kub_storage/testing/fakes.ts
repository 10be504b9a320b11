/*
 * In-memory versions of the log file, keychain, box backend and cipher, for tests that need no
 * platform. Their contents are public, so a test can prepare and inspect them directly, and the
 * file and keychain can be told to fail.
 */
import type { BoxBackend, Sealed } from '../box/BoxBackend.ts';
import type { LogFile } from '../platform/LogFile.ts';
import type { BoxCipher } from '../secure/IKubSecureStorage.ts';
import type { SecureEntries } from '../secure/SecureEntries.ts';

export class MemoryFile implements LogFile {
  text: string;
  /** Thrown at the next write. */
  failure: Error | undefined;

  constructor(text = '') {
    this.text = text;
  }

  async read(): Promise<string> {
    return this.text;
  }

  async append(text: string): Promise<void> {
    // Goes through `replace`, so a planned failure hits appending as well.
    await this.replace(this.text + text);
  }

  async replace(text: string): Promise<void> {
    const { failure } = this;
    // Cleared before the throw: one write fails with the text unchanged, and the next succeeds.
    this.failure = undefined;
    if (failure !== undefined) throw failure;
    this.text = text;
  }
}

/** A keychain. `unreadable` entries are there, but the system does not give them out. */
export class MemorySecureEntries implements SecureEntries {
  readonly entries: Map<string, string>;
  readonly unreadable = new Set<string>();

  constructor(entries: Readonly<Record<string, string>> = {}) {
    this.entries = new Map(Object.entries(entries));
  }

  async has(entry: string): Promise<boolean> {
    // Throws for an unreadable entry instead of answering false, so callers cannot take a locked
    // entry for a missing one.
    return (await this.read(entry)) !== null;
  }

  async read(entry: string): Promise<string | null> {
    if (this.unreadable.has(entry)) throw new Error('The keychain is locked');
    return this.entries.get(entry) ?? null;
  }

  async write(entry: string, text: string): Promise<void> {
    this.entries.set(entry, text);
  }
}

/** A browser's box without the browser. */
export class MemoryBackend implements BoxBackend {
  readonly records = new Map<string, Sealed>();
  onForeignChange?: (keys?: readonly string[]) => void;

  async read(): Promise<ReadonlyMap<string, Sealed>> {
    // A copy, so that later writes don't change a map already handed out.
    return new Map(this.records);
  }

  async write(changes: ReadonlyMap<string, Sealed | undefined>): Promise<void> {
    for (const [key, record] of changes) {
      // An undefined record stands for a deletion.
      if (record === undefined) this.records.delete(key);
      else this.records.set(key, record);
    }
  }

  async clear(): Promise<void> {
    this.records.clear();
  }

  close(): void {}
}

/**
 * Only turns text into UTF-8 and back: 'ab' becomes the bytes 97 and 98. The label is ignored, so
 * a value opens under any label.
 */
export const plainCipher: BoxCipher = {
  encrypt: async (text) => new TextEncoder().encode(text),
  decrypt: async (sealed) => new TextDecoder().decode(sealed),
};
