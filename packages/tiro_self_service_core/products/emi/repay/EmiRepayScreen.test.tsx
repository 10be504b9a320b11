/*
 * Checks the repay screen from opening to payment against a scripted back-end. One test lets a
 * background reload fail and expects the dial to stay; the other pays without touching the dial
 * and looks at what the next screen is given. Both replace the contract repository with an object
 * that has just the refreshed stream, so the test decides whether a reload is triggered.
 */
import { act, screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { NEVER, Subject } from 'rxjs';
import { testClient } from 'sarvo_http/testing';
import { Messages } from 'sarvo_l10n';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { SalesApi } from 'selfcareapi/sales';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { ContractRepositoryToken } from '../../../overview/ContractRepository.ts';
import { EmiRepayScreen } from './EmiRepayScreen.tsx';

beforeAll(() => Messages.setLocale('en_IN'));

test('a dial that works is not in the way of anybody when its news can’t be had in the background', async () => {
  // A subject lets the test trigger the background reload when it chooses.
  const refreshed = new Subject<void>();
  // There is one good reply, for the opening; the reload after it gets a 500.
  const replies = [{ body: { contractIdList: [65], currency: 'INR', actualBalance: 500, checkpoints: [] } }];
  const { client, backEnd } = testClient(() => replies.shift() ?? { status: 500 });
  await openScreen(<EmiRepayScreen accountNumber="65" />, {
    register: (locator) => {
      locator.registerSingleton(SalesApi, SalesApi.over(client));
      locator.registerSingleton(ContractRepositoryToken, { refreshed } as never);
      recordTracking(locator);
    },
  });
  // Inside act, React finishes the updates that the reload sets off before the checks run.
  await act(async () => refreshed.next());
  // Proves that the reload really went out. Without this, the checks below would also pass if
  // nothing had been asked for.
  expect(backEnd).toHaveBeenCalledTimes(2);
  screen.getByTestId('__repaymentDial__');
  expect(screen.queryByText(/something went wrong/)).toBeNull();
});

test('who changes nothing on the dial pays the least that is due, for this account', async () => {
  // The two values differ, so the amount paid tells which of them was taken.
  const checkpoints = [
    { type: 'minPayment', value: 100 },
    { type: 'fullPayment', value: 500 },
  ];
  const { client } = testClient(() => ({
    body: { contractIdList: [65], currency: 'INR', actualBalance: 500, checkpoints },
  }));
  const navigator = await openScreen(<EmiRepayScreen accountNumber="65" />, {
    register: (locator) => {
      locator.registerSingleton(SalesApi, SalesApi.over(client));
      locator.registerSingleton(ContractRepositoryToken, { refreshed: NEVER } as never);
      recordTracking(locator);
    },
  });
  // The spy has to be in place before the tap. It also keeps the payment screen from being opened
  // for real.
  const push = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByTestId('__installmentDetailPayNowButton__'));
  // The reply has the contract id as the number 65, and the payment must carry it as a string.
  // toMatchObject leaves the other arguments, such as debt, unchecked.
  expect(push.mock.lastCall?.[1]).toMatchObject({
    arguments: { amount: new Decimal(100), contractIds: ['65'], currency: 'INR' },
  });
});
