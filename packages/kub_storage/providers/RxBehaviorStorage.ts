import { BehaviorSubject, type Observable } from 'rxjs';
import type { StoredValue } from './StoredValue.ts';

/** The watched keys of a store. */
export class RxBehaviorStorage {
  readonly #subjects = new Map<string, BehaviorSubject<StoredValue>>();

  /** `current` is asked when nobody watched the key yet. */
  watch(key: string, current: () => StoredValue): Observable<StoredValue> {
    const subject = this.#subjects.get(key) ?? new BehaviorSubject(current());
    this.#subjects.set(key, subject);
    return subject;
  }

  publish(key: string, value: StoredValue): void {
    this.#subjects.get(key)?.next(value);
  }

  /** Tells the key's watchers that there is nothing any more, and lets them go. */
  end(key: string): void {
    const subject = this.#subjects.get(key);
    this.#subjects.delete(key);
    subject?.next(null);
    subject?.complete();
  }

  endAll(): void {
    for (const key of [...this.#subjects.keys()]) this.end(key);
  }
}
