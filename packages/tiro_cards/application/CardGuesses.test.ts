/*
 * Tests the limit on wrong guesses against a simulated device whose tabs share one disk and one
 * back-end. Each `open` builds a new `CardGuesses` with its own storage on that disk, so instances
 * learn of each other's counts through the disk alone. The tests cover counting, reporting to the
 * back-end, and what leaves or resets the count.
 */
import { TabStorage, TestDisk } from 'kub_storage/testing';
import { err, ok } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { ProductChanges } from 'tiro_domain';
import { afterEach, expect, test, vi } from 'vitest';
import type { CardInfo } from '../domain/CardInfo.ts';
import type { CardKey } from '../infrastructure/cardRepository.ts';
import { CardGuesses } from './CardGuesses.ts';

// Gives `Date.now` back its real behaviour, which one test replaces.
afterEach(() => void vi.restoreAllMocks());

/**
 * Both cards have the same contract number, so the tests also show that counts are kept by `pcid`.
 */
const card: CardKey = { contractNumber: '45', pcid: '12' };
const otherCard: CardKey = { contractNumber: '45', pcid: '13' };

/** A device, and a back-end that can be out of reach. */
function device() {
  const disk = new TestDisk();
  const backEnd = { isThere: true, locked: new Set<string>() };
  /** Whoever shows cards reads them anew. */
  const cardsChanged = vi.fn();
  // Out of reach, it fails before locking anything, so the list of cards goes on showing the card
  // as open.
  const storeMaxAttempts = vi.fn(async ({ pcid }: CardKey) => {
    if (!backEnd.isThere) return err(Failure('unexpected'));
    backEnd.locked.add(pcid);
    return ok(undefined);
  });
  // Fills in just the two fields that `CardGuesses` reads, hence the cast.
  const getCards = async () =>
    ok([card, otherCard].map(({ pcid }) => ({ pcid, maxAttempts: backEnd.locked.has(pcid) }) as CardInfo));
  /** Another one is a second tab, or the app after a restart or a sign-out. */
  const open = () => {
    const logger = recordingLogger();
    // Each tab announces changes on its own, but all of them reach the same mock, which therefore
    // counts across tabs.
    const changes = new ProductChanges();
    changes.cards.subscribe(cardsChanged);
    return new CardGuesses({
      storage: new TabStorage(disk, logger),
      repository: { getCards, storeMaxAttempts },
      changes,
      logger,
    });
  };
  return { disk, backEnd, open, storeMaxAttempts, cardsChanged };
}

const wrong = async () => ok(false);
const right = async () => ok(true);
/**
 * A failure becomes undefined here, so tests that care about the failure call `guesses.guess`
 * directly.
 */
const guess = async (guesses: CardGuesses, isRight = wrong, key = card) =>
  (await guesses.guess(key, isRight)).unwrapOr(undefined);

test('a card can be guessed four times, in whatever tab, after whatever restart, and another card in between', async () => {
  const { open, storeMaxAttempts } = device();
  const first = open();
  expect([await guess(first), await guess(open())]).toEqual(['wrong', 'wrong']);
  expect(await guess(first, wrong, otherCard)).toBe('wrong');
  expect(await open().mayGuess(card)).toBe(true);
  // Two wrong guesses came before, so these are the third and the fourth. The fourth is already
  // answered with 'exhausted', not 'wrong'.
  expect([await guess(open()), await guess(first)]).toEqual(['wrong', 'exhausted']);

  const isRight = vi.fn(right);
  expect(await guess(open(), isRight)).toBe('exhausted');
  // After the last guess the answer isn't even looked at, or a right one would still get through.
  expect(isRight).not.toHaveBeenCalled();
  expect(await guess(open(), right, otherCard)).toBe('right');
  expect(storeMaxAttempts).toHaveBeenCalledWith(card);
  expect(storeMaxAttempts).not.toHaveBeenCalledWith(otherCard);
});

test('the back-end is told until it knows, and only it can let the customer try again', async () => {
  const { open, backEnd, storeMaxAttempts, cardsChanged } = device();
  backEnd.isThere = false;
  const guesses = open();
  // The fourth guess sends the first report, which fails.
  for (let times = 0; times < 4; times++) await guess(guesses);
  expect(await open().mayGuess(card)).toBe(false);
  expect(await open().mayGuess(card)).toBe(false);
  // One report from the last guess and one from each of the two openings make three. Nobody awaits
  // them, so the test has to wait.
  await vi.waitFor(() => expect(storeMaxAttempts).toHaveBeenCalledTimes(3));
  expect(cardsChanged).not.toHaveBeenCalled();

  backEnd.isThere = true;
  // This opening sends the fourth report, which succeeds, but the answer to the customer is still
  // no.
  expect(await open().mayGuess(card)).toBe(false);
  await vi.waitFor(() => expect(cardsChanged).toHaveBeenCalledOnce());
  expect(await open().mayGuess(card)).toBe(false);
  // Still four: once the report has arrived, a further opening sends none.
  expect(storeMaxAttempts).toHaveBeenCalledTimes(4);

  backEnd.locked.clear();
  // The list of cards may be late.
  expect(await open().mayGuess(card)).toBe(false);
  // Six minutes are more than the five for which the list isn't trusted. The list now shows the
  // card as open, so the count goes back to 0.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  expect(await open().mayGuess(card)).toBe(true);
  expect(await guess(guesses)).toBe('wrong');
});

test('what nobody could judge is no guess, and a right one ends the count', async () => {
  const { open, disk } = device();
  const guesses = open();
  const unanswered = async () => err(Failure('unexpected'));
  for (let times = 0; times < 3; times++) await guess(guesses);
  // The count stays at three. Had this been counted as the fourth, the right guess below would
  // come too late.
  expect((await guesses.guess(card, unanswered))._unsafeUnwrapErr()).toEqual(Failure('unexpected'));
  expect(await guess(guesses, right)).toBe('right');

  // The right guess has set the count to 0. Even with a full disk, four wrong guesses must reach
  // the limit.
  disk.isFull = true;
  const ends = [];
  for (let times = 0; times < 4; times++) ends.push(await guess(guesses));
  expect(ends.at(-1)).toBe('exhausted');
});
