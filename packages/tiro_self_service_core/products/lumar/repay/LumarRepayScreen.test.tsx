import { fireEvent, screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { Subject } from 'rxjs';
import { SarvoNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { SalesApi } from 'selfcareapi/sales';
import { ContractInfo } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { ContractRepositoryToken } from '../../../overview/ContractRepository.ts';
import { LumarRepayScreen } from './LumarRepayScreen.tsx';

beforeAll(() => Messages.setLocale('en_IN'));

const contractInfo = ContractInfo({
  contractType: 'lumar',
  contractNumber: '64',
  contractStatus: 'active',
  accountStatus: 'unknown',
  currency: 'INR',
  isBlocked: false,
  isTerminated: false,
});

test.each([
  ['all of it is overdue', 520.75, undefined, '520.75'],
  ['the next rupee is typed', 0, '521', '520.75'],
  ['part of it is typed', 0, '520', '520'],
  ['more than it is typed', 0, '5200', undefined],
  ['part of it is overdue', 100.25, undefined, '101'],
])('a debt with paise can be paid off: where %s', async (_when, overdue, typed, paid) => {
  const push = vi.spyOn(SarvoNavigator.prototype, 'pushTyped').mockReset().mockResolvedValue(undefined);
  const reply = {
    contractIdList: ['64'],
    outstandingAmount: new Decimal(520.75),
    currency: 'INR',
    checkpoints: [{ value: new Decimal(overdue), type: 'overDuePayment' }],
  };
  await openScreen(<LumarRepayScreen contractInfo={contractInfo} />, {
    register: (locator) => {
      const v2LumarAccountNumberSpeedometerDataGet = async () => ({ read: () => reply });
      locator.registerSingleton(SalesApi, { v2LumarAccountNumberSpeedometerDataGet } as never);
      locator.registerSingleton(ContractRepositoryToken, { refreshed: new Subject() } as never);
      recordTracking(locator);
    },
  });
  const field = screen.getByRole('textbox');
  fireEvent.focus(field);
  if (typed) fireEvent.change(field, { target: { value: typed } });
  await tap(screen.getByText('Pay now'));
  if (paid === undefined) {
    expect(push).not.toHaveBeenCalled();
    screen.getByText(/Maximum amount is ₹521/);
    fireEvent.blur(field);
    await tap(screen.getByText('Pay now'));
  }
  const amount = new Decimal(paid ?? 520.75);
  expect(push.mock.lastCall?.[1]).toMatchObject({ arguments: { amount } });
});
