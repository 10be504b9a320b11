/*
 * Shows the points screens in Storybook with fixed samples, without a repository or navigation.
 * Most stories draw the view below a screen and pass it loaded content and callbacks that do
 * nothing. Where a view needs state to respond, as for the period or the amount, a small wrapper
 * component keeps it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { ok } from 'neverthrow';
import { useState } from 'react';
import { PagedList } from 'sarvo_bloc';
import { parseDateTime } from 'sarvo_shared_core';
import { type CardTransaction, redemptionOf } from '../../domain/CardTransaction.ts';
import type { TransactionsPeriod } from '../../domain/TransactionsPeriod.ts';
import type { LoyaltyOverview } from '../../infrastructure/loyaltyRepository.ts';
import { LoyaltySectionView } from '../dashboard/LoyaltySection.tsx';
import { LoyalOverviewView } from './LoyalOverviewView.tsx';
import { RedeemPointsSuccessScreen } from './RedeemPointsSuccessScreen.tsx';
import { RedeemPointsView } from './RedeemPointsView.tsx';
import { TransactionDetailsScreen } from './TransactionDetailsScreen.tsx';
import { TransactionsView } from './TransactionsView.tsx';

const meta = { title: 'Screens/Loyalty points', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
/**
 * Content that has finished loading without an error; the stories add a value and override single
 * fields.
 */
const loaded = { isLoading: false, isError: false, reload: act };
const at = parseDateTime('2026-11-20 09:30:00');
/**
 * Used both as the latest spending in the overview and as the result on the success page.
 */
const redeemed = redemptionOf(120_000, at);
/**
 * A purchase of 640,000 that earned 640 points.
 */
const bought: CardTransaction = {
  id: '1',
  place: 0,
  kind: 'earning',
  points: 640,
  at,
  eventType: 'POS_CNP',
  eventAmount: 640_000,
};

/**
 * Only the balance and the two lists vary, which are what the layout of the overview depends on
 * here.
 */
const overviewOf = (available: number, latest: LoyaltyOverview['latest']): StoryObj => ({
  render: () => (
    <LoyalOverviewView
      overview={{ ...loaded, value: { available, latest } }}
      canRedeem
      onRedeem={act}
      onTips={act}
      onAll={act}
    />
  ),
});

export const Overview = overviewOf(254_940, { earning: [bought], spending: [redeemed] });
/**
 * Empty lists show their notes without a button, and a balance of 0 turns the footer into the tips
 * button.
 */
export const NoPoints = overviewOf(0, { earning: [], spending: [] });
/**
 * Undefined stands for lists that failed to load, so each section offers to try again while the
 * balance still shows.
 */
export const HalfLoaded = overviewOf(254_940, { earning: undefined, spending: undefined });

/**
 * Opens a real PagedList with a single page. Marking that page as the last tells the list that
 * nothing follows it.
 */
const listOf = (items: readonly CardTransaction[]) => {
  const list = new PagedList<CardTransaction>();
  void list.open(async () => ok({ items, isLast: true }));
  return list;
};

function Transactions({ of }: { readonly of: readonly CardTransaction[] }) {
  // The initializer runs once per mount, so choosing a period draws the component again without
  // building and opening a new list.
  const [list] = useState(() => listOf(of));
  const [period, setPeriod] = useState<TransactionsPeriod>();
  // Choosing a range takes one month from the sample's day instead of asking for dates.
  const day = at.toPlainDate();
  return (
    <TransactionsView
      kind="earning"
      period={period}
      list={list}
      onPeriod={setPeriod}
      onChooseRange={() => setPeriod({ start: day, end: day.add({ months: 1 }) })}
    />
  );
}

/**
 * The second entry takes the 640 points back, which shows how a negative number looks among earned
 * points.
 */
export const Earned: StoryObj = {
  render: () => (
    <Transactions of={[bought, { ...bought, id: '2', points: -640, eventType: 'CHARGE_BACK' }]} />
  ),
};
export const NothingFound: StoryObj = { render: () => <Transactions of={[]} /> };
export const Details: StoryObj = { render: () => <TransactionDetailsScreen transaction={bought} /> };

function Redemption({
  available,
  isSending = false,
}: {
  readonly available: number;
  readonly isSending?: boolean;
}) {
  // Kept here so that the view responds to changes; the balance doesn't limit it in this wrapper.
  const [amount, setAmount] = useState(100_000);
  return (
    <RedeemPointsView
      available={available}
      amount={amount}
      isSending={isSending}
      onAmountChanged={setAmount}
      onTerms={act}
      onConfirm={act}
    />
  );
}

export const Redeem: StoryObj = { render: () => <Redemption available={254_940} /> };
/**
 * A balance only 999 points above the starting amount of 100,000.
 */
export const RedeemAll: StoryObj = { render: () => <Redemption available={100_999} /> };
export const Redeeming: StoryObj = { render: () => <Redemption available={254_940} isSending /> };
export const Redeemed: StoryObj = { render: () => <RedeemPointsSuccessScreen transaction={redeemed} /> };

/**
 * The section once with a balance and once while it is still loading without one.
 */
export const OnTheAccountsPage: StoryObj = {
  render: () => (
    <>
      <LoyaltySectionView points={{ ...loaded, value: 254_940 }} onTap={act} />
      <LoyaltySectionView points={{ ...loaded, value: undefined, isLoading: true }} onTap={act} />
    </>
  ),
};
