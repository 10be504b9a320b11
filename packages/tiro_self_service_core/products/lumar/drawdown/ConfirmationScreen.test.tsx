/*
 * Follows a customer who confirms a withdrawal and then leaves the code screen without a code. The
 * real ConfirmationScreen runs against stubs for sales, legal log and current user, so the test
 * can tell which of them were reached. The consent must be logged once, while the drawdown must
 * not be sent.
 */
import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { SalesApi } from 'selfcareapi/sales';
import { Temporal } from 'temporal-polyfill';
import { ContractInfo, ProductChanges, ProductChangesToken } from 'tiro_domain';
import { LegalLogTrackingBlocToken, LegalLogTrackingEvent } from 'tiro_tracking';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { ConfirmationScreen } from './ConfirmationScreen.tsx';
import { firstDrawdown } from './drawdownRules.ts';

// Set before the screen renders, as its texts and amounts depend on the locale.
beforeAll(() => Messages.setLocale('en_IN'));

test('who confirms a withdrawal has agreed to it on record, also where they turn back at the code', async () => {
  const terms = {
    availableLimit: new Decimal(20_000),
    accountNumber: '501',
    bankName: 'Bank of the Coast',
    currency: 'INR',
  };
  // The time is passed in and not read from a clock, which makes the submission date in the log
  // predictable.
  const data = firstDrawdown('64', terms, Temporal.PlainDateTime.from('2026-12-31T08:00:00'));
  const contractInfo = ContractInfo({
    contractType: 'lumar',
    contractNumber: '64',
    contractStatus: 'active',
    accountStatus: 'active',
    currency: 'INR',
    isBlocked: false,
    isTerminated: false,
  });
  // The two outcomes are recorded separately, because here one must happen and the other must not.
  const log = vi.fn();
  const draw = vi.fn();
  const navigator = await openScreen(<ConfirmationScreen {...{ contractInfo, data }} />, {
    register(locator) {
      recordTracking(locator);
      locator.registerSingleton(SalesApi, { v3LumarAccountNumberDrawdownConfirmPost: draw } as never);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
      locator.registerSingleton(LegalLogTrackingBlocToken, { add: log } as never);
      locator.registerSingleton(ICurrentUserRepository, {
        getCurrentUser: async () => ({ phoneNumber: '0900000060' }),
      } as never);
    },
  });
  // Resolving with undefined stands for the customer turning back: the code screen closes without
  // a result.
  const askForCode = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByTestId('__lumarWithdrawalConfirmationContinue__'));
  // The date is logged with a space and three decimals, so 2026-12-31T08:00:00 becomes 2026-12-31
  // 08:00:00.000. Bank and account number are those of the terms above.
  const consent = {
    submissionDate: '2026-12-31 08:00:00.000',
    bankName: 'Bank of the Coast',
    accountNumber: '501',
  };
  const agreed = LegalLogTrackingEvent.trackLumarBankConfirmation(consent);
  // The log is written some steps after the tap, so the test waits for it. Checking for exactly
  // one call also catches a consent that is logged twice.
  await vi.waitFor(() => expect(log).toHaveBeenCalledExactlyOnceWith(agreed));
  expect(askForCode).toHaveBeenCalledOnce();
  // Checked last, once the code screen is known to have been asked for; earlier it would pass
  // without proving anything.
  expect(draw).not.toHaveBeenCalled();
});
