/*
 * Checks which end the store of begun orders holds after usePromise has sent a promise, for three
 * answers of the back-end. A small component calls the hook, as it needs the services registered
 * for the screen.
 */
import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { now } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { VnRepaymentPtpApi } from 'selfcareapi/promiseToPay';
import { RepaymentApi } from 'selfcareapi/repayment';
import { expect, test, vi } from 'vitest';
import { usePromise } from './usePromise.ts';

/**
 * The entity id equals the contract number given to the hook below, as it does in
 * PromisePlanScreen.
 */
const promise = { entityId: '7', promiseDate: now(), promiseAmount: new Decimal(50_000) };

function Plan() {
  const { submit } = usePromise('7');
  return (
    <button type="button" onClick={() => void submit(promise)}>
      Promise
    </button>
  );
}

// The API answers in upper case while usePromise compares with lower case, so the cases also cover
// the translation in between.
test.each([
  ['ACTIVE', 'done'],
  ['PROCESSING', 'pending'],
  ['REJECTED', 'notDone'],
])('a promise that is %s counts as %s for who closes the app then', async (status, end) => {
  const begun = testBegunStore();
  await openScreen(<Plan />, {
    register(locator) {
      locator.registerSingleton(BegunStoreToken, begun);
      locator.registerSingleton(RepaymentApi, {} as never);
      locator.registerSingleton(VnRepaymentPtpApi, {
        submitPtpEvaluation: async () => ({ status }),
      } as never);
    },
  });
  await tap(screen.getByRole('button'));
  // The click doesn't wait for the submit, so the store is polled until the end appears.
  await vi.waitFor(async () => expect((await begun.find(() => true))?.end).toBe(end));
});
