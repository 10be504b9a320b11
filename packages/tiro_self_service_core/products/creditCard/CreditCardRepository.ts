/*
 * Reads credit-card accounts, transactions and instalment plans from the API, maps them to domain
 * types and sends the orders that change plans. Calls to the API go through a shared request
 * helper: read for single things, readPage for parts of a list, and order for changes. They are
 * handed over as functions, so the helper starts them. A conversion starts from a quote that was
 * read before, and giving up a plan starts from its simulation.
 */
import type { ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { CreditCardApi } from 'selfcareapi/creditCard';
import type {
  CreditCardIpConversionQuote,
  CreditCardTransaction,
  CreditCardTransferBackSimulation,
} from 'tiro_domain';
import {
  CreditCardInstallmentPlanOverviewDetailMapper,
  CreditCardIpConversionQuoteMapper,
  CreditCardOverviewDetailDataMapper,
  CreditCardTransactionMapper,
  CreditCardTransferBackSimulationMapper,
  mapEach,
} from 'tiro_mappers';
import { type HistoryPart, historyPageSize } from '../../transactions/HistoryPart.ts';
import { accountRequests } from '../accountRequests.ts';

interface CreditCardServices {
  readonly api: CreditCardApi;
  /**
   * Narrowed to the one method that is used, so a test can pass a small object in place of the
   * whole flag repository.
   */
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
}

/**
 * Taken off its mapper to be passed around as a plain function, so it runs without a this.
 */
const { toDomain } = CreditCardTransactionMapper;

/** Credit-card accounts, as the back-end knows them. */
export class CreditCardRepository {
  readonly #api: CreditCardApi;
  readonly #flags: CreditCardServices['flags'];
  readonly #logger: Logger;
  readonly #requests: ReturnType<typeof accountRequests>;

  constructor({ api, flags, logger }: CreditCardServices) {
    this.#api = api;
    this.#flags = flags;
    this.#logger = logger;
    this.#requests = accountRequests(logger);
  }

  getAccount(accountNumber: string) {
    return this.#requests.read(accountNumber, async () => {
      const reply = await this.#api.v2CreditCardAccountNumberCardOverviewDetailGet({ accountNumber });
      // The flag is looked up at each read, after the reply has come, and decides how the mapper
      // builds the account.
      const isSplit = this.#flags.isEnabledCached('us_53065_payment_split');
      return CreditCardOverviewDetailDataMapper.toDomain(reply.read(), isSplit);
    });
  }

  /** What is booked; `flexibleOnly`, what is paid in instalments. */
  getTransactions(
    accountNumber: string,
    { last, pageSize = historyPageSize }: HistoryPart<CreditCardTransaction> = {},
    flexibleOnly = false,
  ) {
    // The id of the last transaction already shown marks where to go on. For the first part there
    // is none, and skipBeforeId is undefined.
    const query = { accountNumber, skipBeforeId: last?.id, pageSize, flexibleOnly };
    const call = async () =>
      (await this.#api.v2CreditCardAccountNumberHistoryTransactionsGet(query)).transactions;
    return this.#requests.readPage(accountNumber, pageSize, call, toDomain);
  }

  /** What shops have asked for and not collected yet. */
  getAuthorizations(
    accountNumber: string,
    { last, pageSize = historyPageSize }: HistoryPart<CreditCardTransaction> = {},
  ) {
    // The filter is fixed, so authorizations in another state are not asked for.
    const authorizationStatusFilter = 'approved';
    const query = { accountNumber, skipBeforeId: last?.id, pageSize, authorizationStatusFilter } as const;
    const call = async () =>
      (await this.#api.v2CreditCardAccountNumberHistoryAuthorizationsGet(query)).authorizations;
    return this.#requests.readPage(accountNumber, pageSize, call, toDomain);
  }

  /** What is paid in instalments. Of its two sources one counts pages, the other goes on after `last`. */
  getFlexibleTransactions(accountNumber: string, page: number, last: CreditCardTransaction | undefined) {
    // With the flag off, the page number is ignored and the list goes on after last; with it on,
    // last is ignored and the page counts. A caller therefore has to supply both correctly.
    if (!this.#flags.isEnabledCached('us_76531_credit_card_installments_list')) {
      return this.getTransactions(accountNumber, { last }, true);
    }
    const query = { accountNumber, page, pageSize: historyPageSize };
    const call = async () =>
      (await this.#api.v2CreditCardAccountNumberTransactionsHistoryInstallmentPlansGet(query)).transactions;
    return this.#requests.readPage(accountNumber, historyPageSize, call, toDomain);
  }

  getInstallmentPlan(accountNumber: string, installmentPlanId: string) {
    const plan = { accountNumber, installmentPlanId };
    return this.#requests.read(accountNumber, async () => {
      const reply = await this.#api.v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdDetailGet(plan);
      return CreditCardInstallmentPlanOverviewDetailMapper.toDomain(reply.read());
    });
  }

  /** Whether a purchase is among those that are paid in instalments. */
  async hasPlan(accountNumber: string, { id }: CreditCardTransaction): Promise<boolean> {
    // Walks through the parts until the purchase is found or the list ends. If it is in the second
    // of three parts, two requests are made and the third part is not read.
    let last: CreditCardTransaction | undefined;
    do {
      const part = await this.getTransactions(accountNumber, { last }, true);
      // A failed read counts as an empty last part, so the loop stops and the answer is false.
      // False thus means "not found", not "surely not there".
      const { items, isLast } = part.unwrapOr({ items: [], isLast: true });
      if (items.some((it) => it.id === id)) return true;
      // An empty part also ends the loop, since at(-1) is then undefined; otherwise the same part
      // would be asked for again.
      last = isLast ? undefined : items.at(-1);
    } while (last);
    return false;
  }

  /** In which ways a purchase can be paid in instalments. */
  getInstallmentQuotes(accountNumber: string, { id: transactionId }: CreditCardTransaction) {
    return this.#requests.read(accountNumber, async () => {
      const purchase = { accountNumber, transactionId };
      const reply = await this.#api.v2CreditCardAccountNumberIpConversionTransactionIdQuotesGet(purchase);
      const quotes = mapEach(reply.read().quotes, CreditCardIpConversionQuoteMapper.toDomain, this.#logger);
      // Shortest term first: 12, 3, 6 becomes 3, 6, 12. toSorted returns a new array and leaves
      // the mapped one as it was.
      return quotes.toSorted((a, b) => a.term - b.term);
    });
  }

  /** Gives the new plan's id, where the back-end tells it. */
  payInInstallments(
    accountNumber: string,
    { id: transactionId }: CreditCardTransaction,
    { code: quoteCode }: CreditCardIpConversionQuote,
    otpToken: string,
  ) {
    // The quote's code tells the back-end which offer was chosen, so it must come from
    // getInstallmentQuotes for the same purchase.
    const order = { accountNumber, transactionId, body: { otpToken, quoteCode } };
    return this.#requests.order(accountNumber, async () => {
      const reply = await this.#api.v2CreditCardAccountNumberIpConversionTransactionIdConvertPost(order);
      return reply.installmentPlanId;
    });
  }

  /** What it costs to give up a plan. */
  simulateTransferBack(accountNumber: string, installmentPlanId: string) {
    const plan = { accountNumber, installmentPlanId };
    return this.#requests.read(accountNumber, async () => {
      const reply =
        await this.#api.v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackSimulationGet(
          plan,
        );
      return CreditCardTransferBackSimulationMapper.toDomain(reply.read());
    });
  }

  /** Whether a plan was given up. */
  async isTransferredBack(accountNumber: string, installmentPlanId: string): Promise<boolean> {
    const plan = await this.getInstallmentPlan(accountNumber, installmentPlanId);
    // A plan whose giving up is still pending already counts. A failed read gives false, so
    // callers cannot tell it from a plan that goes on.
    return plan.isOk() && ['transferredBack', 'transferBackPending'].includes(plan.value.status ?? '');
  }

  /** Gives up a plan, as it was simulated. */
  transferBack(
    accountNumber: string,
    installmentPlanId: string,
    { transferBackDate: calculatedTransferBackDate }: CreditCardTransferBackSimulation,
    otpCode: string,
  ) {
    // Sends back the date from the simulation, so simulateTransferBack has to come first and its
    // result must be for this plan.
    const order = { accountNumber, installmentPlanId, body: { otpCode, calculatedTransferBackDate } };
    // Even another success code, such as 202, throws inside this callback, so the helper sees a
    // failure and not a finished order.
    return this.#requests.order(accountNumber, async () => {
      const { status } =
        await this.#api.v2CreditCardAccountNumberInstallmentPlansInstallmentPlanIdTransferBackPost(order);
      // Anything else leaves open what was done.
      if (status !== 200) throw new Error(`A plan was transferred back with status ${status}`);
    });
  }
}

/**
 * Builds a new repository at each call, so nothing kept in its fields is seen by the next caller.
 * The three services must be registered in the locator beforehand.
 */
export const creditCardRepository = (di: ServiceLocator) =>
  new CreditCardRepository({
    api: di.get(CreditCardApi),
    flags: di.get(IFeatureFlagRepository),
    logger: di.get(Logger),
  });
