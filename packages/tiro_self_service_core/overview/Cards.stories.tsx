/*
 * Shows the product cards in Storybook with made-up contracts, so that two generations of cards
 * can be compared state by state. One fixed list of cards and one fixed context feed both card
 * stories: a describe function turns each card into a look, and the card is drawn from the two
 * together. The remaining stories need no contracts: one shows the list while loading and after a
 * failure, the other the page headers with figures typed in by hand.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { parseDateTime } from 'sarvo_shared_core';
import { spacing, useColorTheme } from 'sarvo_ui';
import { FinancialCard } from '../cards/first/FinancialCard.tsx';
import { describeFinancialCard, describeProductCard } from '../cards/productFacts.ts';
import { ProductCard } from '../cards/second/ProductCard.tsx';
import { FinProductHeader } from '../page/FinProductHeader.tsx';
import { ProductRing } from '../page/ProductRing.tsx';
import type { FinancialCardState } from '../products/FinancialCardState.ts';
import { testAccount, testLoan } from '../testing/testCards.ts';
import { CardsView } from './CardsView.tsx';

const meta = { title: 'Self-service/Product cards' } satisfies Meta;
export default meta;

/**
 * The amounts fit together: 4,650,000 available and 15,350,000 spent make up the limit of
 * 20,000,000. Keep the sum when changing one of them.
 */
const money = {
  available: new Decimal(4_650_000),
  actualSpend: new Decimal(15_350_000),
  creditLimit: new Decimal(20_000_000),
  availableShoppingValue: new Decimal(4_650_000),
  dueAmount: new Decimal(1_383_000),
  dueDate: parseDateTime('2027-01-13T00:00:00'),
};
const due = { dueDate: money.dueDate };
/**
 * as const keeps the status the literal 'active'; declared apart from the call that uses it, it
 * would otherwise widen to string.
 */
const creditCardData = { cardStatus: 'active', maskedCardNumber: '************8025' } as const;
const blocked = { isBlocked: true } as const;

const cards: readonly FinancialCardState[] = [
  testLoan('cash', due),
  testLoan('cash', { ...due, isOverdue: true }),
  testLoan('mobile', { ...due, contractStatus: 'signed', commodityDescription: 'Xe máy điện 110 cc màu đỏ' }),
  testLoan('cash', { contractStatus: 'finished' }),
  testAccount('creditCard', { ...money, creditCardData }),
  testAccount('creditCard', {
    ...money,
    creditCardData: { cardStatus: 'inactive', readyForActivation: true },
  }),
  testAccount('creditCard', {
    ...money,
    ...blocked,
    creditCardData: { cardStatus: 'blocked', activeBlock: 'CUSTOMER' },
  }),
  testAccount('vastro', money),
  testAccount('vastro', { ...money, ...blocked, cardBlockType: 'activationControl' }),
  testAccount('bnpl', money),
  testAccount('bnpl', { ...money, isOverdue: true }),
  testAccount('payLater', money),
  testAccount('lumar', { ...money, isTerminated: true }),
  testAccount('emi', { ...money, contractStatus: 'signed' }),
];
/**
 * No flag is on, and the clock stands at 1 January 2027, twelve days before the due date above, so
 * the context is the same on whatever day the stories are opened.
 */
const context = { isOn: () => false, now: Date.parse('2027-01-01') };

function Page({ children }: { readonly children: ReactNode }) {
  const { backgroundGrey } = useColorTheme();
  return <View style={{ backgroundColor: backgroundGrey, padding: spacing.s }}>{children}</View>;
}

export const FirstGeneration: StoryObj = {
  render: () => (
    <Page>
      {cards.map((card, index) => {
        // A card without a first-generation look is left out, so this story may show fewer cards
        // than the next one.
        const look = describeFinancialCard(card, context);
        return look && <FinancialCard key={String(index)} card={card} look={look} />;
      })}
    </Page>
  ),
};

export const SecondGeneration: StoryObj = {
  render: () => (
    <Page>
      {cards.map((card, index) => (
        <ProductCard key={String(index)} card={card} look={describeProductCard(card, context)} />
      ))}
    </Page>
  ),
};

/**
 * CardsView has its own picture for both states, so no cards are passed: shimmers while loading,
 * one error card after the failure.
 */
export const Waiting: StoryObj = {
  render: () => (
    <Page>
      <CardsView direction="horizontal" status="loading" cards={[]} />
      <CardsView direction="horizontal" status="failed" cards={[]} />
    </Page>
  ),
};

/**
 * The first header carries facts, the second instalments: 12 of 12 paid goes with a full ring,
 * share 1, drawn as disabled.
 */
export const ScreenHeaders: StoryObj = {
  render: () => (
    <>
      <FinProductHeader
        picture={<ProductRing product="creditCard" share={0.6} isDisabled={false} />}
        figure={{ label: 'Hạn mức khả dụng', value: '4.650.000 ₫' }}
        facts={[
          { label: 'Ngày đến hạn', value: '13/01/2027' },
          { label: 'Tổng hạn mức', value: '20.000.000 ₫' },
        ]}
      />
      <FinProductHeader
        picture={<ProductRing product="cash" share={1} isDisabled />}
        figure={{ label: 'Số tiền đến hạn', value: '0 ₫' }}
        instalments={{
          paid: 12,
          total: 12,
          progressText: '12 trên 12 kỳ đã thanh toán',
          completedText: 'Hoàn thành',
        }}
      />
    </>
  ),
};
