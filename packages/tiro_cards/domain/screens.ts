/*
 * Lists the screens of the card package and ties each to the type of its arguments. The argument
 * types build on ScreenArguments, and CardsScreens passes them to screen together with the
 * screen's name. Each key in that table equals the name given to screen, so the two change
 * together. Many screens share one argument type, so a field added to CardArguments is asked of
 * everyone who opens any of them.
 */
import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { CardInfo, CardState } from './CardInfo.ts';
import type { CardTransaction, PointsKind } from './CardTransaction.ts';
import type { SetLimit, SettableLimit, SpendingLimit } from './SpendingLimit.ts';

/** Most screens are about one card. Arguments stay in memory: none of this gets into an address. */
export interface CardArguments extends ScreenArguments {
  /**
   * CardRepository finds a card by contractNumber and pcid together, except for its limits, so the
   * contract travels along with the card.
   */
  readonly contractNumber: string;
  /**
   * Nothing here refreshes it. Calls such as blockCard report success without data, so whoever
   * needs the new state has to read the cards again.
   */
  readonly card: CardInfo;
}

/**
 * One screen, CardsActivationPinScreen, takes these for both rounds: without firstPin it is the
 * first entry, with it the repetition. The explicit undefined lets callers pass the field on even
 * when it is empty, also under exactOptionalPropertyTypes.
 */
export interface PinArguments extends CardArguments {
  /** The PIN to be entered once more. */
  readonly firstPin?: string | undefined;
}

/**
 * Shared by the result screens for replaced plastic and virtual cards. It doesn't extend
 * CardArguments, so these screens get no contract number.
 */
export interface OrderedCardArguments extends ScreenArguments {
  /** The card that the new one takes the place of. */
  readonly card: CardInfo;
  /**
   * replaceCard gives back no data on success, so the result screen has to be told what was
   * chosen.
   */
  readonly cancelsNow: boolean;
}

/**
 * Four screens share this shape: amounts for ATM, POS and CNP, and usage for ATM.
 */
export interface SetLimitArguments extends ScreenArguments {
  /**
   * Limits are asked for by this number alone, without the contract. It has to consist of digits:
   * the repository answers "12a" with a failure and sends no request.
   */
  readonly pcid: string;
  /**
   * The type argument narrows this to the kinds of limit in SettableLimit.
   */
  readonly limit: SpendingLimit<SettableLimit>;
  /** What can be spent in a day altogether. */
  readonly total: number | undefined;
}

/**
 * Both fields are required, so nobody can open the list without saying which kind of points is
 * meant.
 */
export interface TransactionsArguments extends ScreenArguments {
  readonly contractNumber: string;
  readonly transactionType: PointsKind;
}

/**
 * The number is fixed when the screen opens and doesn't follow later changes to the points.
 */
export interface RedeemPointsArguments extends ScreenArguments {
  readonly contractNumber: string;
  /** What the customer has seen of their points. */
  readonly available: number;
}

/**
 * Carries the whole transaction, not a key to look it up by. The details of a transaction and the
 * success of a redemption both use it.
 */
type TransactionArguments = ScreenArguments & { readonly transaction: CardTransaction };

/**
 * SetLimit is also what addSpendingLimit returns, so its result can be passed straight on. The
 * value is the one in the reply, or 0 where the reply has none.
 */
type LimitSetArguments = ScreenArguments & { readonly limit: SetLimit };

/**
 * Binds the package's name once, so that the entries below give only their own.
 */
const screen = screensOf('TiroCards');

/** Those that only this package opens. */
export const CardsScreens = {
  CardBlockedDeadEndScreen: screen<ScreenArguments & { readonly cardState: CardState }>(
    'CardBlockedDeadEndScreen',
  ),
  /** Where a link leads whose contract can't be used. */
  CardEvoucherValidationErrorScreen: screen<ScreenArguments & { readonly notValidContract: boolean }>(
    'CardEvoucherValidationErrorScreen',
  ),
  PdfViewerScreen: screen<ScreenArguments & { readonly title: string; readonly url: string }>(
    'PdfViewerScreen',
  ),
  ECommerceSuccessfullyResultScreen: screen<ScreenArguments & { readonly isTurnedOff: boolean }>(
    'ECommerceSuccessfullyResultScreen',
  ),

  CardsActivationIntroScreen: screen<CardArguments>('CardsActivationIntroScreen'),
  CardsVccActivationIntroScreen: screen<CardArguments>('CardsVccActivationIntroScreen'),
  CardsActivationIntroRenewScreen: screen<CardArguments>('CardsActivationIntroRenewScreen'),
  CardsActivationScreen: screen<CardArguments>('CardsActivationScreen'),
  CardsActivationRenewScreen: screen<CardArguments>('CardsActivationRenewScreen'),
  CardsActivationMaxAttemptScreen: screen('CardsActivationMaxAttemptScreen'),
  CardsActivationNotAllowedScreen: screen('CardsActivationNotAllowedScreen'),
  CardsActivationMaxAttemptRenewScreen: screen('CardsActivationMaxAttemptRenewScreen'),
  CardsActivationMaxAttemptCallServiceScreen: screen('CardsActivationMaxAttemptCallServiceScreen'),
  ActivationResultScreen: screen<CardArguments>('ActivationResultScreen'),
  CardsVccActivationResultScreen: screen<CardArguments>('CardsVccActivationResultScreen'),
  CardsActivationPinScreen: screen<PinArguments, boolean>('CardsActivationPinScreen'),
  CardsActivationPinSuccessScreen: screen<CardArguments>('CardsActivationPinSuccessScreen'),

  CardsSpendingLimitIntroScreen: screen<CardArguments>('CardsSpendingLimitIntroScreen'),
  CardsLimitScreen: screen<ScreenArguments & { readonly pcid: string }>('CardsLimitScreen'),
  SetAtmAmountLimitScreen: screen<SetLimitArguments>('SetAtmAmountLimitScreen'),
  SetPosAmountLimitScreen: screen<SetLimitArguments>('SetPosAmountLimitScreen'),
  SetCnpAmountLimitScreen: screen<SetLimitArguments>('SetCnpAmountLimitScreen'),
  SetAtmUsageLimitScreen: screen<SetLimitArguments>('SetAtmUsageLimitScreen'),
  CardsSetLimitATMSuccessScreen: screen<LimitSetArguments>('CardsSetLimitATMSuccessScreen'),
  CardsSetLimitPOSSuccessScreen: screen<LimitSetArguments>('CardsSetLimitPOSSuccessScreen'),
  CardsSetLimitCNPSuccessScreen: screen<LimitSetArguments>('CardsSetLimitCNPSuccessScreen'),

  CardsDeliveryTrackingScreen: screen<CardArguments>('CardsDeliveryTrackingScreen'),
  CRChooseCancelOptionScreen: screen<CardArguments>('CRChooseCancelOptionScreen'),
  CardsReplacementResultScreen: screen<OrderedCardArguments>('CardsReplacementResultScreen'),
  PhysicalCardIssuanceScreen: screen<CardArguments>('PhysicalCardIssuanceScreen'),
  CardReplacementScreen: screen<CardArguments>('CardReplacementScreen'),
  VirtualCardReplacementResultScreen: screen<OrderedCardArguments>('VirtualCardReplacementResultScreen'),

  KycIntroScreen: screen<CardArguments>('KycIntroScreen'),
  KycGuidelineScreen: screen<CardArguments>('KycGuidelineScreen'),
  KycWaitingScreen: screen<CardArguments>('KycWaitingScreen'),
  KycSuccessResultScreen: screen('KycSuccessResultScreen'),
  KycUndecidedResultScreen: screen('KycUndecidedResultScreen'),
  KycAgentBusyScreen: screen('KycAgentBusyScreen'),
  KycErrorScreen: screen('KycErrorScreen'),
  KycCommonErrorScreen: screen<ScreenArguments & { readonly contractNumber: string }>('KycCommonErrorScreen'),

  LoyalOverviewScreen: screen<ScreenArguments & { readonly contractNumber: string }>('LoyalOverviewScreen'),
  TransactionsScreen: screen<TransactionsArguments>('TransactionsScreen'),
  TransactionDetailsScreen: screen<TransactionArguments>('TransactionDetailsScreen'),
  RedeemPointsScreen: screen<RedeemPointsArguments>('RedeemPointsScreen'),
  RedeemPointsSuccessScreen: screen<TransactionArguments>('RedeemPointsSuccessScreen'),
} as const;
