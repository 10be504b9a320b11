/*
 * Lists and sets the daily spending limits of a card. Limits are kept on the card as dated entries
 * that are added and not replaced, and today's value is the last added entry whose days include
 * today, or else the usual value of its type. Listing and setting both go through that lookup, so
 * they agree on what holds now. A new limit passes the checks on type, value and dates first, and
 * then, if it counts as raised, the check of the code.
 */
import { toLocal } from 'sarvo_shared_core/DateTime';
import type { CardContractControllerApi } from 'selfcareapi/cardContracts';
import type { World } from '../../World.ts';
import type { Answers } from '../serveApi.ts';
import { currency, onDay } from '../values.ts';
import { type Card, findCard, limitTypes } from './Card.ts';
import { give, isProven, say } from './cardService.ts';

/**
 * An ISO day such as "2026-12-31". Its fixed width lets the code compare days as plain text.
 */
const dayOf = (world: World) => toLocal(onDay(world, 0)).toPlainDate().toString();

/** What the customer has set for today. */
const limitOfToday = (world: World, card: Card, type: string) =>
  card.limits.findLast(
    (it) => it.type === type && it.validFrom <= dayOf(world) && dayOf(world) <= it.validTo,
  );

/** What a card may spend a day. A higher limit than today's wants a code, and so does one above the usual. */
export const limits: Answers<typeof CardContractControllerApi.endpoints> = {
  retrieveCardSpendingLimits({ cardId }, caller) {
    const card = findCard(caller, cardId);
    if (!card) return say('noSuchCard');
    return give(
      Object.entries(limitTypes).map(([limitTypeId, { usual, highest }], index) => {
        // Undefined when no entry covers today. Where several do, the one added last wins.
        const active = limitOfToday(caller.world, card, limitTypeId);
        return {
          limitId: index + 1,
          limitTypeId,
          limitTypeSubject: 'CARD',
          direction: 'DEBIT',
          periodLimitType: 'DAY',
          cardPcid: card.pcid,
          defaultValue: usual,
          activeValue: active?.value ?? usual,
          maximumValue: highest,
          currency,
          isSettingLimit: !!active,
          ...(active && { activeLimit: { id: index + 1, currentValue: active.value, ...active } }),
        };
      }),
    );
  },
  addCardSpendingLimit({ cardId, body }, caller) {
    const card = findCard(caller, cardId);
    if (!card) return say('noSuchCard');
    const { limitTypeId = '', value = -1, validFrom = '', validTo = '', validationToken, recipient } = body;
    const type = Object.entries(limitTypes).find(([name]) => name === limitTypeId)?.[1];
    const active = limitOfToday(caller.world, card, limitTypeId);
    const today = dayOf(caller.world);
    // What holds today is changed from tomorrow on.
    const canStart = active ? validFrom > today : validFrom >= today;
    // Missing fields fail here through their defaults: -1 is below zero, and an empty validFrom
    // sorts before today. A value of 0 is allowed, and so is a limit that starts and ends on the
    // same day.
    if (!type || value < 0 || value > type.highest || validTo < validFrom || !canStart) {
      return { stringCode: 'badRequest', code: 400 };
    }
    // The lower of today's and the usual value is the threshold. With a usual 50 and 30 today, 40
    // wants a code. With 80 today, 60 wants one too, though it lowers the limit, because it is
    // above 50. With no limit set today, the usual value decides alone.
    const isRaised = value > Math.min(active?.value ?? type.usual, type.usual);
    if (isRaised && !isProven(caller, validationToken, recipient)) {
      return { stringCode: 'unauthorized', code: 401 };
    }
    // Added at the end, which lets it override older entries on the days they share.
    card.limits.push({ type: limitTypeId, value, validFrom, validTo });
    return give({
      limitTypeId,
      value,
      activeValue: value,
      maximumValue: type.highest,
      validFrom,
      validTo,
    });
  },
};
