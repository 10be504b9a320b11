/*
 * Reads the points of a contract and the transactions behind them, and redeems points for money.
 * The reads share two helpers, one for the balance and one for transactions of a given kind, on
 * which the overview and the list of spent points are built. Failures come back as results. Where
 * transactions are only an addition, their failure is turned into `undefined`, so that callers can
 * tell it from an empty list.
 */
import type { ServiceLocator } from 'sarvo_core';
import type { CodeProof } from 'sarvo_otp';
import { epochMilliseconds, Logger } from 'sarvo_shared_core';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { cardCodes } from '../domain/CardFailure.ts';
import type { CardTransaction, PointsKind } from '../domain/CardTransaction.ts';
import type { TransactionsFilter } from '../domain/TransactionsPeriod.ts';
import { cardAnswers } from './cardAnswers.ts';
import { toCardTransaction } from './toCardTransaction.ts';

export interface LoyaltyOverview {
  readonly available: number;
  /** What earned and what spent points last. Nothing where that could not be had. */
  readonly latest: Readonly<Record<PointsKind, readonly CardTransaction[] | undefined>>;
}

/** The points that the cards of a contract have earned. */
export function loyaltyRepository(di: ServiceLocator) {
  const api = di.get(CardContractControllerApi);
  const answers = cardAnswers(di.get(Logger));

  // A missing balance counts as 0 points, not as a failure.
  const getAvailablePoints = (contractNumber: string) =>
    answers.read(
      cardCodes.card,
      () => api.viewRewardPoints({ contractNumber }),
      ({ availableBalance = 0 }) => Number(availableBalance),
    );
  // Gives the newest first, whatever order the back-end used. Dates that are left out are passed
  // on as undefined. Sorting in place is harmless, as `map` has just made the array.
  const getTransactions = (
    contractNumber: string,
    transactionType: PointsKind,
    { startDate, endDate, limit }: TransactionsFilter,
  ) =>
    answers.read(
      cardCodes.card,
      () =>
        api.getEarningAndSpendingTransactions({
          contractNumber,
          transactionType,
          startDate: startDate?.toString(),
          endDate: endDate?.toString(),
          limit,
        }),
      (transactions) =>
        transactions
          .map(toCardTransaction)
          .sort((one, other) => epochMilliseconds(other.at) - epochMilliseconds(one.at)),
    );
  // Sets no dates, only the limit of 5.
  const getLatest = (contractNumber: string, kind: PointsKind) =>
    getTransactions(contractNumber, kind, { limit: 5 });

  return {
    getAvailablePoints,
    getTransactions,
    async getOverview(contractNumber: string) {
      // The three requests run at once. This relies on failures arriving as results, because one
      // rejection would lose the other answers too.
      const [points, earned, spent] = await Promise.all([
        getAvailablePoints(contractNumber),
        getLatest(contractNumber, 'earning'),
        getLatest(contractNumber, 'spending'),
      ]);
      // Only the balance can make the overview fail. If the earned points fail to load, `earning`
      // is undefined and the rest is still shown.
      return points.map(
        (available): LoyaltyOverview => ({
          available,
          latest: { earning: earned.unwrapOr(undefined), spending: spent.unwrapOr(undefined) },
        }),
      );
    },
    /** Gives points for money. */
    redeem(contractNumber: string, points: number, proof: CodeProof) {
      const body = { ...proof, type: 'CardRedeemReward', redeemRewardPoints: points };
      // Spends points, so it goes through `doneOnce` like other actions that change something,
      // with failure codes of its own.
      return answers.doneOnce(cardCodes.redemption, () => api.redeemRewardPoints({ contractNumber, body }));
    },
    /** What spent points last, and how many. Nothing where that could not be had. */
    async getSpent(contractNumber: string) {
      const spent = await getLatest(contractNumber, 'spending');
      // Turns the sign round: a transaction with -300 points is given as an amount of 300.
      return spent.unwrapOr(undefined)?.map(({ id, points }) => ({ id, amount: -points }));
    },
  };
}
