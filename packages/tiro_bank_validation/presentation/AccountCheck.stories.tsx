/*
 * Shows the views of the account check in Storybook with fixed data. The views get their state and
 * handlers as props, so no screen, repository or navigator is needed here.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { KnownAccount } from '../domain/AccountCheck.ts';
import { BankValidationView } from './BankValidationView.tsx';
import { ManualEntryView } from './ManualEntryView.tsx';
import { SelectBankView } from './SelectBankView.tsx';

const meta = { title: 'Bank validation/Check of an account' } satisfies Meta;
export default meta;

const ignore = () => {};

/**
 * The name serves as the bank code too, which is enough as long as the names differ.
 */
const known = (bankName: string, accountNumber: string, branchName?: string): KnownAccount => ({
  bank: { bankName, bankCode: bankName, bankBranchSyncCode: undefined },
  accountNumber,
  branchName,
  holderName: 'ASHA RAO',
});
/**
 * The second account has no branch, so the list is seen both with and without one.
 */
const accounts = [
  known('Tarang Bank', '50100220063', 'Indiranagar'),
  known('Chambal Cooperative Bank', '72004410063'),
];

/**
 * As a constant, 'unknownCode' keeps its literal type and does not widen to string.
 */
const entry = {
  holderName: 'Rohan Menon Jr.',
  accountNumber: '0123',
  ifsc: 'TARB0000999',
  branch: undefined,
  isLookingUp: false,
  problem: 'unknownCode',
} as const;

/**
 * Without onContinue the form offers no way on, in each story that spreads these handlers.
 */
const handlers = {
  onEntered: ignore,
  onFindBranch: ignore,
  onContinue: undefined,
  onClose: ignore,
};

export const WaysToShowIt: StoryObj = {
  render: () => (
    <BankValidationView mode="statement" isLoading={false} onModeChosen={ignore} onContinue={ignore} />
  ),
};

export const KnownAccounts: StoryObj = {
  render: () => (
    <SelectBankView
      accounts={accounts}
      selected={accounts[0]}
      isLoading={false}
      onSelected={ignore}
      onAdd={ignore}
      onConfirm={ignore}
    />
  ),
};

export const ByHand: StoryObj = {
  render: () => (
    <ManualEntryView state={entry} isAddBankDetails isLoading={false} isAccepted={false} {...handlers} />
  ),
};

/**
 * Overrides only the code and its problem; name and number stay from entry, as if just the code
 * were still to come.
 */
export const MissingData: StoryObj = {
  render: () => (
    <ManualEntryView
      state={{ ...entry, ifsc: '', problem: undefined }}
      isAddBankDetails={false}
      isLoading
      isAccepted={false}
      {...handlers}
    />
  ),
};

export const Accepted: StoryObj = {
  render: () => <ManualEntryView state={entry} isAddBankDetails isLoading={false} isAccepted {...handlers} />,
};
