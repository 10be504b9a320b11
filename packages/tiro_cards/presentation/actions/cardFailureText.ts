/*
 * Finds the text for a refusal by going from the narrow to the wide: first the action's row in
 * `own`, then `common`, then "tiroCardsUnexpectedError". So `cardNotFound` on "block" is found in
 * `common`, while `unexpected` is in neither and gets the last. The tables hold keys rather than
 * wording, which is read from `texts` only when a failure is told.
 */
import type { TextKey } from 'sarvo_l10n';
import type { CardFailure } from '../../domain/CardFailure.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';

/**
 * Each needs a row in `own`, or the code doesn't compile. A row may be empty, as for "setLimit",
 * which then relies on `common` alone.
 */
export type CardAction =
  | 'activate'
  | 'block'
  | 'unblock'
  | 'turnOnEcommerce'
  | 'turnOffEcommerce'
  | 'replace'
  | 'issuePhysicalCard'
  | 'redeemPoints'
  | 'reveal'
  | 'setLimit';

type TextName = TextKey<typeof texts>;
/**
 * Partial, so that a case may be left out of a table and fall through to the next one.
 */
type Texts = Partial<Record<CardFailure['case'], TextName>>;

/** What a refusal means whatever was to be done. Those that stand nowhere are "undefined". */
const common: Texts = {
  otpInvalid: 'tiroCardsOtpValidationFailed',
  cardNotFound: 'tiroCardsCardNotFound',
  cardStatusInvalidToActivate: 'tiroCardsCardCannotCurrentlyActivated',
  cardStatusInvalidToBlock: 'tiroCardsBlockCardStatusInvalidToBlock',
  cardStatusInvalidToUnblock: 'tiroCardsUnblockCardStatusInvalidToUnblock',
  hardCheckFailed: 'tiroCardsInvalidCardAction',
  validationError: 'tiroCardsSystemValidationError',
  cardInRenewInterval: 'tiroCardsCardInRenewal',
  badRequest: 'tiroCardsTechnicalProblems',
  unauthorized: 'tiroCardsTechnicalProblems',
  contractNotFound: 'tiroCardsTechnicalProblems',
  systemError: 'tiroCardsTechnicalProblems',
  systemBusy: 'tiroCardsTechnicalProblems',
};

/** The same word for what the back-end tells apart. */
const notAllowed = (text: TextName): Texts => ({
  invalidCardActionType: text,
  errorCardOperation: text,
  invalidBlockType: text,
  hardCheckFailed: text,
});

/**
 * Its `validationError` takes precedence over the one in `common`: for these two actions it tells
 * of technical problems, not of a failed validation.
 */
const ecommerce: Texts = {
  invalidCardStatusToTurnOnEcommerce: 'tiroCardsInvalidCardStatusToTurnOnEcommerce',
  invalidCardStatusToTurnOffEcommerce: 'tiroCardsInvalidCardStatusToTurnOffEcommerce',
  alreadyEnabledEcommerceStatus: 'tiroCardsAlreadyEnabledEcommerceStatus',
  alreadyDisabledEcommerceStatus: 'tiroCardsAlreadyDisabledEcommerceStatus',
  validationError: 'tiroCardsTechnicalProblems',
};

/**
 * Where a row refines `notAllowed`, the spread has to come first, as the later key wins.
 * "activate" takes four cases from it and then replaces `hardCheckFailed`, which thus gives
 * "tiroCardsCardIneligibleActivate", while `invalidBlockType` keeps the shared text. With the
 * spread last, the special text would be lost. Rows without `notAllowed`, such as "redeemPoints",
 * get the `hardCheckFailed` of `common`.
 */
const own: Readonly<Record<CardAction, Texts>> = {
  activate: {
    ...notAllowed('tiroCardsActivateInvalidCardActionType'),
    hardCheckFailed: 'tiroCardsCardIneligibleActivate',
    contractStatusInvalid: 'tiroCardsActivateInvaildContractStatus',
    invalidCardStatus: 'tiroCardsCardCannotCurrentlyActivated',
  },
  block: notAllowed('tiroCardsCannotBlockCardAtTheMoment'),
  unblock: notAllowed('tiroCardsCannotUnblockCardAtTheMoment'),
  turnOnEcommerce: { ...ecommerce, ...notAllowed('tiroCardsECommerceInvalidActionToOn') },
  turnOffEcommerce: { ...ecommerce, ...notAllowed('tiroCardsECommerceInvalidActionToOff') },
  replace: {
    ...notAllowed('tiroCardsInvalidCardAction'),
    invalidCardStatus: 'tiroCardsCurrentIneligibleReplacement',
    invalidCardStatusToReplaceCard: 'tiroCardsCardIneligibleReplacement',
    inActiveCard: 'tiroCardsCardIneligibleReplacement',
    serviceNotFound: 'tiroCardsCannotRequestReplacement',
    invalidCardType: 'tiroCardsCannotRequestReplacement',
    otherError: 'tiroCardsCannotRequestReplacement',
  },
  issuePhysicalCard: {
    ...notAllowed('tiroCardsInvalidCardAction'),
    invalidCardStatus: 'tiroCardsPhysicalCardIssuanceInvalidCardStatus',
    invalidCardStatusToReplaceCard: 'tiroCardsPhysicalCardIssuanceInvalidCardStatusToReplace',
    inActiveCard: 'tiroCardsPhysicalCardIssuanceInvalidCardStatusToReplace',
    serviceNotFound: 'tiroCardsPhysicalCardIssuanceInvalidCardType',
    invalidCardType: 'tiroCardsPhysicalCardIssuanceInvalidCardType',
    otherError: 'tiroCardsPhysicalCardIssuanceInvalidCardType',
  },
  redeemPoints: {
    notEnoughAvailableBalance: 'tiroCardsLoyaltyNotEnoughPoints',
    notMultipleOfRedeemingStep: 'tiroCardsLoyaltyNotMultipleOfStep',
    lessThanMinimumRedeemPoints: 'tiroCardsLoyaltyLessThanMinimumPoints',
    invalidRewardPointsStatus: 'tiroCardsLoyaltyInvalidRewardPoints',
  },
  reveal: { unexpected: 'tiroCardsSystemOccursProblem' },
  setLimit: {},
};

/** Why something could not be done with a card. */
export const cardFailureText = ({ case: name }: CardFailure, action: CardAction): string =>
  texts[own[action][name] ?? common[name] ?? 'tiroCardsUnexpectedError'];
