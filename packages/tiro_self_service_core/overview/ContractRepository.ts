/*
 * Fetches the contracts of the signed-in customer and keeps the last request, as a promise, for
 * later readers. Both public readers go through #load, which checks the user, picks the status
 * filter and either hands out the kept promise or starts a new request; each reader then turns the
 * raw reply into its own form. The kept request counts for the same customer and the same filter,
 * and goes when it fails or when forget is called.
 */
import { err, ok, type Result } from 'neverthrow';
import { Subject } from 'rxjs';
import { token } from 'sarvo_core';
import { attempt, byStatus } from 'sarvo_http';
import {
  type CurrentUser,
  Failure,
  type ICurrentUserRepository,
  type IFeatureFlagRepository,
  isSameCustomer,
  type Logger,
} from 'sarvo_shared_core';
import type { ContractStatus, ContractsOverviewDetailsResponse } from 'selfcareapi/contracts';
import type { SalesApi } from 'selfcareapi/sales';
import type { ContractInfo, ContractInfoFilter, IContractRepository } from 'tiro_domain';
import { ContractFailure } from './ContractFailure.ts';
import type { ContractOverviewDetails } from './ContractOverview.ts';
import { toInfoList, toOverview } from './contractReplies.ts';

interface ContractServices {
  readonly api: Pick<SalesApi, 'v2ContractsOverviewDetailsGet'>;
  readonly users: Pick<ICurrentUserRepository, 'getCurrentUser'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
}

interface Overview {
  readonly user: CurrentUser;
  readonly statusFilter: readonly ContractStatus[];
  /**
   * A promise and not its outcome, so readers that come before the reply wait for the same
   * request.
   */
  readonly reply: Promise<ContractsOverviewDetailsResponse>;
}

const unexpectedError = 'Unexpected platform error in contract repository';
const statuses: readonly ContractStatus[] = ['active', 'paidOff', 'writtenOff', 'signed', 'finished'];
/**
 * A constant of its own: #load compares filters by identity, so an array built on each call would
 * turn each read into a new request.
 */
const withSold: readonly ContractStatus[] = [...statuses, 'sold'];

/** The customer's contracts. They are asked for once, however many screens read them. */
export class ContractRepository implements IContractRepository {
  readonly #services: ContractServices;
  #overview: Overview | undefined;
  /** The contracts are asked for anew, since something has happened to them. */
  readonly refreshed = new Subject<void>();

  constructor(services: ContractServices) {
    this.#services = services;
  }

  /** The customer has left, or is another one. */
  forget(): void {
    // A request under way goes on and still answers those who wait for it.
    this.#overview = undefined;
  }

  async getContractInfo(
    filter: ContractInfoFilter,
    refresh = false,
  ): Promise<Result<readonly ContractInfo[], Failure<'unexpected'>>> {
    const found = await attempt(
      async () => {
        const reply = await this.#load(refresh);
        // Whoever is not a client gets an empty list here, while the overview reader reports
        // noContent.
        return reply ? toInfoList(reply).filter(matching(filter)) : [];
      },
      { unexpected: Failure('unexpected'), logger: this.#services.logger, message: unexpectedError },
    );
    // One that was signed since is not known yet.
    const isNew = found.unwrapOr([]).length === 0 && filter.contractNumber !== undefined && !refresh;
    // The second look has refresh set, so it can't lead to a third. A failed first look counts as
    // empty too, and is repeated if a number was asked for.
    return isNew ? this.getContractInfo(filter, true) : found;
  }

  async getContractsOverviewDetails(
    refresh: boolean,
  ): Promise<Result<ContractOverviewDetails, ContractFailure>> {
    const { flags, logger } = this.#services;
    const unexpected = ContractFailure.unexpectedInstallmentFailure();
    // Read on each call, so a change of this flag applies to a kept reply as well, without a new
    // request.
    const isSplit = flags.isEnabledCached('us_53065_payment_split');
    const overview = await attempt<ContractOverviewDetails | undefined, ContractFailure>(
      async () => {
        const reply = await this.#load(refresh);
        return reply && toOverview(reply, isSplit);
      },
      {
        onHttpError: byStatus({ 403: ContractFailure.notRegistered() }, unexpected),
        unexpected,
        logger,
        message: unexpectedError,
      },
    );
    return overview.andThen((contracts) => (contracts ? ok(contracts) : err(ContractFailure.noContent())));
  }

  /** Nothing for those who never had a contract. */
  async #load(refresh: boolean): Promise<ContractsOverviewDetailsResponse | undefined> {
    // Listeners hear of it before the user is checked, so no new reply exists yet, and none
    // follows if the user is not a client.
    if (refresh) this.refreshed.next();
    const user = await this.#services.users.getCurrentUser();
    if (user?.signOnState !== 'client') return undefined;
    // The customer's own flags may come after the first request.
    const isSoldShown = this.#services.flags.isEnabledCached('us_57001_contract_sold_filter');
    const statusFilter = isSoldShown ? withSold : statuses;
    // There must be no await from here to the assignment in #request, or two readers could both
    // find nothing known and send a request each.
    const known = this.#overview;
    const isKnown = known && isSameCustomer(known.user, user) && known.statusFilter === statusFilter;
    return isKnown && !refresh ? known.reply : this.#request(user, statusFilter);
  }

  #request(
    user: CurrentUser,
    statusFilter: readonly ContractStatus[],
  ): Promise<ContractsOverviewDetailsResponse> {
    const reply = this.#read(statusFilter);
    const overview: Overview = { user, statusFilter, reply };
    this.#overview = overview;
    // Readers still get the rejection through reply itself; this branch just clears what is kept.
    reply.catch(() => {
      // Whoever asks next tries again.
      if (this.#overview === overview) this.#overview = undefined;
    });
    return reply;
  }

  async #read(statusFilter: readonly ContractStatus[]): Promise<ContractsOverviewDetailsResponse> {
    const reply = await this.#services.api.v2ContractsOverviewDetailsGet({ statusFilter });
    // A 204 has no body to read, so it becomes an empty reply, which is a success.
    return reply.status === 204 ? {} : reply.read();
  }
}

export const ContractRepositoryToken = token<ContractRepository>('ContractRepository');

/**
 * A criterion left out matches any contract; if both are given, both must hold.
 */
const matching =
  ({ contractNumber, contractType }: ContractInfoFilter) =>
  (contract: ContractInfo): boolean =>
    (contractNumber === undefined || contract.contractNumber === contractNumber) &&
    (contractType === undefined || contract.contractType === contractType);
