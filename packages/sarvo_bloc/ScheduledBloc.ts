import { Bloc } from './Bloc.ts';

/** A state machine that can send itself an event later. Closing it cancels what is still to come. */
export abstract class ScheduledBloc<E extends { case: string }, S> extends Bloc<E, S> {
  readonly #timers = new Set<ReturnType<typeof setTimeout>>();

  /** Earlier timers stay, also those of an equal event: cancel them first where one is wanted. */
  protected addScheduled(event: E, milliseconds: number): void {
    if (this.isClosed) return;
    const timer = setTimeout(() => {
      this.#timers.delete(timer);
      this.add(event);
    }, milliseconds);
    this.#timers.add(timer);
  }

  protected cancelAllTimers(): void {
    for (const timer of this.#timers) clearTimeout(timer);
    this.#timers.clear();
  }

  override close(): void {
    this.cancelAllTimers();
    super.close();
  }
}
