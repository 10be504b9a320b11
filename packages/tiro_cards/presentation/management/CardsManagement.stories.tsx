/*
 * Shows the card management page and the cards section of the accounts page in their various
 * states, without a back end. The sample cards go through the real `toCard`, `offersOf` and
 * `nextStepsOf`, so the stories follow the rules of the app. Selecting a card works, as `Screen`
 * keeps the selection; the other callbacks do nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import type { CardInfoDto } from 'selfcareapi/cardContracts';
import { nextStepsOf, offersOf } from '../../domain/cardOffers.ts';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardsSectionView } from '../dashboard/CardsSection.tsx';
import { CardsManagementView } from './CardsManagementView.tsx';

const meta = { title: 'Screens/Cards', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
const blocked = { cardStatus: 'BLOCKED', cardChipStatus: 'BLOCKED' };
const allowedActions = ['CardActivation', 'CardRenewSamePan', 'CardReplacement', 'CardUnblockKYCLimitation'];
/**
 * Each entry holds only what sets its state apart; the rest is filled in below.
 */
const states: readonly CardInfoDto[] = [
  { cardStatus: 'ACTIVE' },
  { cardStatus: 'ACTIVE', isVirtualCard: true, ecommerceChip: 'ALERT_ON' },
  { cardStatus: 'ACTIVE', allowedActions },
  { cardStatus: 'INACTIVE' },
  { cardStatus: 'RENEWED', cardChipStatus: 'EXPIRED', allowedActions },
  { ...blocked, blockTypes: ['CUSTOMER'] },
  { ...blocked, blockTypes: ['FRAUD'] },
];
/**
 * The state is spread last, so it wins over the defaults. The renewed card thus keeps its
 * `EXPIRED` chip, while an entry without a chip status copies its card status. The index gives
 * each card its own `pcid` and last digit, which keeps the numbers equally long for up to ten
 * states.
 */
const cards = states.map((state, index) =>
  toCard({
    pcid: String(index),
    cardNumber: `5200********401${index}`,
    cardEmbossName: 'DO QUANG MINH',
    cardTypeId: 'N2',
    cardChipStatus: state.cardStatus,
    ecommerceChip: 'ON',
    validTo: '2029-08-31',
    ...state,
  }),
);

interface ScreenProps {
  /**
   * Undefined stands for cards that failed to load, an empty list for a customer who has none.
   */
  readonly of?: typeof cards | undefined;
  readonly isRevealed?: boolean;
  readonly isBusy?: boolean;
}

function Screen({ of, isRevealed, isBusy = false }: ScreenProps) {
  // The first card is in front at the start. With no cards this is undefined, and offers and steps
  // are then left empty.
  const [selected, select] = useState(of?.[0]);
  // The revealed secrets carry `pcid` 0, that of the first card, so they belong to the card in
  // front when the story opens.
  return (
    <CardsManagementView
      cards={{ value: of, isLoading: false, isError: of === undefined, reload: act }}
      card={selected}
      offers={selected ? offersOf(selected, () => true) : []}
      steps={selected ? nextStepsOf(selected, () => true) : []}
      secrets={isRevealed ? { pcid: '0', number: '5200001234564010', cvv: '118' } : undefined}
      isBusy={isBusy}
      onSelected={select}
      onAction={act}
      onCopy={act}
      onOutOfSight={act}
    />
  );
}

export const InEveryState: StoryObj = { render: () => <Screen of={cards} /> };
export const Revealed: StoryObj = { render: () => <Screen of={cards} isRevealed /> };
export const Busy: StoryObj = { render: () => <Screen of={cards} isBusy /> };
export const None: StoryObj = { render: () => <Screen of={[]} /> };
export const Failed: StoryObj = { render: () => <Screen /> };

/**
 * Neither loading nor failed; the entries below spread it first and then override what differs.
 */
const section = { isLoading: false, isError: false, reload: act };

/**
 * From top to bottom: cards, no cards, a failure and loading.
 */
export const OnTheAccountsPage: StoryObj = {
  render: () => (
    <>
      <CardsSectionView cards={{ ...section, value: cards }} onAll={act} onCard={act} />
      <CardsSectionView cards={{ ...section, value: [] }} onAll={act} onCard={act} />
      <CardsSectionView cards={{ ...section, value: undefined, isError: true }} onAll={act} onCard={act} />
      <CardsSectionView cards={{ ...section, value: undefined, isLoading: true }} onAll={act} onCard={act} />
    </>
  ),
};
