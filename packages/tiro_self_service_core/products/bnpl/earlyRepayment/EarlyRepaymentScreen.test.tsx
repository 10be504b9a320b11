import { act, screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { NEVER } from 'rxjs';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { BNPLApi } from 'selfcareapi/bnpl';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { ContractRepositoryToken } from '../../../overview/ContractRepository.ts';
import { EarlyRepaymentScreen } from './EarlyRepaymentScreen.tsx';

beforeAll(() => Messages.setLocale('en_VN'));

test('only what is ticked is repaid early; what was ordered before is paid with it, and the rest is left as it is', async () => {
  // The amounts differ in size so that every combination has its own sum, and a wrong total tells
  // which plans were counted.
  const plan = (id: string, amount: number, ferEnabled = false) => ({
    id,
    name: `Plan ${id}`,
    repaymentAmount: new Decimal(amount),
    ferEnabled,
  });
  const createFullEarlyRepayment = vi.fn(async () => undefined);
  await openScreen(<EarlyRepaymentScreen accountNumber="7" />, {
    register(locator) {
      locator.registerSingleton(BNPLApi, {
        getFullEarlyRepayment: async () => ({
          read: () => ({
            ferInstallmentPlans: [
              plan('a', 100_000),
              plan('b', 20_000),
              plan('c', 3000, true),
              plan('d', 400),
            ],
          }),
        }),
        createFullEarlyRepayment,
      } as never);
      // A stream that never emits, so no refresh interferes during the test.
      locator.registerSingleton(ContractRepositoryToken, { refreshed: NEVER } as never);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
      recordTracking(locator);
    },
  });
  await tap(screen.getByRole('checkbox', { name: /Plan b/ }));
  // Plan b with 20,000 and the already ordered c with 3,000 make 23,000. The dot in the pattern
  // matches whatever separator the locale uses, and getByText throws if nothing matches, so no
  // expect is needed.
  screen.getByText(/23.000/);
  await tap(screen.getByTestId('__bnplEarlyRepaymentContinue__'));
  // The order goes out asynchronously after the tap, so the test waits for the call before looking
  // at its arguments.
  await act(() => vi.waitFor(() => expect(createFullEarlyRepayment).toHaveBeenCalled()));
  // Plan c is missing from the body although it was part of the total.
  expect(createFullEarlyRepayment).toHaveBeenCalledWith({ accountNumber: '7', body: ['b'] });
});
