import { asBoolean, asMap, asNumber, type KubStorageProvider, type StorageReader } from 'kub_storage';
import { err, ok, type Result } from 'neverthrow';
import { token } from 'sarvo_core';
import { SharedValue } from 'sarvo_shared';
import type { Logger } from 'sarvo_shared_core';
import type { ProductChanges } from 'tiro_domain';
import type { CardFailure } from '../domain/CardFailure.ts';
import type { CardKey, CardRepository } from '../infrastructure/cardRepository.ts';

/** `exhausted`: it was the last one, or came after it. */
type Guess = 'right' | 'wrong' | 'exhausted';

const mostGuesses = 4;

type Count = {
  readonly wrong: number;
  /** The back-end knows that the guesses are exhausted. */
  readonly isReported: boolean;
  /** In epoch milliseconds. */
  readonly reportedAt: number;
};

/** In milliseconds. By then the back-end's list of cards shows what it was told. */
const longestDelay = 5 * 60_000;
/** By the card's identifier. */
type Counts = { readonly [pcid: string]: Count };

const readCounts: StorageReader<Counts> = (stored) =>
  Object.fromEntries(
    Object.entries(asMap(stored)).map(([pcid, count]) => {
      const { wrong, isReported, reportedAt = 0 } = asMap(count);
      const known = { wrong: asNumber(wrong), isReported: asBoolean(isReported) };
      return [pcid, { ...known, reportedAt: asNumber(reportedAt) }];
    }),
  );

interface Services {
  /** One that outlives sign-outs. */
  readonly storage: Pick<KubStorageProvider, 'refresh' | 'get' | 'insert'>;
  readonly repository: Pick<CardRepository, 'getCards' | 'storeMaxAttempts'>;
  readonly changes: Pick<ProductChanges, 'cards'>;
  readonly logger: Logger;
}

/**
 * Customers show that they have a card by what is printed on it. Of each card that can be guessed wrongly four times,
 * whatever was closed or who signed in meanwhile, and in all browser tabs together.
 */
export class CardGuesses {
  readonly #services: Services;
  readonly #counts: SharedValue<Counts>;

  constructor(services: Services) {
    this.#services = services;
    this.#counts = new SharedValue('inputCardLastFourDigitsTimes', {
      ...services,
      read: readCounts,
      initial: {},
    });
  }

  /** To be asked before anybody guesses. */
  async mayGuess(card: CardKey): Promise<boolean> {
    const { wrong = 0, isReported, reportedAt = 0 } = (await this.#counts.get())[card.pcid] ?? {};
    if (wrong < mostGuesses) return true;
    if (!isReported) {
      void this.#report(card);
      return false;
    }
    if (Date.now() < reportedAt + longestDelay) return false;
    // Customer service may have let the customer try again.
    const cards = await this.#services.repository.getCards(card.contractNumber);
    const found = cards.unwrapOr([]).find(({ pcid }) => pcid === card.pcid);
    if (!found || found.maxAttempts) return false;
    await this.#count(card, 0);
    return true;
  }

  /** One guess begins when the one before is judged. Where `isRight` fails, it doesn't count. */
  async guess(
    card: CardKey,
    isRight: () => Promise<Result<boolean, CardFailure>>,
  ): Promise<Result<Guess, CardFailure>> {
    let result: Result<Guess, CardFailure> = ok('exhausted');
    let answer: Result<boolean, CardFailure> | undefined;
    await this.#counts.change(async (counts) => {
      const { wrong = 0 } = counts[card.pcid] ?? {};
      if (wrong >= mostGuesses) return counts;
      answer ??= await isRight();
      if (answer.isErr()) {
        result = err(answer.error);
        return counts;
      }
      const isLast = wrong + 1 === mostGuesses;
      if (answer.value) result = ok('right');
      else if (!isLast) result = ok('wrong');
      const judged = { wrong: answer.value ? 0 : wrong + 1, isReported: false, reportedAt: 0 };
      return { ...counts, [card.pcid]: judged };
    });
    if (result.isOk() && result.value === 'exhausted') void this.#report(card);
    return result;
  }

  /** Until the back-end has heard of it, each opening tells it anew. */
  async #report(card: CardKey): Promise<void> {
    if ((await this.#counts.get())[card.pcid]?.isReported) return;
    const answer = await this.#services.repository.storeMaxAttempts(card);
    if (answer.isErr()) return;
    await this.#count(card, mostGuesses, true);
    this.#services.changes.cards.next();
  }

  #count({ pcid }: CardKey, wrong: number, isReported = false): Promise<void> {
    const reportedAt = isReported ? Date.now() : 0;
    return this.#counts.change((counts) => ({ ...counts, [pcid]: { wrong, isReported, reportedAt } }));
  }
}

export const CardGuessesToken = token<CardGuesses>('CardGuesses');
