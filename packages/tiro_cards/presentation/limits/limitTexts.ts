/*
 * Gives the shown limits their picture, title and description, and turns a limit's value into
 * words. Everything that depends on amount or count goes through isAmount, so the label, the value
 * and the field in SetLimitView agree with each other.
 */
import { CurrencyFormatter } from 'sarvo_shared_core';
import type { LimitType } from '../../domain/SpendingLimit.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import type { CardText } from '../introduction/CardNotes.tsx';
import type { PictureName } from '../pictures.ts';

interface LimitTexts {
  readonly picture: PictureName;
  readonly title: CardText;
  readonly text: CardText;
}

/** What each limit is called. All that can be spent together is only told beside the others. */
export const limitTexts = {
  POS_PURCHASE: {
    picture: 'atShops',
    title: 'tiroCardsLimitAmountPosLimitTitle',
    text: 'tiroCardsLimitAmountPosLimitDes',
  },
  CNP_PURCHASE: {
    picture: 'online',
    title: 'tiroCardsLimitAmountOnlineLimitTitle',
    text: 'tiroCardsLimitAmountOnlineLimitDes',
  },
  ATM_DRAW_CR: {
    picture: 'atMachines',
    title: 'tiroCardsLimitAmountAtmLimitTitle',
    text: 'tiroCardsLimitAmountAtmLimitDes',
  },
  POS_NUMBER_USAGE: {
    picture: 'atShops',
    title: 'tiroCardsLimitUsagePosLimitTitle',
    text: 'tiroCardsLimitUsagePosLimitDes',
  },
  CNP_NUMBER_USAGE: {
    picture: 'online',
    title: 'tiroCardsLimitUsageOnlineLimitTitle',
    text: 'tiroCardsLimitUsageOnlineLimitDes',
  },
  ATM_NUMBER_USAGE: {
    picture: 'atMachines',
    title: 'tiroCardsLimitUsageAtmLimitTitle',
    text: 'tiroCardsLimitUsageAtmLimitDes',
  },
} as const satisfies Record<Exclude<LimitType, 'AGGREGATE'>, LimitTexts>;

/**
 * Taken from the table itself: satisfies checks the rows without widening the keys, so a row that
 * is added or removed changes this type too.
 */
export type ShownLimit = keyof typeof limitTexts;

/**
 * Goes by the end of the name: ATM_NUMBER_USAGE is a count, ATM_DRAW_CR an amount. AGGREGATE
 * counts as an amount as well. A new type of count must end in _USAGE, or its value would be
 * formatted as money.
 */
export const isAmount = (type: LimitType) => !type.endsWith('_USAGE');

/** Names today's value. */
export const todayLabel = (type: LimitType): CardText =>
  isAmount(type) ? 'tiroCardsLimitAmountCurrentAmountLimit' : 'tiroCardsLimitUsageCurrentUsageLimit';

/** "5.000.000 ₫/ day", or "5 per day". */
export const perDay = (type: LimitType, value: number): string =>
  isAmount(type)
    ? texts.tiroCardsLimitPerDay(CurrencyFormatter.formatCurrency(value))
    : texts.tiroCardsUsgaePerDay(value);
