/*
 * Wraps the generated credit-card API in functions that take an account number and give mapped
 * domain values. Reads go through ask, readPage or historyOf, each with a mapper for the reply,
 * while the two calls that change something go through order. Booked and instalment transactions
 * come from the same endpoint and differ in the flexibleOnly filter. The screens rely on the
 * pairing of methods: a quote from getInstallmentQuotes goes back into payInInstallments, and a
 * simulation from simulateTransferBack into transferBack.
 */
import type { ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository, Logger, mapEach } from 'sarvo_shared_core';
import { CreditCardApi } from 'selfcareapi/creditCard';
import { historyPageSize } from '../../transactions/HistoryPart.ts';
import { accountRequests } from '../accountRequests.ts';
import type {
  CreditCardIpConversionQuote,
  CreditCardTransaction,
  CreditCardTransferBackSimulation,
} from './CreditCardTransaction.ts';
import { toAccount, toPlanDetail, toQuote, toTransaction, toTransferBack } from './creditCardReplies.ts';

/** Credit-card accounts, as the back-end knows them. */
export function creditCardRepository(di: ServiceLocator) {
  const api = di.get(CreditCardApi);
  const flags = di.get(IFeatureFlagRepository);
  const logger = di.get(Logger);
  const { ask, readPage, historyOf, order } = accountRequests(logger);

  /** What is booked. */
  const getTransactions = historyOf(
    (part) => api.v2CreditCardAccountNumberHistoryTransactionsGet({ ...part, flexibleOnly: false }),
    ({ transactions }) => transactions,
    toTransaction,
  );
  /** What is paid in instalments. */
  const getFlexibleTransactions = historyOf(
    (part) => api.v2CreditCardAccountNumberHistoryTransactionsGet({ ...part, flexibleOnly: true }),
    ({ transactions }) => transactions,
    toTransaction,
  );
  // Declared ahead of the returned object because isTransferredBack calls it too, as findConverted
  // does with getFlexibleTransactions.
  const getInstallmentPlan = (accountNumber: string, installmentPlanId: string) =>
    ask(
      accountNumber,
      () =>
        api.v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdDetailGet({
          accountNumber,
          installmentPlanId,
        }),
      toPlanDetail,
    );

  return {
    getTransactions,
    getFlexibleTransactions,
    getInstallmentPlan,

    // The flag is read while a reply is being mapped, not when the repository is made, so a change
    // of its cached value counts from the next reply on.
    getAccount: (accountNumber: string) =>
      ask(
        accountNumber,
        () => api.v2CreditCardAccountNumberCardOverviewDetailGet({ accountNumber }),
        (reply) => toAccount(reply, flags.isEnabledCached('us_53065_payment_split')),
      ),

    /** What shops have asked for and not collected yet. */
    getAuthorizations: historyOf(
      (part) =>
        api.v2CreditCardAccountNumberHistoryAuthorizationsGet({
          ...part,
          authorizationStatusFilter: 'approved',
        }),
      ({ authorizations }) => authorizations,
      toTransaction,
    ),

    /** Another list of what is paid in instalments, in pages that count from 1. */
    getInstallmentPlans: (accountNumber: string, page: number) =>
      readPage(
        accountNumber,
        historyPageSize,
        async () => {
          // The size sent here is the one given to readPage above, so that the request and its
          // reader agree on how long a full page is.
          const part = { accountNumber, page, pageSize: historyPageSize };
          const reply = await api.v2CreditCardAccountNumberTransactionsHistoryInstallmentPlansGet(part);
          return reply.transactions;
        },
        toTransaction,
      ),

    /** A purchase as it is among those that are paid in instalments, and nothing where it is not. */
    async findConverted(
      accountNumber: string,
      { id }: Pick<CreditCardTransaction, 'id'>,
    ): Promise<CreditCardTransaction | undefined> {
      // The last item of the page before, from which the next page continues. Undefined asks for
      // the first page, and after a round it ends the loop.
      let last: CreditCardTransaction | undefined;
      do {
        const part = await getFlexibleTransactions(accountNumber, { last });
        // A page that fails counts as an empty last one. The search then ends with undefined, and
        // a caller cannot tell this from a purchase that is not there.
        const { items, isLast } = part.unwrapOr({ items: [], isLast: true });
        const found = items.find((it) => it.id === id);
        if (found) return found;
        // With pages [a, b] and [c], a search for c asks first without last, then with b, and
        // finds it. An empty page ends the search even if it is not marked as the last, since
        // at(-1) gives undefined there.
        last = isLast ? undefined : items.at(-1);
      } while (last);
      return undefined;
    },

    /** In which ways a purchase can be paid in instalments. */
    getInstallmentQuotes: (accountNumber: string, { id: transactionId }: CreditCardTransaction) =>
      ask(
        accountNumber,
        () =>
          api.v2CreditCardAccountNumberIpConversionTransactionIdQuotesGet({ accountNumber, transactionId }),
        ({ quotes }) => mapEach(quotes, toQuote, logger).toSorted((a, b) => a.term - b.term),
      ),

    /** Gives the new plan's id, where the back-end tells it. */
    payInInstallments: (
      accountNumber: string,
      { id: transactionId }: CreditCardTransaction,
      { code: quoteCode }: CreditCardIpConversionQuote,
      otpToken: string,
    ) =>
      order(accountNumber, async () => {
        // Of the chosen quote just its code is sent, so a quote without a code could not be
        // ordered.
        const conversion = { accountNumber, transactionId, body: { otpToken, quoteCode } };
        const { installmentPlanId } =
          await api.v2CreditCardAccountNumberIpConversionTransactionIdConvertPost(conversion);
        // ConvertScreen spreads this object into the arguments of the next screen, so a field
        // added here would end up there as well.
        return { installmentPlanId };
      }),

    /** What it costs to give up a plan. */
    simulateTransferBack: (accountNumber: string, installmentPlanId: string) =>
      ask(
        accountNumber,
        () =>
          api.v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackSimulationGet({
            accountNumber,
            installmentPlanId,
          }),
        toTransferBack,
      ),

    /** Whether a plan was given up. */
    async isTransferredBack(accountNumber: string, installmentPlanId: string): Promise<boolean> {
      const plan = await getInstallmentPlan(accountNumber, installmentPlanId);
      // A plan that cannot be loaded, or has no status, counts as not given up. One whose transfer
      // is still pending counts as given up, so that it is not cancelled a second time.
      return plan.isOk() && ['transferredBack', 'transferBackPending'].includes(plan.value.status ?? '');
    },

    /** Gives up a plan, as it was simulated. */
    transferBack: (
      accountNumber: string,
      installmentPlanId: string,
      { transferBackDate: calculatedTransferBackDate }: CreditCardTransferBackSimulation,
      otpCode: string,
    ) =>
      order(accountNumber, async () => {
        // The date comes from the simulation that the customer has read, so the order refers to
        // the same calculation and not to a newer one.
        const transfer = { accountNumber, installmentPlanId, body: { otpCode, calculatedTransferBackDate } };
        const { status } =
          await api.v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackPost(transfer);
        // Anything else leaves open what was done.
        if (status !== 200) throw new Error(`A plan was transferred back with status ${status}`);
      }),
  };
}

/**
 * Derived from the returned object, so a method added there belongs to the type without a second
 * declaration.
 */
export type CreditCardRepository = ReturnType<typeof creditCardRepository>;
