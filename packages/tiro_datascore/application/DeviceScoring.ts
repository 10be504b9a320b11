/*
 * Collects device data for a consenting customer and sends it with a fresh access token. Both
 * entry points, look and lookAfterConsent, pass through #forCustomer, which queues the runs and
 * drops those whose customer has changed. The shared middle part fetches the template, asks for
 * permissions, collects and sends, in that order. Failures in that part are logged and not passed
 * on, so callers are not disturbed by them. The customer is compared again after slow steps,
 * because somebody else may have signed in meanwhile.
 */
import type { IIdentityRepository, ITokenManager } from 'sarvo_auth';
import { inTurn } from 'sarvo_bloc';
import type { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { DatascoreRequestType, IDeviceScoring } from 'tiro_domain';
import type { CollectionTemplate } from '../domain/CollectionTemplate.ts';
import { entryPoints } from '../domain/entryPoints.ts';
import type { IScoringDevice } from '../domain/IScoringDevice.ts';
import type { CredolabRepository } from '../infrastructure/CredolabRepository.ts';
import type { DatascoreStorage } from '../infrastructure/DatascoreStorage.ts';
import type { DataScoreRepository } from '../infrastructure/dataScoreRepository.ts';

/**
 * Each service is narrowed to the methods used here, so a plain object with just those methods
 * will do in its place.
 */
interface DeviceScoringServices {
  readonly repository: Pick<DataScoreRepository, 'getTemplate' | 'isConsentMissing'>;
  readonly storage: Pick<DatascoreStorage, 'setLastCheck'>;
  readonly device: IScoringDevice;
  readonly credolab: Pick<CredolabRepository, 'executeCredolab' | 'executeIovation'>;
  readonly identity: Pick<IIdentityRepository, 'refreshToken'>;
  readonly tokens: Pick<ITokenManager, 'getTokens'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'isInsider' | 'userId'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
}

/** Collects what the customer has allowed, and brings it to the back-end. */
export class DeviceScoring implements IDeviceScoring {
  readonly #services: DeviceScoringServices;
  readonly #inTurn = inTurn();

  constructor(services: DeviceScoringServices) {
    this.#services = services;
  }

  /** For steps that don't ask for the consent themselves. While nobody knows of one, nothing is collected. */
  look(eventCode: string, flowId?: string): Promise<void> {
    const { repository, credolab, flags } = this.#services;
    // Either flag lets the run begin, but #process asks for us51471_run_datascore again. With
    // f36229_run_credolab alone, executeIovation runs and no data is collected.
    const isOn =
      flags.isEnabledCached('us51471_run_datascore') || flags.isEnabledCached('f36229_run_credolab');
    if (!isOn) return Promise.resolve();
    return this.#forCustomer(async (isHere) => {
      // An answer that failed is read as true, that is as missing, so an unreachable back-end
      // stops the run before anything touches the device.
      if ((await repository.isConsentMissing(entryPoints.firstBOD)).unwrapOr(true)) return;
      await credolab.executeIovation(flowId);
      await this.#process(eventCode, isHere);
    });
  }

  /** To be called only once the customer has agreed. */
  lookAfterConsent(eventCode: string, requestType: DatascoreRequestType): Promise<void> {
    return this.#forCustomer(async (isHere) => {
      await this.#process(eventCode, isHere);
      // Collecting and sending can take a while, so the customer is compared once more. This step
      // is reached even when #process has logged a failure or was switched off by its flag.
      if (requestType === 'homepage' && (await isHere())) await this.#services.credolab.executeCredolab();
    });
  }

  /**
   * One after the other, as the system asks for one permission at a time.
   * Whoever signs in meanwhile has allowed nothing.
   */
  async #forCustomer(look: (isHere: () => Promise<boolean>) => Promise<void>): Promise<void> {
    const { currentUser } = this.#services;
    // Read before queueing, not inside the turn: if Lan's call waits and Nam has signed in by its
    // turn, the ids differ and the run is skipped. Read later, it would take Nam for the one who
    // agreed.
    const customer = await currentUser.userId();
    const isHere = async () => (await currentUser.userId()) === customer;
    await this.#inTurn(async () => {
      if (await isHere()) await look(isHere);
    });
  }

  async #process(eventCode: string, isHere: () => Promise<boolean>): Promise<void> {
    const { flags, storage, repository, device, logger } = this.#services;
    if (!flags.isEnabledCached('us51471_run_datascore')) return;
    try {
      // Noted before the template is fetched, so the check counts as done even if a later step
      // fails.
      if (eventCode === 'REGULAR') await storage.setLastCheck();
      // A failed request does not end the run: collect is still called, with an undefined template
      // and no permissions asked for by name.
      const template = (await repository.getTemplate(eventCode)).unwrapOr(undefined);
      // Has to come before collect, which may depend on what is granted here.
      await this.#askForPermissions(template);
      const data = await device.collect({ eventCode, template });
      // If the customer changed during the collecting, the data is dropped.
      if (await isHere()) await this.#bring(data);
    } catch (error) {
      logger.e('Error Fetch Data', error);
    }
  }

  /** What needs no permission can be collected all the same. */
  async #askForPermissions(template: CollectionTemplate | undefined): Promise<void> {
    const { device, logger } = this.#services;
    const permissions = await this.#permissionsFor(template);
    await device
      .askForPermissions(permissions)
      .catch((error: unknown) => logger.wtf('Unexpected error when requestPermission', error));
  }

  async #permissionsFor(template: CollectionTemplate | undefined): Promise<readonly string[]> {
    const { device, logger } = this.#services;
    // Covers an undefined template, one without items and one with an empty list; all three yield
    // no permissions.
    if (!template?.items?.length) {
      logger.e('Permission Datascore Empty');
      return [];
    }
    // The empty list keeps the run going, so a failure here costs the permissions but not the
    // collecting.
    return device.getRequiredPermissions(template).catch((error: unknown) => {
      logger.wtf('Unexpected error when getPermissions', error);
      return [];
    });
  }

  async #bring(data: string): Promise<void> {
    // Caught here rather than in #process, so that a failed sending is logged under its own
    // message and not as a failure to fetch data.
    try {
      await this.send(data);
    } catch (error) {
      this.#services.logger.wtf('Unexpected error when triggerWorkManager', error);
    }
  }

  /** Nothing goes out once the customer has signed out. */
  async send(data: string): Promise<void> {
    const { identity, tokens, currentUser, device } = this.#services;
    // Both are read before the refresh, so the id can be compared with the one that holds
    // afterwards.
    const [customer, isInsider] = await Promise.all([currentUser.userId(), currentUser.isInsider()]);
    // Must precede getTokens, or a token that has become invalid meanwhile would be sent.
    await identity.refreshToken({ onlyIfInvalid: true });
    const accessToken = (await tokens.getTokens())?.accessToken;
    // Both conditions are needed: after a sign-out there may be no token, or there may be one that
    // belongs to somebody else.
    if (accessToken && (await currentUser.userId()) === customer)
      await device.send({ accessToken, isInsider, data });
  }
}
