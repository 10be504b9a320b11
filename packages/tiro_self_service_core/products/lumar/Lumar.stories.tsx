/*
 * Shows the Lumar dashboard, bills and drawdown pages in Storybook with made-up data. Small
 * builders make the accounts, transactions and bills, and `page` wraps most of the views in a
 * scrolling background. The stories differ by the few fields they override, and no callback does
 * anything. Helpers stay unexported, because Storybook takes each named export for a story.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { parseDateTime } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';
import { ContractInfo } from 'tiro_domain';
import type { LumarTransaction } from './LumarAccount.ts';
// It has their pictures.
import '../products.ts';
import { LumarView } from './account/LumarView.tsx';
import type { LumarAccount } from './account/lumarAccount.ts';
import { LumarBillsView } from './bills/LumarBillsView.tsx';
import { DrawdownFacts } from './drawdown/DrawdownFacts.tsx';
import { DrawdownView } from './drawdown/DrawdownView.tsx';
import { firstDrawdown } from './drawdown/drawdownRules.ts';
import { InsufficientFunds, WithdrawalFailed } from './drawdown/refusals.tsx';

const meta = { title: 'Screens/Lumar', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Fills the callbacks the views require; pressing a button in a story has no effect.
 */
const act = () => {};
const money = (amount: number) => new Decimal(amount);
/**
 * A fixed day, so the stories look the same whenever they are opened.
 */
const date = parseDateTime('2026-12-26T08:00:00');
const currency = 'INR';
const accountNumber = '6400022106001';

/**
 * The views come without their screen's frame, so this supplies the white background and the
 * scrolling. `tabIndex` lets the keyboard reach the scroll area.
 */
const page = (content: ReactElement): StoryObj => ({
  render: () => (
    <ScrollView tabIndex={0} style={{ backgroundColor: 'white' }}>
      {content}
    </ScrollView>
  ),
});

/**
 * Only a booked transaction gets a number: `1` below has the number `1`, while the authorisation
 * `2` has none.
 */
const transaction = (id: string, transactionType: LumarTransaction['transactionType']): LumarTransaction => ({
  id,
  number: transactionType === 'transaction' ? id : undefined,
  date,
  title: 'Cash to bank account',
  amount: money(5000),
  currency,
  transactionType,
});
const latest = [transaction('2', 'authorization'), transaction('1', 'transaction')];

/**
 * Builds a dashboard story from an active account whose figures agree: 40,250 available and 19,750
 * outstanding make the limit of 60,000. The changes are spread last, so they replace these values.
 */
const account = (changes: Partial<LumarAccount> = {}): StoryObj => {
  const shown: LumarAccount = {
    availableLimit: money(40_250),
    outstandingAmount: money(19_750),
    totalLimit: money(60_000),
    currency,
    nextDueDate: date,
    lastMonthBillValue: money(13_500),
    contractStatus: 'active',
    overduePaymentAlert: false,
    ...changes,
  };
  const on = {
    onWithdraw: act,
    onStatements: act,
    onDocuments: act,
    onRemind: act,
    onBills: act,
    onHistory: act,
  };
  return page(<LumarView {...{ accountNumber, on }} content={{ account: shown, latest }} />);
};

export const InUse = account();
export const Overdue = account({ lastMonthBillPaymentState: 'overdue', isTerminated: true });
/**
 * An explicit undefined also overrides, which takes away the bill of 13,500 that the base account
 * has.
 */
export const Signed = account({ contractStatus: 'signed', lastMonthBillValue: undefined });
export const Finished = account({ contractStatus: 'finished' });

/**
 * Only the state varies between bills; `as const` keeps the instalment's type a literal, where it
 * would otherwise widen to a string.
 */
const bill = (state: 'paid' | 'unpaid' | 'overdue') => ({
  state,
  date,
  amount: money(1920),
  paidAmount: money(0),
  currency,
  instalments: [{ title: 'Late fee', type: 'extraOrdinary' as const, amount: money(120), currency }],
});
export const Bills = page(<LumarBillsView bills={[bill('overdue'), bill('unpaid'), bill('paid')]} />);

/**
 * Both `Amount` and `Confirmation` draw this one value, so a change to the terms shows in the two
 * of them. The limits repeat those of the account above.
 */
const drawdown = firstDrawdown(
  accountNumber,
  {
    availableLimit: money(40_250),
    totalLimit: money(60_000),
    annualisedRateOfInterest: money(0.175),
    transactionFee: money(0.02),
    accountHolder: 'Asha Rao',
    bankName: 'Bank of the Coast',
    accountNumber: '50100022106001',
    currency,
  },
  Temporal.PlainDateTime.from('2026-12-26T08:00:00'),
);
export const Amount = page(<DrawdownView data={drawdown} onChosen={act} onEditingChanged={act} />);
export const Confirmation = page(<DrawdownFacts data={drawdown} />);
/**
 * This story and the next render without `page`, so they get neither its scroll area nor its white
 * background.
 */
export const Failed: StoryObj = { render: () => <WithdrawalFailed onTryAgain={act} /> };
/**
 * `ContractInfo` is called as a function to build the contract, which reuses the account number of
 * the other stories.
 */
export const TooLittleLeft: StoryObj = {
  render: () => (
    <InsufficientFunds
      contractInfo={ContractInfo({
        contractType: 'lumar',
        contractNumber: accountNumber,
        contractStatus: 'active',
        accountStatus: 'active',
        currency,
        isBlocked: false,
        isTerminated: false,
      })}
      onOtherAmount={act}
    />
  ),
};
