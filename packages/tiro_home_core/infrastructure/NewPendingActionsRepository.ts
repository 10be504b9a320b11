/*
 * Loads the customer's pending actions and drops those that the app may not offer. `load` asks the
 * API, maps the reply with `toPendingActions`, then puts each item through `allowPendingActions`,
 * which goes by cached flags and `hasMandates`. A 401 gets a failure of its own, apart from the
 * unexpected one. `open` is independent of loading and just passes an action on to the subscribers
 * of `opening`.
 */
import type { Result } from 'neverthrow';
import { Subject } from 'rxjs';
import { attempt, byStatus } from 'sarvo_http';
import {
  type FeatureFlagKey,
  type IFeatureFlagRepository,
  type INewPendingActionsRepository,
  type Logger,
  type PendingActionModel,
  PendingActionsFailure,
} from 'sarvo_shared_core';
import type { PendingActionsApi } from 'selfcareapi/pendingActions';

interface PendingActionServices {
  /**
   * This and `flags` are functions called at each use, so constructing the repository needs
   * neither service yet.
   */
  readonly api: () => PendingActionsApi;
  readonly flags: () => Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
  /** Browsers can't set up direct debit where the lender has no page for it. */
  readonly hasMandates: boolean;
}

/**
 * Three card products share this flag, so they switch on and off together.
 */
const creditCardFlag = 'us_87206_creditcard_signature';
/** Products whose contracts may be signed in the app while their flag is on. */
const signatureFlags = new Map<string, FeatureFlagKey>([
  ['vastro', 'us_78752_vastro_signature'],
  ['cashloan', 'us_84161_cashloan_signature'],
  ['productloan', 'us_84161_posloan_signature'],
  ['paylater', 'us_84161_paylater_signature'],
  ['personalcard', creditCardFlag],
  ['virtualcard', creditCardFlag],
  ['instantcard', creditCardFlag],
]);

export class NewPendingActionsRepository implements INewPendingActionsRepository {
  /**
   * A plain Subject replays nothing: an action opened before somebody subscribes never reaches
   * them.
   */
  readonly opening = new Subject<PendingActionModel>();
  readonly #services: PendingActionServices;

  constructor(services: PendingActionServices) {
    this.#services = services;
  }

  load(): Promise<Result<readonly PendingActionModel[], PendingActionsFailure>> {
    const { api, logger } = this.#services;
    const unexpected = PendingActionsFailure.unexpected();
    return attempt<readonly PendingActionModel[], PendingActionsFailure>(
      async () => {
        // What follows links needs this repository from the start, but none of this.
        const { toPendingActions } = await import('./toPendingActions.ts');
        const items = toPendingActions(await api().pendingActionsGet(), logger);
        return items.filter((item) => this.allowPendingActions(item));
      },
      {
        onHttpError: byStatus({ 401: PendingActionsFailure.unauthorized() }, unexpected),
        unexpected,
        logger,
        message: 'PendingActions failed',
      },
    );
  }

  open(action: PendingActionModel): void {
    this.opening.next(action);
  }

  allowPendingActions({ type, metadata }: PendingActionModel): boolean {
    const isOn = (flag: FeatureFlagKey) => this.#services.flags().isEnabledCached(flag);
    if (type === 'cuidPairing') return isOn('us_60565_pair_cuid_later');
    if (type === 'setupDirectDebit') return this.#services.hasMandates;
    if (type !== 'signContract') return true;
    // Keys are lower case, so the reply's spelling is lowered first: 'CashLoan' finds
    // 'us_84161_cashloan_signature'. A missing or unlisted product type gives undefined, and then
    // the general flag alone decides.
    const productFlag = signatureFlags.get(metadata?.ProductType?.toLowerCase() ?? '');
    return isOn('43709_sign_contract_pending_action') && (productFlag === undefined || isOn(productFlag));
  }
}
