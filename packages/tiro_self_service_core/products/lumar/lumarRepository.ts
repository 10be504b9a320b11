/*
 * Reads a credit line's account, history, bills and repayment data through the sales API, and
 * orders drawdowns. The reads hand a call and a mapping function to the helpers of
 * accountRequests, so callers get the app's own types in a result. Drawing goes through order
 * instead and judges the status in the reply itself, because a reply that arrives can still mean
 * that no money was drawn, or that nobody knows.
 */
import { ILocationService, ImeiServiceToken } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import type { Unanswered } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { SalesApi } from 'selfcareapi/sales';
import { accountRequests } from '../accountRequests.ts';
import { remainingLimit } from './drawdown/drawdownRules.ts';
import type { LumarDrawdownData, LumarDrawdownStatus } from './LumarDrawdown.ts';
import {
  identify,
  numberIn,
  toAccount,
  toAuthorization,
  toBill,
  toDrawdownTerms,
  toPayments,
  toTransaction,
} from './lumarReplies.ts';

/** Why no money was drawn. */
export type DrawdownFailure = Failure<
  Exclude<LumarDrawdownStatus, 'success' | 'unknownError'> | 'unexpected'
>;

/** Lumar credit lines, as the back-end knows them. */
export function lumarRepository(di: ServiceLocator) {
  // The API client and the logger are looked up when the repository is made, the IMEI and location
  // services only when money is drawn. Screens that just read therefore work where those two are
  // not registered.
  const api = di.get(SalesApi);
  const { ask, historyBy, order } = accountRequests(di.get(Logger));

  return {
    getAccount: (accountNumber: string) =>
      ask(accountNumber, () => api.v2LumarAccountNumberCardOverviewDetailGet({ accountNumber }), toAccount),

    /** What is booked. */
    getTransactions: historyBy(async ({ skipBeforeId: last, ...part }) => {
      // The id of the last item shown may be made up, such as '7+2'; numberIn takes the back-end's
      // own '7' out of it.
      const query = { ...part, skipBeforeId: numberIn(last), cancelledFilter: 'active' } as const;
      const { transactions } = await api.v2LumarAccountNumberHistoryTransactionsGet(query);
      // The number is needed here too: entries at the top of a page that have none are named after
      // the one the page before ended with.
      return identify(transactions, numberIn(last));
    }, toTransaction),
    /** What is promised and not booked yet. */
    getAuthorizations: historyBy(
      async (part) =>
        (
          await api.v2LumarAccountNumberHistoryAuthorizationsGet({
            ...part,
            authorizationStatusFilter: 'approved',
          })
        ).authorizations,
      toAuthorization,
    ),

    // A reply without monthlyBills counts as no bills and not as a failure.
    getMonthlyBills: (accountNumber: string) =>
      ask(
        accountNumber,
        () => api.v2LumarAccountNumberTransactionsHistoryMonthlyBillsGet({ accountNumber }),
        ({ monthlyBills = [] }) => monthlyBills.map(toBill),
      ),

    /** What can be repaid. */
    getPayments: (accountNumber: string) =>
      ask(accountNumber, () => api.v2LumarAccountNumberSpeedometerDataGet({ accountNumber }), toPayments),

    getDrawdownTerms: (accountNumber: string) =>
      ask(accountNumber, () => api.v2LumarAccountNumberDrawdownDetailGet({ accountNumber }), toDrawdownTerms),

    /** Sends money to the customer's bank account. Gives the back-end's number for it. */
    async draw(
      data: LumarDrawdownData,
      otpToken: string,
    ): Promise<Result<string | undefined, DrawdownFailure | Unanswered>> {
      // Two account numbers are in play. The contract number, renamed here, names the credit line
      // in the path; detail.accountNumber in the body is the bank account that gets the money. In
      // the test they are '64' and '501'.
      const { detail, contractNumber: accountNumber, drawdown } = data;
      // A device that does not give its IMEIs must not stop the drawdown: a failure becomes null,
      // and null or an empty list leaves deviceIDIMEI undefined. Two of them are sent as one
      // string, '[1, 2]'.
      const imeis = await di
        .get(ImeiServiceToken)
        .getImeis()
        .catch(() => null);
      const position = await di.get(ILocationService).getLastKnownPosition();
      // The limits, rate and fee are taken from the data the customer was shown and not asked for
      // again. The account holder is a single string, so it goes whole into lastName and the other
      // two names stay empty.
      const reply = await order(accountNumber, () =>
        api.v3LumarAccountNumberDrawdownConfirmPost({
          accountNumber,
          body: {
            otpToken,
            drawdownAmount: { value: drawdown, currency: detail.currency },
            availableLimitBefore: detail.availableLimit,
            availableLimitAfter: remainingLimit(data),
            annualisedRateofInterest: detail.annualisedRateOfInterest,
            transactionFee: data.transactionFee,
            firstName: '',
            middleName: '',
            lastName: detail.accountHolder,
            accountNumber: detail.accountNumber,
            bankName: detail.bankName,
            latitude: position?.latitude,
            longitude: position?.longitude,
            deviceIDIMEI: imeis?.length ? `[${imeis.join(', ')}]` : undefined,
          },
        }),
      );
      // This runs only for a reply that arrived; failures of the request itself pass through
      // unchanged, such as 'unexpected' for a 403 and 'unanswered' for a 500. Success without a
      // transactionId is still success, with undefined as its value.
      return reply.andThen(({ drawdownStatus, transactionId }) => {
        if (drawdownStatus === 'success') return ok(transactionId);
        // An answer that does not say what was done is none: the money may be on its way.
        const isAnswer = drawdownStatus && drawdownStatus !== 'unknownError';
        // 'otpError' becomes a failure of that name, while a missing status and 'unknownError'
        // both end as 'unanswered', so that callers can tell a refusal from an open question.
        return err(Failure(isAnswer ? drawdownStatus : 'unanswered'));
      });
    },
  };
}
