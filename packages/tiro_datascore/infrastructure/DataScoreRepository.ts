/*
 * Asks the back-end for templates and consents, and tells it when a customer agrees. Each public
 * method only describes its request; #ask runs it and turns whatever goes wrong into a
 * DataScoreFailure. The two validity methods also choose between an interface that knows the
 * device and one that doesn't, by a flag that both read through #isByDevice.
 */
import { type IPlatformService, KubPlatform } from 'kub_platform';
import type { Result } from 'neverthrow';
import { attempt, byStatus } from 'sarvo_http';
import type { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { ConsentTO, DatascoreControllerApi } from 'selfcareapi/datascore';
import type { CollectionTemplate } from '../domain/CollectionTemplate.ts';
import { DataScoreFailure } from '../domain/failures.ts';

interface DataScoreServices {
  readonly api: DatascoreControllerApi;
  readonly currentUser: Pick<ICurrentUserRepository, 'isInsider'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly platform: Pick<IPlatformService, 'getDeviceId'>;
  readonly logger: Logger;
}

/**
 * Callers get failures as values here and have to unwrap them; LegalConsent, for one, takes a
 * failure as "not missing".
 */
type Answer<T> = Promise<Result<T, DataScoreFailure>>;

/** Consents and what they allow to be collected, as the back-end has them. */
export class DataScoreRepository {
  readonly #services: DataScoreServices;

  constructor(services: DataScoreServices) {
    this.#services = services;
  }

  getTemplate(eventCode: string): Answer<CollectionTemplate> {
    // The first argument goes only into the log message, here "Unexpected error when
    // requestTemplateEventCodeV2".
    return this.#ask('requestTemplateEventCodeV2', async ({ api, currentUser }) =>
      api.getTemplateV2({ eventCode, platform: KubPlatform.os, xTest: await currentUser.isInsider() }),
    );
  }

  /** The older interface, which only developers still ask. */
  getTemplateByCode(code: string): Answer<CollectionTemplate> {
    return this.#ask('requestTemplateEventCode', async ({ api, currentUser }) =>
      api.getTemplateWithCode({ code, xTest: await currentUser.isInsider() }),
    );
  }

  getConsent(code: string): Answer<ConsentTO> {
    return this.#ask('getting all consents', async ({ api, currentUser }) =>
      api.getConsentByCode({ code, xTest: await currentUser.isInsider() }),
    );
  }

  /** Whether the customer has to agree first. */
  isConsentMissing(entryPoint: string): Answer<boolean> {
    return this.#ask('getConsentValidity', async ({ api, platform }) => {
      // By device, the answer depends on this device and on the place where the customer is asked.
      // The other interface gets neither, so `entryPoint` has no effect there.
      const { isShow } = this.#isByDevice
        ? await api.getConsentValidityV2({ body: { deviceId: await platform.getDeviceId(), entryPoint } })
        : await api.getConsentValidity();
      // An answer that leaves isShow out counts as not missing.
      return isShow === true;
    });
  }

  /**
   * Must choose the same interface as isConsentMissing, or a consent would be given in one and
   * looked for in the other. Both therefore use #isByDevice.
   */
  postConsent(entryPoint: string): Answer<unknown> {
    const isAgree = true;
    return this.#ask('postConsentValidity', async ({ api, platform }) =>
      this.#isByDevice
        ? api.postConsentValidityV2({ body: { isAgree, deviceId: await platform.getDeviceId(), entryPoint } })
        : api.postConsentValidity({ body: { isAgree } }),
    );
  }

  /**
   * Read at each call and not kept, so a flag that changes counts from the next request on.
   */
  get #isByDevice(): boolean {
    return this.#services.flags.isEnabledCached('us_51471_datascore_consent_validity_v2');
  }

  /**
   * The services are handed to `call` within attempt, so a device id or an insider mark that can't
   * be read becomes a failure just as a failed request does.
   */
  #ask<T>(what: string, call: (services: DataScoreServices) => Promise<T>): Answer<T> {
    const unexpected = DataScoreFailure.unexpected();
    return attempt(() => call(this.#services), {
      unexpected,
      onHttpError: byStatus({ 500: DataScoreFailure.internalServerError() }, unexpected),
      logger: this.#services.logger,
      message: `Unexpected error when ${what}`,
    });
  }
}
