/*
 * Tests that an order which is ended twice at the same time changes the incentives once. Only the
 * call whose `end` brings news goes on to the repository.
 */
import { TestDisk } from 'kub_storage/testing';
import { ok } from 'neverthrow';
import { testBegunStore } from 'sarvo_shared/testing';
import { expect, test, vi } from 'vitest';
import { changeIncentives } from './changeIncentives.ts';

test('rewards follow once to the plastic card, whichever tabs learn of it at the same time', async () => {
  const disk = new TestDisk();
  const begun = await testBegunStore(disk).begin({
    kind: 'card replacement',
    details: { contractNumber: '9' },
    shownAt: 0,
    mayGoOn: async () => true,
  });
  if (!begun) throw new Error('It has not begun');
  const repository = { changeIncentives: vi.fn(async () => ok(undefined)) };
  // Each call gets a store of its own, so the two share nothing but the disk.
  const learn = () => changeIncentives({ store: testBegunStore(disk), repository }, begun);
  await Promise.all([learn(), learn()]);
  expect(repository.changeIncentives).toHaveBeenCalledExactlyOnceWith('9');
});
