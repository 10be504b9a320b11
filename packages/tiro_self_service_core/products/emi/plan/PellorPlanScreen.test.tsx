/*
 * Opens both screens of a purchase against a scripted back-end and checks that what doesn't need
 * the plan is there after a failed load, and that trying again brings the figures.
 */
import { screen } from '@testing-library/react';
import { NEVER } from 'rxjs';
import { testClient } from 'sarvo_http/testing';
import { Messages } from 'sarvo_l10n';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { SalesApi } from 'selfcareapi/sales';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test } from 'vitest';
import { ContractRepositoryToken } from '../../../overview/ContractRepository.ts';
import { PellorInstalmentsScreen, PellorTransactionScreen } from './PellorPlanScreen.tsx';

// The texts looked for below, 'Try Again' and '₹6,000', depend on this locale.
beforeAll(() => Messages.setLocale('en_IN'));

const purchase = { accountNumber: '65', title: 'Washing machine', installmentPlanId: '9' };

test.each([PellorTransactionScreen, PellorInstalmentsScreen])(
  'the papers of a purchase are there, and it can be paid, while its instalments can’t be had: %o',
  async (Screen) => {
    // Taken in order: the opening gets the 500, and the tap on 'Try Again' gets the plan.
    const replies = [{ status: 500 }, { body: { repaymentAmount: 6000, currency: 'INR' } }];
    // Once the replies are used up, a further request gets a 500.
    const { client } = testClient(() => replies.shift() ?? { status: 500 });
    await openScreen(<Screen {...purchase} />, {
      register: (locator) => {
        locator.registerSingleton(SalesApi, SalesApi.over(client));
        locator.registerSingleton(ContractRepositoryToken, { refreshed: NEVER } as never);
        recordTracking(locator);
      },
    });
    // getByTestId throws when nothing is found, so these two lines are checks without an expect.
    screen.getByTestId('__pellorInstalmentViewDetailsAndDocuments__');
    screen.getByTestId('__pellorInstalmentDetailScreenRepayNow__');
    await tap(screen.getByText('Try Again'));
    expect(screen.getByText('₹6,000')).toBeTruthy();
  },
);
