import { answer, inTransaction } from '../platform/browserDatabase.ts';
import type { BoxBackend, Sealed } from './BoxBackend.ts';

type Records = ReadonlyMap<string, Sealed>;

/** Boxes that are read already, until they are opened. */
const awake = new Map<string, BrowserBoxBackend>();

/** One box of the browser's database. Each record is written on its own, so that tabs keep each other's. */
export class BrowserBoxBackend implements BoxBackend {
  onForeignChange?: (keys?: readonly string[]) => void;
  readonly #name: string;
  readonly #range: IDBKeyRange;
  readonly #closed = new AbortController();
  #channel: BroadcastChannel | undefined;
  /** What `wake` has read. */
  #records: Promise<Records> | undefined;

  private constructor(name: string) {
    this.#name = name;
    this.#range = IDBKeyRange.bound([name], [name, []]);
    this.#listen();
    const { signal } = this.#closed;
    // One that the system stops while it reads would hold up the store for all other tabs.
    document.addEventListener('freeze', () => this.#stopListening(), { signal });
    document.addEventListener(
      'resume',
      () => {
        this.#listen();
        this.#tell();
      },
      { signal },
    );
  }

  static open(name: string): BrowserBoxBackend {
    const box = awake.get(name) ?? new BrowserBoxBackend(name);
    awake.delete(name);
    return box;
  }

  /** Begins to read a box that will soon be opened. */
  static wake(name: string): void {
    const box = new BrowserBoxBackend(name);
    box.#records = box.#read();
    box.#records.catch(() => {});
    awake.set(name, box);
  }

  async read(keys?: readonly string[]): Promise<Records> {
    const records = this.#records;
    this.#records = undefined;
    return (keys === undefined && (await records?.catch(() => undefined))) || this.#read(keys);
  }

  #read(keys?: readonly string[]): Promise<Records> {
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
    this.#channel?.postMessage([...changes.keys()]);
  }

  async clear(): Promise<void> {
    await inTransaction('boxes', 'readwrite', (store) => void store.delete(this.#range));
    this.#channel?.postMessage(null);
  }

  close(): void {
    this.#closed.abort();
    this.#stopListening();
  }

  #listen(): void {
    this.#channel ??= openChannel(`kub_storage/${this.#name}`);
    if (!this.#channel) return;
    this.#channel.onmessage = ({ data }: MessageEvent<readonly string[] | null>) =>
      this.#tell(data ?? undefined);
  }

  #stopListening(): void {
    this.#channel?.close();
    this.#channel = undefined;
  }

  #tell(keys?: readonly string[]): void {
    this.#records = undefined;
    this.onForeignChange?.(keys);
  }
}

/** None where the browser refuses all site data: reading says so then. */
function openChannel(name: string): BroadcastChannel | undefined {
  try {
    return new BroadcastChannel(name);
  } catch {
    return undefined;
  }
}
