/** A card of a card contract. What the back-end leaves out is empty or false. */
export interface CardInfo {
  /** The card's identifier. */
  readonly pcid: string;
  /** Masked but for its last digits. */
  readonly cardNumber: string;
  readonly cardEmbossName: string;
  /** The card's product: "N1". */
  readonly cardTypeId: string;
  readonly cardTypeDescr: string;
  readonly cardStatus: string;
  readonly cardChipStatus: string;
  readonly validTo: string;
  readonly blockTypes: readonly string[];
  readonly isVirtualCard: boolean;
  readonly onlinePurchaseAllowed: boolean;
  readonly ecommerceAllowed: boolean;
  /** Whether it pays on the internet: "ON". Empty where the back-end doesn't know. */
  readonly ecommerceChip: string;
  readonly lastPinChangeRequestDate: string;
  readonly allowedActions: readonly string[];
  /** The customer has guessed its last digits too often. */
  readonly maxAttempts: boolean;
  readonly plastics: readonly CardPlastic[];
}

/** Limits and PINs know a card by its number alone. */
export const isCardId = (pcid: string): boolean => /^\d+$/.test(pcid);

/** One of the plastic cards that were issued for a card. */
interface CardPlastic {
  readonly status: string;
  readonly validTo: string;
}

/** In the order in which they count where a card is blocked for several reasons. */
const blocks = {
  PARTIALKYC: 'partialkycBlock',
  COLLECTION: 'collectionBlock',
  BANK: 'bankBlock',
  FRAUD: 'customerFraudBlock',
  STOLEN: 'stolenBlock',
  LOST: 'lostBlock',
  DETAIN: 'detainBlock',
  CUSTOMER: 'customerBlock',
} as const;

const states = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  RENEWED: 'renewed',
  CANCELLED: 'cancelled',
} as const;

export type CardState =
  | (typeof states)[keyof typeof states]
  | (typeof blocks)[keyof typeof blocks]
  | 'permanentBlock'
  | 'otherBlock'
  | 'unknown';

export function cardStateOf({ cardStatus, blockTypes }: CardInfo): CardState {
  if (cardStatus !== 'BLOCKED') return find(states, cardStatus) ?? 'unknown';
  if (blockTypes.length === 0) return 'permanentBlock';
  return Object.entries(blocks).find(([reason]) => blockTypes.includes(reason))?.[1] ?? 'otherBlock';
}

const chipStatuses = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  BLOCKED: 'blocked',
  EXPIRED: 'expired',
  CANCELLED: 'cancelled',
} as const;
type CardChipStatus = (typeof chipStatuses)[keyof typeof chipStatuses] | 'unknown';

export const cardChipStatusOf = ({ cardChipStatus }: CardInfo): CardChipStatus =>
  find(chipStatuses, cardChipStatus) ?? 'unknown';

/** What the back-end allows with some cards only. */
type AllowedAction = 'CardActivation' | 'CardReplacement' | 'CardRenewSamePan' | 'CardUnblockKYCLimitation';

export const isAllowed = ({ allowedActions }: CardInfo, action: AllowedAction) =>
  allowedActions.includes(action);

/** Whether the way of the plastic card to the customer can be followed. */
export const isDeliveryTracked = (card: CardInfo) =>
  !card.isVirtualCard && isAllowed(card, 'CardActivation') && card.cardTypeId !== 'N1';

export const hasDailyLimits = ({ cardTypeId }: CardInfo) =>
  ['N1', 'N2', 'N5', 'V3', 'V7'].includes(cardTypeId);

const ecommerceStates = {
  ON: 'on',
  OFF: 'off',
  ALERT_ON: 'turningOnFailed',
  ALERT_OFF: 'turningOffFailed',
} as const;
/** `unknown` to the back-end, or another word of its own. */
type EcommerceState = (typeof ecommerceStates)[keyof typeof ecommerceStates] | 'unknown' | 'other';

/** Whether the card pays on the internet. */
export const ecommerceStateOf = ({ ecommerceChip }: CardInfo): EcommerceState =>
  find(ecommerceStates, ecommerceChip) ?? (ecommerceChip ? 'other' : 'unknown');

export type SwitchableEcommerce = Exclude<EcommerceState, 'other'>;

/** The same, where its holder can do something about it. */
export function switchableEcommerceOf(card: CardInfo): SwitchableEcommerce | undefined {
  const state = ecommerceStateOf(card);
  return cardStateOf(card) === 'active' && state !== 'other' ? state : undefined;
}

function find<V>(values: Readonly<Record<string, V>>, word: string): V | undefined {
  return Object.hasOwn(values, word) ? values[word] : undefined;
}
