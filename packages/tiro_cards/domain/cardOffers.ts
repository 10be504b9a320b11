/*
 * Decides from a card's state, its other traits and the feature flags what its holder may do with
 * it and which step is due. offersOf filters the table of offers, so another offer needs no more
 * than an entry there. nextStepsOf has rules of its own and shares isRenewed with outside callers.
 * Both are handed the flag check as a function and read no flags themselves.
 */
import type { FeatureFlagKey } from 'sarvo_shared_core';
import {
  type CardInfo,
  type CardState,
  cardStateOf,
  hasDailyLimits,
  isAllowed,
  isDeliveryTracked,
} from './CardInfo.ts';

interface Offer {
  readonly states: readonly CardState[];
  /** Whether cards that are otherwise alike have it too. */
  readonly isFor?: (card: CardInfo) => boolean;
  readonly flag?: FeatureFlagKey;
  /** Of virtual cards, where they have another. */
  readonly virtualFlag?: FeatureFlagKey;
}

const inUse = ['active', 'bankBlock', 'customerBlock', 'collectionBlock'] as const;

/** What holders can do with a card, in the order in which they are offered it. */
const offers = {
  useAbroad: {
    states: ['active'],
    isFor: (card) => isAllowed(card, 'CardUnblockKYCLimitation'),
    flag: 'f_60343_cir17_entry_points',
  },
  reveal: {
    states: [...inUse, 'otherBlock'],
    flag: 'f_55362_physical_card_pan_view',
    virtualFlag: 'f_31052_card_pan_view',
  },
  changePin: { states: inUse, isFor: (card) => !card.isVirtualCard, flag: 'f_39291_card_pin_change' },
  switchEcommerce: { states: inUse },
  block: { states: ['active'], flag: 'f_22400_card_block', virtualFlag: 'f_42670_card_block_vcc' },
  unblock: {
    states: ['bankBlock', 'customerBlock', 'collectionBlock', 'otherBlock'],
    flag: 'f_28613_card_unblock',
    virtualFlag: 'f_42671_card_unblock_vcc',
  },
  setLimits: {
    states: ['active', 'customerBlock'],
    isFor: hasDailyLimits,
    flag: 'f_70510_card_spending_limit',
  },
  replace: {
    states: ['active', 'lostBlock', 'stolenBlock', 'detainBlock'],
    flag: 'f_23476_replace_card',
    virtualFlag: 'f_31055_physical_card_issue',
  },
} as const satisfies Record<string, Offer>;

export type CardOffer = keyof typeof offers;

type IsEnabled = (flag: FeatureFlagKey) => boolean;

export function offersOf(card: CardInfo, isEnabled: IsEnabled): readonly CardOffer[] {
  const state = cardStateOf(card);
  // Entries come in the order in which the table is written, which keeps the promised order. The
  // cast brings back the names and gives each entry the optional fields.
  return (Object.entries(offers) as [CardOffer, Offer][])
    .filter(([, { states, isFor, flag, virtualFlag = flag }]) => {
      // Without a virtualFlag, flag counts for virtual cards too: setLimits has one flag for both
      // kinds, while block has two.
      const own = card.isVirtualCard ? virtualFlag : flag;
      // An offer without a flag, such as switchEcommerce, depends on state and isFor alone.
      return states.includes(state) && (!isFor || isFor(card)) && (!own || isEnabled(own));
    })
    .map(([name]) => name);
}

/** What most likely comes next: it has a button of its own. */
export type CardStep = 'activate' | 'trackDelivery' | 'callService';

export function nextStepsOf(card: CardInfo, isEnabled: IsEnabled): readonly CardStep[] {
  const state = cardStateOf(card);
  // These two states rule out the other steps, whatever the flags say.
  if (state === 'partialkycBlock' || state === 'customerFraudBlock') return ['callService'];
  const isNew = state === 'inactive';
  // isDeliveryTracked is asked only once a card is no longer inactive.
  const isOnItsWay = isNew ? !card.isVirtualCard && card.cardTypeId !== 'N1' : isDeliveryTracked(card);
  const steps: Record<Exclude<CardStep, 'callService'>, boolean> = {
    activate: isNew || isRenewed(card),
    trackDelivery:
      ['inactive', 'active', 'renewed'].includes(state) &&
      isOnItsWay &&
      isEnabled('f_55366_card_delivery_tracking'),
  };
  // This list, not the record above, sets the order of the steps.
  return (['activate', 'trackDelivery'] as const).filter((step) => steps[step]);
}

/** A new card takes its place. */
export function isRenewed(card: CardInfo): boolean {
  const state = cardStateOf(card);
  return state === 'renewed' || (state === 'active' && isAllowed(card, 'CardRenewSamePan'));
}
