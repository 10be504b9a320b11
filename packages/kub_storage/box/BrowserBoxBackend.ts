import { answer, inTransaction } from '../platform/browserDatabase.ts';
import type { BoxBackend, Sealed } from './BoxBackend.ts';

/** One box of the browser's database. Each record is written on its own, so that tabs keep each other's. */
export class BrowserBoxBackend implements BoxBackend {
  onForeignChange?: (keys?: readonly string[]) => void;
  readonly #name: string;
  readonly #range: IDBKeyRange;
  readonly #channel: BroadcastChannel;

  constructor(name: string) {
    this.#name = name;
    this.#range = IDBKeyRange.bound([name], [name, []]);
    this.#channel = new BroadcastChannel(`kub_storage/${name}`);
    this.#channel.onmessage = ({ data }: MessageEvent<readonly string[] | null>) => {
      this.onForeignChange?.(data ?? undefined);
    };
  }

  read(keys?: readonly string[]): Promise<ReadonlyMap<string, Sealed>> {
    return inTransaction('boxes', 'readonly', async (store) => {
      if (keys === undefined) {
        const [ids, records] = await Promise.all([
          answer(store.getAllKeys(this.#range)),
          answer<Sealed[]>(store.getAll(this.#range)),
        ]);
        return new Map(records.map((record, index) => [(ids[index] as [string, string])[1], record]));
      }
      const records = await Promise.all(
        keys.map((key) => answer<Sealed | undefined>(store.get([this.#name, key]))),
      );
      const found = new Map<string, Sealed>();
      for (const [index, key] of keys.entries()) {
        const record = records[index];
        if (record !== undefined) found.set(key, record);
      }
      return found;
    });
  }

  async write(changes: ReadonlyMap<string, Sealed | undefined>): Promise<void> {
    await inTransaction('boxes', 'readwrite', (store) => {
      for (const [key, record] of changes) {
        if (record === undefined) store.delete([this.#name, key]);
        else store.put(record, [this.#name, key]);
      }
    });
    this.#channel.postMessage([...changes.keys()]);
  }

  async clear(): Promise<void> {
    await inTransaction('boxes', 'readwrite', (store) => void store.delete(this.#range));
    this.#channel.postMessage(null);
  }

  close(): void {
    this.#channel.close();
  }
}
