/*
 * Checks how the rules for receiving and repaying a loan read a form and write the customer's
 * choice back. Each test builds a real form from JSON through `readForm`, then compares what the
 * rules return with the stored values.
 */
import { JsonFormManager } from 'dynamic_forms';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { ApplicationForm } from 'tiro_loan_shared/forms';
import { expect, test } from 'vitest';
import { BankListItem } from '../disbursement/DisbursementMethod.ts';
import { isReady } from '../steps/fieldRules.ts';
import {
  CashoutMethod,
  cashoutRules,
  offersCounter,
  RepaymentMethod,
  repaymentRules,
} from './RepaymentCashout.ts';

/**
 * The default code contains the name, so an expected `code Post` shows which entry was picked.
 */
const bank = (bankName: string, bankBranchSyncCode = `code ${bankName}`) => ({
  '@name': 'bankListItem',
  bankName,
  bankBranchSyncCode,
});

/**
 * Both methods sit in one form because the repayment rules find the cashout through their common
 * parent. `cashout` is spread last, so a test can replace the default lists.
 */
function readForm(cashout: object, repaymentBanks: readonly string[]) {
  const forms = new JsonFormManager(recordingLogger());
  const components = [
    {
      '@name': 'cashoutMethod',
      id: 'cashout',
      bankList: [bank('A')],
      overTheCounterBankList: [bank('Post'), bank('A', 'counter of A')],
      ...cashout,
    },
    { '@name': 'repaymentMethod', id: 'repayment', bankList: repaymentBanks.map((name) => bank(name)) },
  ];
  const types = [ApplicationForm, BankListItem, CashoutMethod, RepaymentMethod];
  forms.init(JSON.stringify({ '@name': 'applicationForm', id: 'form', components }), types);
  const [first, second] = (forms.form as ApplicationForm).components;
  return { cashout: first as CashoutMethod, repayment: second as RepaymentMethod };
}

const account = { selectedBankName: 'A', accountName: 'AN', accountNumber: '1' };

test('whoever changes to a counter leaves nothing of the account behind', () => {
  const { cashout } = readForm({ selectedType: 'creditToMyAccount', ...account }, []);
  // The account's bank A stays in `selectedBankName`, but a counter is looked up by `partnerName`,
  // which is still undefined, so the choice is not ready.
  const values = { ...cashoutRules.read(cashout), selectedType: 'overTheCounter' } as const;
  expect(isReady(cashoutRules.problemsOf(values, cashout))).toBe(false);
  const written = (partnerName: string) =>
    cashoutRules
      .write(cashout, { ...values, partnerName })
      .map(({ propertyName, value }) => [propertyName, value]);
  expect(Object.fromEntries(written('Post'))).toEqual({
    accountName: undefined,
    accountNumber: undefined,
    selectedBankName: 'Post',
    selectedSyncCode: 'code Post',
    selectedType: 'overTheCounter',
  });
  // A is in both lists, with `code A` as a bank; getting `counter of A` proves that the counter
  // list was searched.
  expect(written('A')).toContainEqual(['selectedSyncCode', 'counter of A']);
  // A name that is no longer listed clears the code instead of keeping an old one.
  expect(written('closed by now')).toContainEqual(['selectedSyncCode', undefined]);
});

test('where nobody pays out cash, the loan goes to an account, also where a counter was chosen before', () => {
  const chosen = { selectedType: 'overTheCounter', selectedBankName: 'Post' };
  const { cashout } = readForm({ ...chosen, overTheCounterBankList: [] }, []);
  expect(offersCounter(cashout)).toBe(false);
  // Post named a counter, so it must not reappear as the bank of the account.
  expect(cashoutRules.read(cashout)).toMatchObject({
    selectedType: 'creditToMyAccount',
    selectedBankName: undefined,
  });
  // With the default counters the stored choice stands, and repayment offers a counter without
  // having any such list.
  const { cashout: paidOut, repayment } = readForm(chosen, []);
  expect([paidOut, repayment].every(offersCounter)).toBe(true);
});

// Bank A is known to the first repayment list, so all three values carry over; the second knows
// only B, so not even the holder's name does.
test.each([
  [['A'], account],
  [['B'], { selectedBankName: undefined, accountName: undefined, accountNumber: undefined }],
])('instalments come from the account that got the loan, if one of %j', (banks, expected) => {
  const { repayment } = readForm(account, banks);
  expect(repaymentRules.read(repayment)).toMatchObject({ selectedType: 'autoDebit', ...expected });
});
