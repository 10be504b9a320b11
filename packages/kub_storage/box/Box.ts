import { type Observable, Subject } from 'rxjs';
import { inTurn, isEqual } from 'sarvo_bloc';
import { loggedKey } from '../loggedKey.ts';
import type { StoredValue } from '../providers/StoredValue.ts';
import type { BoxCipher } from '../secure/IKubSecureStorage.ts';
import type { BoxBackend, Sealed } from './BoxBackend.ts';

export type BoxChanges = ReadonlyMap<string, StoredValue | undefined>;

/** Told of what went wrong where no caller waits to hear it. */
type Report = (problem: string, error?: unknown) => void;

/**
 * An encrypted store whose values are all in memory. A change is seen at once and written behind;
 * what fails to be written is taken back.
 */
export class Box {
  readonly #backend: BoxBackend;
  readonly #cipher: BoxCipher;
  readonly #report: Report;
  readonly #values = new Map<string, StoredValue>();
  /** Keys with writes on their way, and how many: there, memory is newer than the store. */
  readonly #unsaved = new Map<string, number>();
  readonly #foreignChanges = new Subject<BoxChanges>();
  readonly #inTurn = inTurn();

  private constructor(backend: BoxBackend, cipher: BoxCipher, report: Report) {
    this.#backend = backend;
    this.#cipher = cipher;
    this.#report = report;
    backend.onForeignChange = (keys) =>
      void this.#load(keys).catch((error) => report("Another tab's changes can't be read", error));
  }

  static async open(backend: BoxBackend, cipher: BoxCipher, report: Report): Promise<Box> {
    const box = new Box(backend, cipher, report);
    await box.#load();
    return box;
  }

  get values(): ReadonlyMap<string, StoredValue> {
    return this.#values;
  }

  /** What other browser tabs changed. */
  get foreignChanges(): Observable<BoxChanges> {
    return this.#foreignChanges;
  }

  /** Sees what another browser tab has written, also while word of it is still on its way. */
  refresh(keys: readonly string[]): Promise<void> {
    return this.#load(keys);
  }

  async write(changes: BoxChanges): Promise<void> {
    const keys = [...changes.keys()];
    for (const [key, value] of changes) this.#remember(key, value);
    this.#countUnsaved(keys, 1);
    try {
      await this.#inTurn(async () => this.#backend.write(await this.#seal(changes)));
    } catch (error) {
      this.#countUnsaved(keys, -1);
      await this.#load(keys).catch(() => undefined);
      throw error;
    }
    this.#countUnsaved(keys, -1);
  }

  async clear(): Promise<void> {
    this.#values.clear();
    await this.#inTurn(async () => {
      await this.#backend.clear();
      // Another tab's values may have arrived meanwhile.
      this.#adopt([...this.#values.keys()], new Map());
    });
  }

  async close(): Promise<void> {
    await this.#inTurn(() => {});
    this.#backend.close();
    this.#foreignChanges.complete();
  }

  /** Takes over what the store holds, unless memory is newer. */
  #load(keys?: readonly string[]): Promise<void> {
    return this.#inTurn(async () => {
      const stored = await this.#unseal(await this.#backend.read(keys));
      const changes = this.#adopt(keys ?? [...new Set([...this.#values.keys(), ...stored.keys()])], stored);
      if (changes.size > 0) this.#foreignChanges.next(changes);
    });
  }

  #adopt(keys: readonly string[], stored: ReadonlyMap<string, StoredValue>): BoxChanges {
    const changed = keys.filter(
      (key) => !this.#unsaved.has(key) && !isEqual(this.#values.get(key), stored.get(key)),
    );
    for (const key of changed) this.#remember(key, stored.get(key));
    return new Map(changed.map((key) => [key, stored.get(key)]));
  }

  #remember(key: string, value: StoredValue | undefined): void {
    if (value === undefined) this.#values.delete(key);
    else this.#values.set(key, value);
  }

  #countUnsaved(keys: readonly string[], step: 1 | -1): void {
    for (const key of keys) {
      const count = (this.#unsaved.get(key) ?? 0) + step;
      if (count === 0) this.#unsaved.delete(key);
      else this.#unsaved.set(key, count);
    }
  }

  async #seal(changes: BoxChanges): Promise<ReadonlyMap<string, Sealed | undefined>> {
    const sealed = [...changes].map(async ([key, value]) => {
      const record = value === undefined ? undefined : await this.#cipher.encrypt(JSON.stringify(value), key);
      return [key, record] as const;
    });
    return new Map(await Promise.all(sealed));
  }

  /** Leaves out what cannot be read; it stays in the store. */
  async #unseal(records: ReadonlyMap<string, Sealed>): Promise<ReadonlyMap<string, StoredValue>> {
    const values = new Map<string, StoredValue>();
    const reads = [...records].map(async ([key, record]) => {
      try {
        values.set(key, JSON.parse(await this.#cipher.decrypt(record, key)) as StoredValue);
      } catch {
        this.#report(`Record with key ${loggedKey(key)} can't be decrypted`);
      }
    });
    await Promise.all(reads);
    return values;
  }
}
