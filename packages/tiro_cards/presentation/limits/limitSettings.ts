/*
 * Keeps, for each limit that can be set, the screens, text keys and explanation that its form and
 * its order need. SetLimitView reads the wording by the type of the limit, and useLimitOrder takes
 * the app bar title to name the order. The Record type makes the compiler ask for a row as soon as
 * SettableLimit gains a member.
 */
import type { SettableLimit } from '../../domain/SpendingLimit.ts';
import { CardsScreens as screens } from '../../domain/screens.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import type { CardText } from '../introduction/CardNotes.tsx';

/**
 * The text fields hold keys, not texts, so a component looks them up itself. The pair of screens
 * is typed after the one for ATM amounts, so the screens of every other row must be assignable to
 * that type.
 */
interface LimitSetting {
  /** Where the customer sets it, and where they read that it is set. */
  readonly screens: readonly [
    typeof screens.SetAtmAmountLimitScreen,
    typeof screens.CardsSetLimitATMSuccessScreen,
  ];
  readonly appBarTitle: CardText;
  readonly heading: CardText;
  /** Stands above the field for the new value. */
  readonly change: CardText;
  /** What the limit means, beside all that can be spent in a day. */
  readonly explain: (total: string) => string;
  readonly success: CardText;
}

/** The limits that customers can set. */
export const limitSettings: Readonly<Record<SettableLimit, LimitSetting>> = {
  POS_PURCHASE: {
    screens: [screens.SetPosAmountLimitScreen, screens.CardsSetLimitPOSSuccessScreen],
    appBarTitle: 'tiroCardsSetPosLimitScreenName',
    heading: 'tiroCardsSetPosLimitTitle',
    change: 'tiroCardsSetPosLimitChangeYourPosAmountLimit',
    // The arrow puts off the lookup until the explanation is wanted, rather than doing it when the
    // module loads. The total arrives already formatted as money.
    explain: (total) => texts.tiroCardsSetPosLimitBottomSheetDesc(total),
    success: 'tiroCardsCardSpedingLimitSuccessfulHeadingPOS',
  },
  CNP_PURCHASE: {
    screens: [screens.SetCnpAmountLimitScreen, screens.CardsSetLimitCNPSuccessScreen],
    appBarTitle: 'tiroCardsSetCnpLimitScreenName',
    heading: 'tiroCardsSetCnpLimitTitle',
    change: 'tiroCardsSetCnpLimitChangeYourPosAmountLimit',
    explain: (total) => texts.tiroCardsSetCnpLimitBottomSheetDesc(total),
    success: 'tiroCardsCardSpedingLimitSuccessfulHeadingOnline',
  },
  ATM_DRAW_CR: {
    screens: [screens.SetAtmAmountLimitScreen, screens.CardsSetLimitATMSuccessScreen],
    appBarTitle: 'tiroCardsSetAtmLimitScreenName',
    heading: 'tiroCardsCardSpedingLimitATMAmountLimitTitle',
    change: 'tiroCardsChangeAtmLimitTo',
    explain: (total) => texts.tiroCardsCardSpedingLimitAggregateBottomSheet(total),
    success: 'tiroCardsCardSpedingLimitSuccessfulHeadingATM',
  },
  ATM_NUMBER_USAGE: {
    screens: [screens.SetAtmUsageLimitScreen, screens.CardsSetLimitATMSuccessScreen],
    appBarTitle: 'tiroCardsAtmUsageLimitScreenName',
    heading: 'tiroCardsAtmUsageLimit',
    change: 'tiroCardsAtmUsageLimitDateToTitle',
    // This text has no place for a total, so the argument that callers pass is ignored.
    explain: () => texts.tiroCardsAtmUsageLimitBottomSheetDesc,
    success: 'tiroCardsUsageLimitChanged',
  },
};
