import { asModel, type KubStorageProvider } from 'kub_storage';
import { inTurn } from 'sarvo_bloc';
import type { Logger } from 'sarvo_shared_core';
import { bulkEventData, type EventData } from '../../domain/EventData.ts';

const key = 'eventsToForward';

/**
 * The events that wait to be sent. The store has the same list, so that the next start sends what this one
 * could not. Reading, writing and deleting it follow each other: none sees the work of another half done.
 */
export class ForvarderEventStorage {
  readonly #storage: KubStorageProvider;
  readonly #logger: Logger;
  /** How many events the last run left. */
  readonly #saved: Promise<number>;
  #events: readonly EventData[] = [];
  readonly #inTurn = inTurn();
  #isSavePending = false;

  constructor(storage: KubStorageProvider, logger: Logger) {
    this.#storage = storage;
    this.#logger = logger;
    this.#saved = this.#inTurn(() => this.#load());
  }

  async hasSaved(): Promise<boolean> {
    return (await this.#saved) > 0;
  }

  insertEventData(event: EventData): void {
    this.#events = [...this.#events, event];
    this.#save();
  }

  /** All that waits, the last run's events first. They wait no longer. */
  async takeEventData(): Promise<readonly EventData[]> {
    await this.#saved;
    const events = this.#events;
    this.#events = [];
    if (events.length > 0) this.#save();
    return events;
  }

  async #load(): Promise<number> {
    const saved = (await this.#storage.get(key, asModel(bulkEventData.fromMap))) ?? [];
    this.#events = [...saved, ...this.#events];
    return saved.length;
  }

  /** One write has all events that have come by the time it begins. */
  #save(): void {
    if (this.#isSavePending) return;
    this.#isSavePending = true;
    void this.#inTurn(() => this.#write());
  }

  async #write(): Promise<void> {
    this.#isSavePending = false;
    try {
      await (this.#events.length === 0
        ? this.#storage.delete(key)
        : this.#storage.insert(key, bulkEventData.toMap(this.#events)));
    } catch (error) {
      // They are sent all the same, unless the app ends first.
      this.#logger.w('Events to forward are not kept', error);
    }
  }
}
