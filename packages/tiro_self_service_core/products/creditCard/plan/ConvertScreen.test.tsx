/*
 * Tests ConvertScreen with a stubbed quotes endpoint and a mocked order hook, while the repository
 * and the views are the real ones. This way the sorting and filtering of quotes are covered
 * together with what the customer sees.
 */
import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { now } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CreditCardApi, type CreditCardIpConversionQuotesResponse } from 'selfcareapi/creditCard';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { ConvertScreen } from './ConvertScreen.tsx';

// Vitest hoists this call above the imports, so ConvertScreen gets the mock. Its submit never
// calls send, which is why the API stub needs no convert endpoint.
vi.mock('./usePlanOrder.ts', () => ({
  // Its reply got lost.
  usePlanOrder: () => ({ submit: async () => ({ is: 'done', reply: undefined }) }),
}));

beforeAll(() => Messages.setLocale('en_VN'));

const transaction = {
  id: '7',
  date: now(),
  amount: new Decimal(12_000_000),
  currency: 'VND',
  transactionType: 'transaction',
} as const;

const open = (quotes: CreditCardIpConversionQuotesResponse['quotes']) =>
  openScreen(<ConvertScreen accountNumber="1" transaction={transaction} />, {
    register: (locator) => {
      const api: Partial<CreditCardApi> = {
        // The quotes are wrapped in read() like a reply's body. The cast to never lets this
        // fragment stand for the full response type.
        v2CreditCardAccountNumberIpConversionTransactionIdQuotesGet: async () =>
          ({ read: () => ({ quotes }) }) as never,
      };
      locator.registerSingleton(CreditCardApi, api as CreditCardApi);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
      recordTracking(locator);
    },
  });

test('the shortest plan is offered first, and what cannot be ordered is not offered', async () => {
  const monthlyInstallment = new Decimal(4_000_000);
  // Terms 12, 6 and 3 go in. The one of 6 has no code and drops out, and the rest is sorted to 3
  // and 12.
  await open([{ code: 'a', term: 12 }, { term: 6 }, { code: 'b', term: 3, monthlyInstallment }]);
  expect(screen.getAllByRole('radio').map(({ textContent }) => textContent)).toEqual(['3', '12']);
  // The dots match any separator, so the check does not depend on how the locale groups digits.
  screen.getByText(/4.000.000/);
  await tap(screen.getByText('12'));
  // The quote for 12 months has no monthly instalment, so the amount vanishes once it is chosen.
  expect(screen.queryByText(/4.000.000/)).toBeNull();
});

test('where there is no offer, the customer reads so', async () => {
  await open([]);
  screen.getByText('No offers available');
});

test('whose reply got lost reads no terms that the lender may not have agreed to', async () => {
  const navigator = await open([{ code: 'a', term: 12 }]);
  const show = vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);
  await tap(screen.getByRole('checkbox'));
  await tap(screen.getByTestId('__convertToInstallmentsButton__'));
  const agreed = { accountNumber: '1', transaction };
  // Neither a quote nor a plan id may be among the arguments, as toEqual fails on extra properties
  // that are defined.
  expect(show.mock.lastCall?.[1]).toEqual({ entry: expect.anything(), arguments: agreed });
});
