import { Failure } from 'sarvo_shared_core';

const common = {
  85: 'accountNotFound',
  400: 'badRequest',
  401: 'unauthorized',
  404: 'contractNotFound',
  500: 'systemError',
  5000: 'systemBusy',
} as const;

const card = { ...common, 74: 'cardNotFound', 83: 'validationError' } as const;

const actions = {
  ...card,
  1: 'otpInvalid',
  72: 'invalidCardActionType',
  73: 'contractStatusInvalid',
  75: 'cardStatusInvalidToActivate',
  76: 'cardStatusInvalidToBlock',
  78: 'invalidCardStatus',
  79: 'hardCheckFailed',
  80: 'errorCardOperation',
  81: 'invalidBlockType',
  82: 'cardStatusInvalidToUnblock',
  90: 'serviceNotFound',
  91: 'invalidCardType',
  92: 'otherError',
  98: 'invalidCardStatusToReplaceCard',
  99: 'cardInRenewInterval',
  100: 'inActiveCard',
} as const;

/** What the back-end's codes mean. That depends on the call: a code that isn't listed for it is `unexpected`. */
export const cardCodes = {
  common,
  card,
  actions,
  ecommerce: {
    ...actions,
    93: 'invalidCardStatusToTurnOnEcommerce',
    94: 'invalidCardStatusToTurnOffEcommerce',
    95: 'notSupportEcommerceTransaction',
    96: 'alreadyEnabledEcommerceStatus',
    97: 'alreadyDisabledEcommerceStatus',
  },
  redemption: {
    ...actions,
    // These two say no more of an order than a code that nobody knows.
    80: 'unexpected',
    92: 'unexpected',
    84: 'invalidInputAttribute',
    86: 'notEnoughAvailableBalance',
    87: 'notMultipleOfRedeemingStep',
    88: 'lessThanMinimumRedeemPoints',
    89: 'invalidRewardPointsStatus',
  },
  /** The check of what the customer has typed off the card. */
  validation: { 109: 'invalidCardNumberToActivateCard', 110: 'invalidValidToToActivateCard' },
} as const;

type Names<T> = T extends unknown ? T[keyof T] : never;
export type CardFailure = Failure<Names<(typeof cardCodes)[keyof typeof cardCodes]> | 'unexpected'>;

export const toCardFailure = (
  codes: Readonly<Record<number, CardFailure['case']>>,
  code: number | undefined,
): CardFailure => Failure(codes[code ?? Number.NaN] ?? 'unexpected');
