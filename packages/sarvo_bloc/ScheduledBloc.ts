import { Bloc } from './Bloc.ts';
import { isEqual } from './isEqual.ts';

interface Scheduled<E> {
  readonly event: E;
  readonly timer: ReturnType<typeof setTimeout>;
}

/** A state machine that can send itself an event later. Closing it cancels what is still to come. */
export abstract class ScheduledBloc<E extends { case: string }, S> extends Bloc<E, S> {
  readonly #timers: Scheduled<E>[] = [];

  /** Earlier timers stay, also those of an equal event: cancel them first where one is wanted. */
  protected addScheduled(event: E, milliseconds: number): void {
    if (this.isClosed) return;
    const entry = { event, timer: setTimeout(() => this.#fire(entry), milliseconds) };
    this.#timers.push(entry);
  }

  protected cancelScheduled(event: E): void {
    for (const entry of this.#timers.filter((other) => isEqual(other.event, event))) this.#drop(entry);
  }

  protected cancelAllTimers(): void {
    for (const entry of [...this.#timers]) this.#drop(entry);
  }

  #fire(entry: Scheduled<E>): void {
    this.#drop(entry);
    this.add(entry.event);
  }

  #drop(entry: Scheduled<E>): void {
    clearTimeout(entry.timer);
    this.#timers.splice(this.#timers.indexOf(entry), 1);
  }

  override close(): void {
    this.cancelAllTimers();
    super.close();
  }
}
