import { Cubit } from 'sarvo_bloc';

interface VoteStore {
  get(faqId: string): Promise<boolean | undefined>;
  set(faqId: string, vote: boolean): Promise<void>;
}

/** Whether an answer helped. The customer may change their mind until they leave; then it stands for days. */
export class FaqVote extends Cubit<boolean | undefined> {
  readonly #votes: VoteStore;
  readonly #faqId: string;
  readonly #onStored: (vote: boolean) => void;
  #isOpen = false;

  constructor(votes: VoteStore, faqId: string, onStored: (vote: boolean) => void) {
    super(undefined);
    this.#votes = votes;
    this.#faqId = faqId;
    this.#onStored = onStored;
    void this.#read();
  }

  async #read(): Promise<void> {
    const stored = await this.#votes.get(this.#faqId);
    this.#isOpen = stored === undefined;
    if (stored !== undefined) this.emit(stored);
  }

  choose(vote: boolean): void {
    if (this.#isOpen) this.emit(vote);
  }

  /** The customer turns back. Whoever is signed out, or led elsewhere, leaves nothing to the next one. */
  keep(): void {
    const vote = this.state;
    if (this.#isOpen && vote !== undefined) {
      void this.#votes.set(this.#faqId, vote).then(
        () => this.#onStored(vote),
        () => {},
      );
    }
  }
}
