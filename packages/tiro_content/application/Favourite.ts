import type { Result } from 'neverthrow';
import { Cubit, inTurn } from 'sarvo_bloc';

/** A mark that shows at once and is taken back when it can't be kept. Quick taps are sent one after another. */
export class Favourite extends Cubit<boolean> {
  readonly #save: (isFavourite: boolean) => Promise<Result<void, unknown>>;
  readonly #inTurn = inTurn();
  #saved: boolean;

  constructor(isFavourite: boolean, save: (isFavourite: boolean) => Promise<Result<void, unknown>>) {
    super(isFavourite);
    this.#saved = isFavourite;
    this.#save = save;
  }

  toggle(): void {
    this.emit(!this.state);
    void this.#inTurn(() => this.#send());
  }

  async #send(): Promise<void> {
    const wanted = this.state;
    if (wanted === this.#saved) return;
    if ((await this.#save(wanted)).isOk()) this.#saved = wanted;
    else if (this.state === wanted) this.emit(this.#saved);
  }
}
