import type { ReactNode } from 'react';
import { Cubit } from 'sarvo_bloc';

export interface Message {
  readonly id: number;
  /** Milliseconds that it stays. */
  readonly duration: number;
  readonly text: string;
  readonly draw: (close: () => void) => ReactNode;
}

/** Short messages that wait for their turn; the first one is on the screen. */
export class MessageQueue extends Cubit<readonly Message[]> {
  #lastId = 0;

  constructor() {
    super([]);
  }

  /** What is on the screen, or waits, begins anew in its place: nobody has to read it once for each tap. */
  add(duration: number, text: string, draw: Message['draw']): void {
    this.#lastId++;
    const message = { id: this.#lastId, duration, text, draw };
    const isSaid = this.state.some((other) => other.text === text);
    this.emit(
      isSaid ? this.state.map((other) => (other.text === text ? message : other)) : [...this.state, message],
    );
  }

  remove(message: Message): void {
    this.emit(this.state.filter((other) => other !== message));
  }

  clear(): void {
    this.emit([]);
  }
}

export const newsDuration = 3000;

/** Long enough to be read by whoever did not expect it. */
export const failureDuration = 4000;

/** Bubbles that tell something. */
export const toasts = new MessageQueue();

/** Bars at the bottom, which may offer something to do. */
export const snackBars = new MessageQueue();

/** The next customer is not to read what was for the last. */
export function clearMessages(): void {
  toasts.clear();
  snackBars.clear();
}
