/*
 * Shows the credit-card account page and the card transaction page in Storybook, each in several
 * states. Two small builders, one for each page, wrap a view in the same scrollable frame. The
 * stories differ just in the account or plan they pass in. The data is fixed and the callbacks do
 * nothing, so the views need neither a repository nor navigation.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { parseDateTime } from 'sarvo_shared_core';
import { testCardAccount } from '../../testing/testCardAccount.ts';
import type { PlanInstallment } from '../InstallmentPlan.ts';
import type { CreditCardOverviewDetailData } from './CreditCardAccount.ts';
import type {
  CreditCardInstallmentPlanOverviewDetail,
  CreditCardTransaction,
} from './CreditCardTransaction.ts';
// It has their pictures.
import '../products.ts';
import { CreditCardView } from './account/CreditCardView.tsx';
import { CardTransactionView } from './transactions/CardTransactionView.tsx';

const meta = { title: 'Screens/Credit card', parameters: { layout: 'fullscreen' } } satisfies Meta;
/**
 * Storybook reads the default export as the settings of the group and each named export as a
 * story, which is why the helpers below are not exported.
 */
export default meta;

const act = () => {};
const accountNumber = '6100022104101';
const date = parseDateTime('2026-12-26T08:00:00');
/**
 * Booked in VND but paid in USD, so that the view has two different amounts to show.
 */
const purchase: CreditCardTransaction = {
  id: '7',
  date,
  postingDate: date,
  amount: new Decimal(1_260_000),
  transactionAmount: { value: new Decimal(48.5), currency: 'USD' },
  currency: 'VND',
  title: 'Siêu thị',
  merchant: 'Siêu thị Bến Xanh',
  sourceTransactionType: 'RTL',
  transactionType: 'transaction',
};

/**
 * The element is created when the module loads; render merely puts it into the frame. The tabIndex
 * lets the keyboard reach the scrolling area.
 */
const page = (content: ReactElement): StoryObj => ({
  render: () => (
    <ScrollView tabIndex={0} style={{ backgroundColor: 'white' }}>
      {content}
    </ScrollView>
  ),
});

/**
 * The account is the one thing that varies; the latest purchase stays the same and the flexible
 * list is empty in each of these stories.
 */
const account = (shown: CreditCardOverviewDetailData) =>
  page(
    <CreditCardView
      accountNumber={accountNumber}
      content={{ account: shown, latest: [purchase], flexible: [] }}
      on={{
        onSettings: act,
        onDocuments: act,
        onStatements: act,
        onRemind: act,
        onHistory: act,
        onFlexible: act,
      }}
    />,
  );

export const InUse = account(testCardAccount());
export const Blocked = account(testCardAccount({ cardStatus: 'blocked', activeBlock: 'COLLECTION' }));
/**
 * The first argument changes the card and the second the account; this state needs both.
 */
export const Closing = account(
  testCardAccount({ cardStatus: 'cancelled' }, { accountStatus: 'pendingClose', isTerminated: true }),
);
export const Closed = account(testCardAccount({}, { contractStatus: 'finished' }));

/**
 * The due month is made from the number, so 2 falls due on 2027-02-11. It works for 1 to 9, as 10
 * would give the month "010". The changes are spread last and so win over the defaults.
 */
const installment = (installmentNumber: number, changes: Partial<PlanInstallment> = {}): PlanInstallment => ({
  installmentNumber,
  amount: new Decimal(420_000),
  principal: new Decimal(420_000),
  interest: new Decimal(0),
  fee: new Decimal(0),
  dueDate: parseDateTime(`2027-0${installmentNumber}-11T00:00:00`),
  isOverdue: false,
  isUpcoming: false,
  status: 'unprescribed',
  ...changes,
});
/**
 * The figures agree with each other: three instalments of 420,000 make the 1,260,000 of the
 * purchase, and one paid plus two unpaid make the total of 3. Keep them in step when changing one.
 */
const plan: CreditCardInstallmentPlanOverviewDetail = {
  currency: 'VND',
  conversionDate: date,
  convertedAmount: purchase.amount,
  status: 'active',
  paidInstalmentsCount: 1,
  totalInstalmentsCount: 3,
  paidInstallments: [installment(1, { status: 'paid' })],
  unpaidInstallments: [installment(2, { isOverdue: true, status: 'prescribed' }), installment(3)],
};

const transaction = (shown: CreditCardInstallmentPlanOverviewDetail | undefined) =>
  page(<CardTransactionView transaction={purchase} plan={shown} onSchedule={act} />);

export const PaidAtOnce = transaction(undefined);
export const PaidInInstallments = transaction(plan);
/**
 * Keeps the instalments of the plan above and changes just the status and the date, so the two
 * stories can be compared.
 */
export const GivenUp = transaction({ ...plan, status: 'transferredBack', transferBackDate: date });
