/*
 * Runs DisbursementCubit against mocked bank calls, starting from a bank account with a chosen
 * bank and the number 123. The central rule is that an account can receive money only while its
 * entries are the ones that were verified. Around it, the tests check repeated taps, kinds of
 * failure and switching between types.
 */
import { err, ok } from 'neverthrow';
import { BankValidationFailure, type BankValidationRepository } from 'tiro_bank_validation/parts';
import { expect, test, vi } from 'vitest';
import { DisbursementMethod } from '../domain/disbursement/DisbursementMethod.ts';
import { canDisburse, DisbursementCubit } from './DisbursementCubit.ts';

const bank = { bankName: 'An Giang Bank', bankCode: 'ANGI', bankBranchSyncCode: '01' };

function open() {
  const banks = {
    validateBankAccount: vi.fn<BankValidationRepository['validateBankAccount']>(async () =>
      ok({ holderName: 'LE THI AN' }),
    ),
    validateCardAccount: vi.fn<BankValidationRepository['validateCardAccount']>(),
  };
  const cubit = new DisbursementCubit(banks, new DisbursementMethod());
  // The type comes first: choosing it later would clear the bank, and verify would return without
  // asking.
  cubit.chooseType('bankAccount');
  cubit.chooseBank(bank);
  cubit.setNumber('bankAccount', '123');
  return { banks, cubit };
}

test('money goes only to an account whose holder the bank has named, as it stands on screen', async () => {
  const { cubit } = open();
  expect(canDisburse(cubit.state)).toBe(false);
  await cubit.verify();
  expect(canDisburse(cubit.state)).toBe(true);

  const changes = [
    () => cubit.setNumber('bankAccount', '1234'),
    () => cubit.chooseBank({ ...bank, bankCode: 'BAVI' }),
    () => cubit.chooseType('cardAccount'),
  ];
  for (const change of changes) {
    // The first check gives the round a confirmed account. The second is still pending when the
    // entry changes, so its late reply must not bring the account back.
    await cubit.verify();
    const late = cubit.verify();
    change();
    await late;
    expect(canDisburse(cubit.state)).toBe(false);
  }
  cubit.chooseType('cash');
  expect(canDisburse(cubit.state)).toBe(true);
});

test('a double tap asks the bank once; a lost connection, a refusal and an unknown number are told apart, and can be tried again', async () => {
  const { banks, cubit } = open();
  banks.validateBankAccount.mockResolvedValueOnce(err(BankValidationFailure.networkIssue()));
  // The first call sets isVerifying before it awaits, so the second one already returns at
  // canVerify.
  await Promise.all([cubit.verify(), cubit.verify()]);
  expect(banks.validateBankAccount).toHaveBeenCalledTimes(1);
  expect(cubit.state).toMatchObject({ isNetworkError: true, isError: false, isVerifying: false });
  for (const reason of ['invalidDisbursementInformation', 'connectionFailed'] as const) {
    banks.validateBankAccount.mockResolvedValueOnce(err(BankValidationFailure.disbursementError(reason)));
    await cubit.verify();
    const isUnknown = reason === 'invalidDisbursementInformation';
    expect(cubit.state).toMatchObject({ isNetworkError: false, isError: true, isUnknown });
  }
  // The queued failures are used up, so the default reply answers and clears the error.
  await cubit.verify();
  expect(cubit.state).toMatchObject({ isError: false, account: { holderName: 'LE THI AN' } });
});

test('an account is there again, as the bank has confirmed it, after a look at the other ways', async () => {
  const { cubit } = open();
  await cubit.verify();
  cubit.chooseType('cash');
  cubit.chooseType('cardAccount');
  // Nothing was put aside for the card yet, so the bank starts empty.
  expect(cubit.state).toMatchObject({ bank: undefined, account: undefined });
  cubit.chooseType('bankAccount');
  // Bank and holder come back from what was put aside on leaving. The number was never cleared, as
  // chooseType doesn't touch it.
  expect(cubit.state).toMatchObject({ bank, accountNumber: '123', account: { holderName: 'LE THI AN' } });
});
