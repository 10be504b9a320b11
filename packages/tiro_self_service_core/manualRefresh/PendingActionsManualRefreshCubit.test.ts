/*
 * Tests the refresh of the cubit with a stubbed back-end call: what happens on success, on failure
 * and on a second tap. The helper open builds the cubit and returns it with a spy that counts the
 * reloads.
 */
import { BehaviorSubject } from 'rxjs';
import type { CurrentUser } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { PendingActionsManualRefreshCubit } from './PendingActionsManualRefreshCubit.ts';

function open(refreshApplications: () => Promise<void>) {
  const reloadPendingActions = vi.fn();
  const cubit = new PendingActionsManualRefreshCubit({
    customer: new BehaviorSubject<CurrentUser | undefined>(undefined),
    refreshApplications,
    reloadPendingActions,
    logger: recordingLogger(),
  });
  return { cubit, reloadPendingActions };
}

test('what has come of it is loaded once the back-end has looked, and a double tap asks once', async () => {
  // Replaced by the promise's own resolve once the stub is called, so the test decides when the
  // back-end is done.
  let finish = () => {};
  const refresh = vi.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  const { cubit, reloadPendingActions } = open(refresh);
  // Not awaited, because it stays pending until finish is called. The second refresh finds the
  // state at 'isLoading' and returns at once.
  const first = cubit.refresh();
  await cubit.refresh();
  // One request is under way, and nothing may be reloaded before it ends.
  expect([refresh.mock.calls.length, reloadPendingActions.mock.calls.length]).toEqual([1, 0]);
  finish();
  await first;
  expect([cubit.state.state, reloadPendingActions.mock.calls.length]).toEqual(['isCompleted', 1]);
});

test('a refresh that fails does not look like one that worked', async () => {
  const { cubit, reloadPendingActions } = open(() => Promise.reject(new Error('offline')));
  await cubit.refresh();
  expect(cubit.state.state).toBe('isUnexpectedError');
  expect(reloadPendingActions).not.toHaveBeenCalled();
});
