/*
 * Works out reward points from the card's purchases and the redemptions kept in the world. No
 * balance is stored: it is the sum of the entries, in which redemptions count as negative, so the
 * history and the balance can't drift apart. The history is the same list, filtered by type and
 * day and cut to a limit. Redeeming checks the code and the amount, then adds one redemption,
 * which lowers the next balance by itself.
 */
import { epochMilliseconds, instantAt, toLocal } from 'sarvo_shared_core/DateTime';
import type { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { now } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import { findAccount } from '../contracts/creditAccounts.ts';
import type { Answers } from '../serveApi.ts';
import { onDay } from '../values.ts';
import { give, isProven, say } from './cardService.ts';

const smallestRedemption = 100_000;
/**
 * Redeemed points must be a multiple of this. 100,500 leaves a remainder of 500 and is refused,
 * while 101,000 passes if the balance covers it.
 */
const step = 1000;

/**
 * Days ago are counted as positive numbers, so the sign is turned for onDay. The sum adds nine and
 * a half hours in milliseconds to that instant.
 */
const inMorning = (caller: Caller, daysAgo: number) =>
  epochMilliseconds(onDay(caller.world, -daysAgo)) + 9.5 * 60 * 60_000;

/** One point for each thousand đồng that the card has paid, and a gift that there was once. The latest come first. */
function entriesOf(caller: Caller, contractNumber: string | number) {
  const { purchases, signedDaysAgo } = findAccount(caller, 'creditCard', contractNumber);
  // Ids count down to 1, so three purchases become E3, E2 and E1, and E0 stays free for the gift.
  // Each purchase is rounded down by itself: two of 1,999 earn 1 + 1 = 2 points, not 3.
  const earned = purchases.map(({ daysAgo, amount, merchant }, index) => ({
    transactionId: `E${purchases.length - index}`,
    transactionType: 'earning',
    category: 'PURCHASE',
    transactionAmount: Math.floor(amount / 1000),
    at: inMorning(caller, daysAgo),
    eventType: index % 2 === 0 ? 'POS' : 'POS_CNP',
    eventAmount: amount,
    description: merchant,
  }));
  const gift = {
    transactionId: 'E0',
    transactionType: 'earning',
    category: 'BONUS',
    transactionAmount: 250_000,
    at: inMorning(caller, 80),
    eventType: 'ADJUSTMENT',
    description: 'Quà chào mừng',
  };
  // The contract number is compared as text because redemptions store it so, while the caller may
  // pass a number.
  const spent = caller.world.selfcare.redemptions
    .filter((it) => it.contractNumber === String(contractNumber))
    .map(({ points, at }, index) => ({
      transactionId: `S${index + 1}`,
      transactionType: 'spending',
      category: 'REDEMPTION',
      transactionAmount: -points,
      at,
      eventType: 'REDEMPTION',
      eventAmount: points,
      description: 'Đổi điểm',
    }));
  // The gift goes to accounts without signedDaysAgo. Even a value of 0 there leaves it out.
  const gifts = signedDaysAgo === undefined ? [gift] : [];
  // Times are descending. Entries of the same instant keep their order here, redemptions before
  // purchases.
  return [...spent, ...earned, ...gifts].sort((one, other) => other.at - one.at);
}

const balanceOf = (caller: Caller, contractNumber: string | number) =>
  entriesOf(caller, contractNumber).reduce((sum, it) => sum + it.transactionAmount, 0);

/** The points that a card has earned. They are money: they go once, and only with a code. */
export const points: Answers<typeof CardContractControllerApi.endpoints> = {
  viewRewardPoints: ({ contractNumber }, caller) =>
    give({
      status: 'ACTIVE',
      availableBalance: balanceOf(caller, contractNumber),
      pendingBalance: 0,
      minimumRedeemPoints: smallestRedemption,
      redeemingStep: step,
    }),
  getEarningAndSpendingTransactions(
    { contractNumber, transactionType, startDate = '', endDate = '9', limit },
    caller,
  ) {
    // The defaults leave the range open: an empty start sorts before any day, and '9' after days
    // such as "2026-12-31". Both ends of the range are included.
    const entries = entriesOf(caller, contractNumber)
      .filter((it) => !transactionType || it.transactionType === transactionType)
      .map(({ at, ...entry }) => {
        // The numeric time served for sorting and is dropped from the answer, where three fields
        // carry the same instant instead.
        const date = instantAt(at);
        return { ...entry, transactionDate: date, transactionTimestamp: date, billingCycle: date };
      })
      .filter(({ transactionDate }) => {
        const day = String(toLocal(transactionDate).toPlainDate());
        return startDate <= day && day <= endDate;
      });
    // Without a limit, slice returns the whole list.
    return give(entries.slice(0, limit));
  },
  redeemRewardPoints({ contractNumber, body }, caller) {
    const { redeemRewardPoints: wanted = 0, signedToken, recipient } = body;
    customer(caller);
    const balance = balanceOf(caller, contractNumber);
    // The code comes before the checks of the amount, so a wrong one gives wrongToken whatever was
    // asked for. A missing amount counts as 0 and ends at tooFewPoints.
    if (!isProven(caller, signedToken, recipient)) return say('wrongToken');
    if (wanted < smallestRedemption) return say('tooFewPoints');
    if (wanted % step !== 0) return say('oddPoints');
    if (wanted > balance) return say('tooManyPoints');
    // This entry is the whole deduction. A balance of 250,000 is 150,000 after 100,000 are
    // redeemed, as the next sum includes -100,000.
    caller.world.selfcare.redemptions.push({
      contractNumber: String(contractNumber),
      points: wanted,
      at: now(caller.world),
    });
    return say('done');
  },
};
