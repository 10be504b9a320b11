/*
 * Shows the parts that product pages are built of, one story for each situation, with made-up data
 * and no back-end. The transaction stories share one component that cuts a list into pages the way
 * a paged source would, or fails on demand. The others render parts directly with fixed props, and
 * the chip story walks through the status tables, so that a look added there turns up here as
 * well. Handlers do nothing, because only the looks matter.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { err, ok } from 'neverthrow';
import { View } from 'react-native';
import { CurrencyFormatter, parseDateTime } from 'sarvo_shared_core';
import { Alert, ListItem, SimpleChip, spacing } from 'sarvo_ui';
import { usePaged } from 'sarvo_ui_components';
import { ContractsListItem } from '../documents/ContractsListItem.tsx';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { products } from '../products/products.ts';
import { BillChip } from '../statements/BillChip.tsx';
import type { RelTransaction } from '../transactions/RelTransaction.ts';
import { RelTransactionsView } from '../transactions/RelTransactionsView.tsx';
import { AlertsPadding } from './AlertsPadding.tsx';
import { LabelValueGridSection } from './LabelValueGridSection.tsx';
import { statusLooks } from './statusLooks.ts';

const meta = {
  title: 'Self-service/Parts of products',
  parameters: { layout: 'fullscreen' },
  decorators: [
    (Story) => (
      <View style={{ backgroundColor: 'white' }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta;
export default meta;

/**
 * Stands in wherever a part needs a handler to show its tappable form.
 */
const act = () => {};

interface Purchase extends RelTransaction {
  readonly title: string;
}

const shops = ['Siêu thị Bình An', 'Nhà sách Phương Nam', 'Trạm xăng số 4', 'Quán cà phê Sen'];
/**
 * Two purchases share a day, newest first: indexes 0 and 1 fall on day 28, and the last, 46, on 28
 * - 23 = 5. It is padded to 05 because an ISO date needs two digits. With 47 items the list takes
 * three pages of 20, 20 and 7.
 */
const purchases = Array.from({ length: 47 }, (_, index): Purchase => {
  const day = String(28 - Math.floor(index / 2)).padStart(2, '0');
  return {
    id: String(index),
    date: parseDateTime(`2026-12-${day}T12:00:00`),
    title: shops[index % 4] ?? '',
  };
});

function History({ of }: { readonly of: readonly Purchase[] | 'failure' }) {
  // Pages count from 1: page 1 is the slice from 0 to 20, and page 3 asks for 40 to 60 but gets
  // the 7 that are left. The total is that of the whole list, not of the page. An empty list is a
  // success with a total of 0, which is a different case from the failure.
  const list = usePaged<Purchase>(async (page) => {
    if (of === 'failure') return err('failed');
    return ok({ items: of.slice((page - 1) * 20, page * 20), totalCount: of.length });
  }, '');
  // Amounts follow from the id, so each row differs: id 0 gives 1 × 35,000 and id 46 gives 47 ×
  // 35,000 = 1,645,000.
  return (
    <View style={{ height: 640 }}>
      <RelTransactionsView
        list={list}
        screenName="transactions"
        renderItem={({ title, id }) => (
          <ListItem
            label={title}
            value={CurrencyFormatter.formatCurrency(new Decimal(id).plus(1).times(35_000))}
            chipAlignment="right"
            onTap={act}
          />
        )}
      />
    </View>
  );
}

export const Transactions: StoryObj = { render: () => <History of={purchases} /> };
export const NoTransactions: StoryObj = { render: () => <History of={[]} /> };
export const FailedTransactions: StoryObj = { render: () => <History of="failure" /> };

const facts = [
  { label: 'Hạn mức', value: '20.000.000 ₫' },
  { label: 'Ngày ký', value: '12/07/2025' },
  { label: 'Số hợp đồng', value: '3402210031' },
];

/**
 * The same facts appear twice, filled and loading, so that the two states can be compared for
 * jumps in layout.
 */
export const Contract: StoryObj = {
  render: () => (
    <>
      <AlertsPadding
        alerts={[
          <Alert key="due" type="success" text="Bạn đã thanh toán kỳ này" allCornersRounded />,
          <Alert key="limit" type="info" text="Hạn mức của bạn vừa được tăng" allCornersRounded />,
        ]}
      />
      <LabelValueGridSection title="Chi tiết" items={facts} />
      <LabelValueGridSection title="Chi tiết" items={facts} isLoading />
    </>
  ),
};

/**
 * Three states of a row: at rest, busy sharing, and disabled. The last one also goes without a
 * mail handler.
 */
export const Documents: StoryObj = {
  render: () => (
    <>
      <ContractsListItem document={{ type: 'GTC' }} onTap={act} onShare={act} onMail={act} />
      <ContractsListItem
        document={{ type: 'KYC_SHEET' }}
        progress="sharing"
        onTap={act}
        onShare={act}
        onMail={act}
      />
      <ContractsListItem document={{ type: 'LUMAR_LOAN_SUMMARY' }} isDisabled onTap={act} onShare={act} />
    </>
  ),
};

/**
 * Written out by hand, unlike the looks below, so a new bill state has to be added here to be
 * seen.
 */
const billStates = ['paid', 'unpaid', 'upcoming', 'overdue'] as const;

export const Chips: StoryObj = {
  render: () => (
    <View style={{ alignItems: 'flex-start', gap: spacing.s, padding: spacing.m }}>
      {Object.entries(statusLooks).map(([status, { text, theme }]) => (
        <SimpleChip key={status} label={L10nTiroSelfService[text]} theme={theme} />
      ))}
      {billStates.map((state) => (
        <BillChip key={state} state={state} />
      ))}
    </View>
  ),
};

const { vastro, lumar } = products;

export const VastroIntroduction: StoryObj = { render: () => <vastro.introduction.Content /> };
export const LumarIntroduction: StoryObj = { render: () => <lumar.introduction.Content /> };
