import type { ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { CreditCardApi } from 'selfcareapi/creditCard';
import type { CreditCardTransaction } from 'tiro_domain';
import {
  CreditCardInstallmentPlanOverviewDetailMapper,
  CreditCardOverviewDetailDataMapper,
  CreditCardTransactionMapper,
} from 'tiro_mappers';
import { type HistoryPart, historyPageSize } from '../../transactions/HistoryPart.ts';
import { accountRequests } from '../accountRequests.ts';

interface CreditCardServices {
  readonly api: CreditCardApi;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
}

const { toDomain } = CreditCardTransactionMapper;

/** Credit-card accounts, as the back-end knows them. */
export class CreditCardRepository {
  readonly #api: CreditCardApi;
  readonly #flags: CreditCardServices['flags'];
  readonly #requests: ReturnType<typeof accountRequests>;

  constructor({ api, flags, logger }: CreditCardServices) {
    this.#api = api;
    this.#flags = flags;
    this.#requests = accountRequests(logger);
  }

  getAccount(accountNumber: string) {
    return this.#requests.read(accountNumber, async () => {
      const reply = await this.#api.v2CreditCardAccountNumberCardOverviewDetailGet({ accountNumber });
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
    const authorizationStatusFilter = 'approved';
    const query = { accountNumber, skipBeforeId: last?.id, pageSize, authorizationStatusFilter } as const;
    const call = async () =>
      (await this.#api.v2CreditCardAccountNumberHistoryAuthorizationsGet(query)).authorizations;
    return this.#requests.readPage(accountNumber, pageSize, call, toDomain);
  }

  /** Another list of what is paid in instalments, in pages that count from 1. */
  getInstallmentPlans(accountNumber: string, page: number) {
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
}

export const creditCardRepository = (di: ServiceLocator) =>
  new CreditCardRepository({
    api: di.get(CreditCardApi),
    flags: di.get(IFeatureFlagRepository),
    logger: di.get(Logger),
  });
