/*
 * Checks when `useMadeVisit` takes up a finished visit and when it leaves it. `register` puts a
 * visit into a test store, ends it as done and returns the means to open a step on it. `open`
 * covers the way through the screen coming to the front, `takeNow` the one through the returned
 * function.
 */
import { act, waitFor } from '@testing-library/react';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { useMadeVisit } from './useMadeVisit.ts';

/** The step of an application for which a visit was made. */
async function register(applicationCode: string, time?: string) {
  const begun = testBegunStore();
  const visit = await begun.begin({
    kind: 'appointment',
    subject: applicationCode,
    name: 'Shop 1',
    details: { shopCode: 'HN01', shopInfo: 'Shop 1', ...(time && { time }) },
    shownAt: 0,
    mayGoOn: async () => true,
  });
  // The hook looks for visits that ended as done, so one that had merely begun would not be found.
  if (visit) await begun.end(visit, 'done');
  const goOn = vi.fn();
  const find = vi.spyOn(begun, 'find');
  let takeNow = () => {};
  function Step({ selectedPos }: { readonly selectedPos: string }) {
    // Keeps the function from the latest drawing, so a test can call it from outside the
    // component.
    takeNow = useMadeVisit({ applicationCode, selectedPos }, goOn);
    return null;
  }
  const open = async (selectedPos: string) => {
    await openScreen(<Step selectedPos={selectedPos} />, {
      register: (locator) => locator.registerSingleton(BegunStoreToken, begun),
    });
    // Waits for the lookup and its answer. Without this, "not called" could pass merely because
    // the store had not answered yet.
    await waitFor(() => expect(find).toHaveBeenCalled());
    await find.mock.results[0]?.value;
  };
  return { goOn, open, takeNow: () => act(async () => takeNow()) };
}

// The first opening passes the code of the visited shop itself, which the hook skips. That must
// not use the visit up, since the second opening still expects it.
test('an application takes up a visit that was made for it, but not where the lender knows it and asks again', async () => {
  const { goOn, open } = await register('A1');
  await open('HN01');
  expect(goOn).not.toHaveBeenCalled();
  await open('');
  await waitFor(() => expect(goOn).toHaveBeenCalledWith(expect.objectContaining({ shopCode: 'HN01' })));
});

// The visit's time is in the past, so opening the step passes it over. The returned function
// doesn't look at the time and takes the same visit.
test('a visit whose time has come while the shop answered counts, one that is found later does not', async () => {
  const { goOn, open, takeNow } = await register('A2', '2026-01-02T20:00:00');
  await open('');
  expect(goOn).not.toHaveBeenCalled();
  await takeNow();
  expect(goOn).toHaveBeenCalledTimes(1);
});
