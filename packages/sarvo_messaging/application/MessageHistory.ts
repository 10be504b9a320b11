import { Cubit } from 'sarvo_bloc';
import type { PushMessage } from 'sarvo_shared';

interface Arrival {
  readonly message: PushMessage;
  /** In the words of the device. */
  readonly time: string;
}

const longest = 50;

/** For developers: what has come for whoever uses the app, the newest first. */
export class MessageHistory extends Cubit<readonly Arrival[]> {
  constructor() {
    super([]);
  }

  add(message: PushMessage): void {
    this.emit([{ message, time: new Date().toLocaleString() }, ...this.state].slice(0, longest));
  }

  clear(): void {
    this.emit([]);
  }
}
