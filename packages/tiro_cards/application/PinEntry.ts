import { Cubit, record } from 'sarvo_bloc';

export const pinLength = 4;

interface PinEntryState {
  readonly pin: string;
  readonly isShown: boolean;
}

/** A PIN as it is typed on the app's own keys. */
export class PinEntry extends Cubit<PinEntryState> {
  constructor() {
    super(record('PinEntryState', { pin: '', isShown: false }));
  }

  /** Gives the PIN when it has all its digits; another one then leaves it as it is. */
  add(digit: number): string | undefined {
    const pin = `${this.state.pin}${digit}`.slice(0, pinLength);
    this.patch({ pin });
    return pin.length === pinLength ? pin : undefined;
  }

  removeLast(): void {
    this.patch({ pin: this.state.pin.slice(0, -1) });
  }

  toggleShown(): void {
    this.patch({ isShown: !this.state.isShown });
  }

  clear(): void {
    this.patch({ pin: '', isShown: false });
  }
}
