import { Cubit, onlyLatest } from 'sarvo_bloc';
import type { CardFailure } from '../domain/CardFailure.ts';
import type { CardSecrets } from '../domain/CardSecrets.ts';
import type { CardSecretsRepository } from '../infrastructure/gateway/cardSecretsRepository.ts';

interface CardSecretsState {
  readonly isLoading: boolean;
  readonly shown: CardSecrets | undefined;
}

interface Services {
  readonly repository: Pick<CardSecretsRepository, 'reveal'>;
  /** Whether the customer has the cards before their eyes now. */
  readonly isSeen: () => boolean;
}

const shownFor = 180_000;

/** Shows a card's number and CVV, for three minutes at most. Nobody else holds them. */
export class CardSecretsCubit extends Cubit<CardSecretsState> {
  readonly #services: Services;
  readonly #begin = onlyLatest();
  #clock: ReturnType<typeof setInterval> | undefined;

  constructor(services: Services) {
    super({ isLoading: false, shown: undefined });
    this.#services = services;
  }

  /** Gives why nothing could be shown. */
  async reveal(pcid: string, otpToken: string): Promise<CardFailure | undefined> {
    const isLatest = this.#begin();
    const { repository, isSeen } = this.#services;
    this.emit({ isLoading: true, shown: undefined });
    const answer = await repository.reveal(pcid, otpToken);
    if (!isLatest()) return undefined;
    if (answer.isErr() || !isSeen()) {
      this.emit({ isLoading: false, shown: undefined });
      return answer.isErr() ? answer.error : undefined;
    }
    this.emit({ isLoading: false, shown: answer.value });
    this.#hideAt(Date.now() + shownFor);
    return undefined;
  }

  /** A reply that is still to come shows nothing either. */
  hide(): void {
    this.#begin();
    clearInterval(this.#clock);
    this.emit({ isLoading: false, shown: undefined });
  }

  override close(): void {
    this.hide();
    super.close();
  }

  /** By the clock: a device that sleeps stops its timers. */
  #hideAt(end: number): void {
    clearInterval(this.#clock);
    this.#clock = setInterval(() => {
      if (Date.now() >= end) this.hide();
    }, 1000);
  }
}
