/*
 * Checks that payBill never asks or charges twice without the customer's word. The tests draw an
 * almost empty screen to get a real core, put a store of begun payments in its locator, and call
 * payBill directly. Earlier payments are written to that store before the screen opens.
 */
import { act, screen } from '@testing-library/react';
import { type SarvoCore, useSarvoCore } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { payBill } from './payBill.ts';

/**
 * The hook gives the core only while a component is drawn, so Bills catches it. Drawing again
 * would add to the list, and the first one is taken.
 */
async function openBills(store = testBegunStore()): Promise<SarvoCore> {
  const opened: SarvoCore[] = [];
  function Bills() {
    opened.push(useSarvoCore());
    return null;
  }
  await openScreen(<Bills />, {
    register(locator) {
      recordTracking(locator);
      locator.registerSingleton(BegunStoreToken, store);
    },
  });
  const [core] = opened;
  if (!core) throw new Error('Nothing was drawn');
  return core;
}

test('who taps twice on a bill is asked once whether to go to Payoo', async () => {
  const core = await openBills();
  for (let tap = 0; tap < 2; tap++) void payBill(core, 'DIEN');
  await screen.findByTestId('__PayooConsentScreen_AgreeButton__');
  // A second sheet would come a little after the first, so the count waits 100 ms.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.getAllByTestId('__PayooConsentScreen_AgreeButton__')).toHaveLength(1);
});

// The columns are the answer to the question about the earlier payment and the number of dialogs
// expected. Only false goes on: it leads to the consent, which makes 2, and that is answered false
// as well, so nothing is paid.
test.each([
  ['does not answer', undefined, 1],
  ['leaves it at that', true, 1],
  ['wants to pay again', false, 2],
])('who may have paid a bill before, and %s, is led on only if they say so', async (_, answer, questions) => {
  const store = testBegunStore();
  const earlier = { kind: 'bill', subject: 'DIEN', name: 'Electricity', shownAt: 0 } as const;
  const begun = await store.begin({ ...earlier, mayGoOn: async () => true });
  if (begun) await store.lose(begun);
  const core = await openBills(store);
  // The second question is whether to go to Payoo.
  const ask = vi.spyOn(core.navigator, 'showDialog').mockResolvedValueOnce(answer).mockResolvedValue(false);
  await act(() => payBill(core, 'DIEN'));
  expect(ask).toHaveBeenCalledTimes(questions);
});

test('who has paid a bill unread, and begins to pay it again, reads first that it is paid', async () => {
  const store = testBegunStore();
  const earlier = { kind: 'bill', subject: 'DIEN', name: 'Electricity', shownAt: 0 } as const;
  const begun = await store.begin({ ...earlier, mayGoOn: async () => true });
  if (begun) await store.end(begun, 'done');
  const core = await openBills(store);
  // Not awaited, since payBill does not finish while the dialog waits for an answer.
  void payBill(core, 'DIEN');
  await screen.findByRole('dialog', { name: L10nTiroTransactions.paymentSucessful });
});
