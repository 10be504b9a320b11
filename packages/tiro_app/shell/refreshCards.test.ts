/*
 * Checks when refreshCards asks for cards to be read anew, with real ProductChanges and a subject
 * in place of the push service. Fake timers let the seconds pass at once.
 */
import { Subject } from 'rxjs';
import { ServiceLocator } from 'sarvo_core';
import { IPushMessages, type PushMessage } from 'sarvo_shared';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { refreshCards } from './refreshCards.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Each call wires a fresh set, so that the tests share no changes or messages. onRead counts what
 * comes out of cards.
 */
function open() {
  const changes = new ProductChanges();
  const received = new Subject<PushMessage>();
  const di = new ServiceLocator();
  di.registerSingleton(ProductChangesToken, changes);
  di.registerSingleton(IPushMessages, { received, tapped: received });
  refreshCards({ di });
  const onRead = vi.fn();
  changes.cards.subscribe(onRead);
  const hear = (...types: readonly string[]) => {
    for (const notificationType of types) {
      received.next({ id: '', isDataMessage: true, data: { notificationType } });
    }
  };
  return { changes, hear, onRead };
}

test('cards are read once where the back-end tells by two messages that one has changed', async () => {
  const { changes, hear, onRead } = open();
  changes.underWay.next('card');
  await vi.advanceTimersByTimeAsync(3000);
  hear('contractsCardStatusChanged', 'contractsCardBlockChanged', 'messagingInboxMessage');
  // Goes well past the ten seconds that began with the change, so a timer that the messages had
  // not stopped would show as a second read.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(onRead).toHaveBeenCalledOnce();
});

test('where it tells nothing, they are read ten seconds after the first change, whatever follows', async () => {
  const { changes, onRead } = open();
  changes.underWay.next('card');
  await vi.advanceTimersByTimeAsync(6000);
  changes.underWay.next('card');
  // 6000 and 4000 ms make ten seconds since the first change. Had the second one restarted the
  // wait, it would last until 16 seconds.
  await vi.advanceTimersByTimeAsync(4000);
  expect(onRead).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(onRead).toHaveBeenCalledOnce();
});
