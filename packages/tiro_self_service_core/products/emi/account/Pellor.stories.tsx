/*
 * Shows the Pellor card views in Storybook with made-up content, one story for each state worth
 * looking at. The account helper turns a few changed fields into a story of PellorView, while
 * EarlierLook feeds the same content to EarlierPellorView. The callbacks do nothing, so the
 * stories cover looks and not navigation.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { ScrollView, View } from 'react-native';
import { parseDateTime } from 'sarvo_shared_core';
import type { EmiCardOverviewDetail, EmiHistoryItem } from '../EmiAccount.ts';
// It has their pictures.
import '../../products.ts';
import { EarlierPellorView } from './EarlierPellorView.tsx';
import { PellorView } from './PellorView.tsx';

const meta = { title: 'Screens/Pellor card', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Stands in for each handler, so that taps in a story have no effect.
 */
const act = () => {};
const on = {
  onRepay: act,
  onStatements: act,
  onDocuments: act,
  onHistory: act,
  onToggle: act,
  onRemind: act,
  // The openers are called with a transaction while rendering and must return the tap handler,
  // hence a function that gives back act and not act itself.
  purchaseOpener: () => act,
  planOpener: () => act,
};
const date = parseDateTime('2026-12-26T08:00:00');
const purchase = { date, currency: 'INR', isPlanOff: false };
/**
 * The second purchase has no title and no instalments, which shows the row with the least it can
 * hold.
 */
const latest: readonly EmiHistoryItem[] = [
  { ...purchase, id: '7', amount: new Decimal(8990), title: 'Máy giặt', isInInstalments: true },
  { ...purchase, id: '6', amount: new Decimal(899), isInInstalments: false },
];

/**
 * The changes are spread last, so even an explicit undefined wins: nextDueDate set to undefined
 * removes the date. The default figures add up, 20,000 available and 40,000 used making 60,000. A
 * signed card also loses its transactions and counts as unused.
 */
const contentOf = (changes: Partial<EmiCardOverviewDetail>) => ({
  account: {
    availableLimit: new Decimal(20_000),
    limitUsed: new Decimal(40_000),
    totalLimit: new Decimal(60_000),
    nextDueDate: date,
    nextInstallmentValue: new Decimal(4990),
    nextInstallmentStatus: 'upcoming',
    currency: 'INR',
    overduePaymentAlert: false,
    isBlocked: false,
    isTerminated: false,
    contractStatus: 'active',
    ...changes,
  } as const,
  latest: changes.contractStatus === 'signed' ? [] : latest,
  isUsed: changes.contractStatus !== 'signed',
});

const account = (changes: Partial<EmiCardOverviewDetail> = {}): StoryObj => ({
  render: () => (
    <ScrollView tabIndex={0} style={{ backgroundColor: 'white' }}>
      <PellorView content={contentOf(changes)} on={on} />
    </ScrollView>
  ),
});

export const InUse = account();
/**
 * The status remains active here, so the header, the figures and the next instalment stay visible
 * beside the alerts.
 */
export const Late = account({ overduePaymentAlert: true, isBlocked: true });
/**
 * The instalment value of 4990 is still in the content, but PellorView leaves it out for a signed
 * card.
 */
export const Signed = account({ contractStatus: 'signed', nextDueDate: undefined });
/**
 * Still counts as used, so its transactions and the way to the full history remain.
 */
export const Finished = account({ contractStatus: 'finished', nextDueDate: undefined });
/**
 * Stands in a box of fixed height and not in a ScrollView, since this view brings a scrollable of
 * its own.
 */
export const EarlierLook: StoryObj = {
  render: () => (
    <View style={{ height: 760 }}>
      <EarlierPellorView content={contentOf({})} on={on} />
    </View>
  ),
};
