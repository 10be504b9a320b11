/*
 * Renders the views of the classic journey with fixed data, without screens, navigation or
 * requests. One loan and one card feed both the contract list and the amount views, whose rules
 * come from the real amountRulesOf. Callbacks do nothing, so a story stays in the state that its
 * props describe.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { FocusNode } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { amountRulesOf } from '../../domain/amounts/amountRules.ts';
import { classicWallets } from '../../domain/methods/RepaymentPaymentMethod.ts';
import { SelectAmountView } from './amount/SelectAmountView.tsx';
import { ContractListView } from './contracts/ContractListView.tsx';
import { OnlinePaymentView } from './online/OnlinePaymentView.tsx';

const meta = { title: 'Repayment/Classic journey' } satisfies Meta;
export default meta;

/**
 * A loan with 1,735,000 due out of 29,495,000 outstanding; the loan and wallet stories reuse that
 * due amount.
 */
const loan: RepaymentContract = {
  contractType: 'cel',
  loanContract: {
    contractNumber: '3402210045',
    loanType: 'cash',
    dueAmount: new Decimal(1_735_000),
    totalOutstandingDebt: new Decimal(29_495_000),
    dueDate: parseDateTime('2027-01-13T00:00:00'),
  },
};
/**
 * An account of the other contract type: it has a minimum and a total due instead of a single due
 * amount.
 */
const card: RepaymentContract = {
  contractType: 'rel',
  relContract: {
    accountNumber: '6100022100318',
    minimumDueAmount: new Decimal(780_000),
    totalAmountDue: new Decimal(15_609_000),
    dpd: 3,
  },
};
const ignore = () => {};

export const Contracts: StoryObj = {
  render: () => (
    <ContractListView
      contracts={[loan, card]}
      selected={loan}
      isRefreshing={false}
      onRefresh={ignore}
      onSelect={ignore}
      onContinue={ignore}
    />
  ),
};

/**
 * What both amount stories share; each adds its own rules, option and amount.
 */
const amounts = { focusNode: new FocusNode(), onSelect: ignore, onTyped: ignore, onContinue: ignore };

export const AmountOfALoan: StoryObj = {
  render: () => (
    <SelectAmountView
      keyPrefix="__selectAmount"
      rules={amountRulesOf(loan)}
      option="celDueAmount"
      amount={new Decimal(1_735_000)}
      {...amounts}
    />
  ),
};

/**
 * The typed 20,000 is far below the card's minimum due of 780,000, which shows the view with an
 * amount that is too small.
 */
export const TooSmallAmountForACard: StoryObj = {
  render: () => (
    <SelectAmountView
      keyPrefix="__selectAmountRel"
      rules={amountRulesOf(card)}
      option="customAmount"
      amount={new Decimal(20_000)}
      {...amounts}
    />
  ),
};

export const Wallets: StoryObj = {
  render: () => (
    <OnlinePaymentView
      amount={new Decimal(1_735_000)}
      methods={classicWallets}
      selected="momo"
      onSelect={ignore}
      onContinue={ignore}
    />
  ),
};
