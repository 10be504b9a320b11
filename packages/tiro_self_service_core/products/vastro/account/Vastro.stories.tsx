/*
 * Shows `VastroView` in four states of an account, with test data in place of the repository and
 * the screen around it. Each story names just the fields that matter to it, and `account` passes
 * them on to `testVastro`.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { ScrollView } from 'react-native';
import { parseDateTime } from 'sarvo_shared_core';
import { testVastro } from '../../../testing/testVastro.ts';
import type { VastroOverviewDetailData, VastroTransaction } from '../VastroAccount.ts';
// It has their pictures.
import '../../products.ts';
import { VastroView } from './VastroView.tsx';

const meta = { title: 'Screens/Vastro', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
/**
 * A fixed moment, so that a story does not change with the day it is opened.
 */
const date = parseDateTime('2026-12-26T08:00:00');
const latest: readonly VastroTransaction[] = [
  {
    id: '7',
    date,
    amount: new Decimal(1_260_000),
    currency: 'VND',
    title: 'Siêu thị',
    transactionType: 'transaction',
  },
];

/**
 * A blocked account gets an empty list and not undefined, since undefined is how `readAccount`
 * says that the latest transactions are still to come.
 */
const account = (changes: Partial<VastroOverviewDetailData> = {}): StoryObj => ({
  render: () => (
    <ScrollView tabIndex={0} style={{ backgroundColor: 'white' }}>
      <VastroView
        accountNumber="6200022104201"
        content={{ account: testVastro(changes), latest: changes.isBlocked ? [] : latest }}
        on={{ onStatements: act, onHistory: act, onHelp: act, onDocuments: act, onRemind: act }}
      />
    </ScrollView>
  ),
});

export const InUse = account({
  repaymentData: { dueDate: date },
  minimumAmountDue: new Decimal(300_000),
  totalAmountDue: new Decimal(6_000_000),
});
export const Overpaid = account({ availableLimit: new Decimal(12_000_000) });
/**
 * Both flags at once, to show what the view makes of an account that is blocked and overdue.
 */
export const Blocked = account({ isBlocked: true, isOverdue: true });
export const Closed = account({ contractStatus: 'finished' });
