/*
 * Follows a transaction from the back end's form through `toCardTransaction` to the title that
 * `titleOf` gives it in the list. Each expected text starts with the signed points, so one
 * comparison covers both.
 */
import { Messages } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { beforeAll, expect, test } from 'vitest';
import { toCardTransaction } from '../../infrastructure/toCardTransaction.ts';
import { titleOf } from './transactionTexts.ts';

beforeAll(async () => {
  CurrencyFormatter.init('vnd');
  await Messages.setLocale('en_VN');
});

// Upper and lower case make no difference, and an unknown event such as GIFT gets the plain title.
// Without an `eventAmount` the size of `transactionAmount` is shown, so -5 reads as 5 ₫. Without a
// type it is an earning.
test.each([
  [
    { transactionType: 'EARNING', transactionAmount: 640, eventType: 'pos_cnp', eventAmount: 640000 },
    '640 Online payment 640.000\u00a0₫',
  ],
  [{ transactionType: 'earning', transactionAmount: 5, eventType: 'GIFT' }, '5 Transaction 5\u00a0₫'],
  [
    { transactionType: 'earning', transactionAmount: -5, eventType: 'CHARGE_BACK' },
    '-5 Charge back 5\u00a0₫',
  ],
  [{ transactionAmount: 640, eventType: 'POS', eventAmount: 640000 }, '640 POS transaction 640.000\u00a0₫'],
  [
    { transactionType: 'Spending', transactionAmount: 100000, eventType: 'POS' },
    '-100000 Cashback 100.000\u00a0₫',
  ],
])('%j changed the points as "%s" says', (dto, expected) => {
  const transaction = toCardTransaction(dto, 0);
  expect(`${transaction.points} ${titleOf(transaction)}`).toBe(expected);
});
