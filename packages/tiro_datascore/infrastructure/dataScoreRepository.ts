/*
 * Builds an object of back-end requests for templates and consents out of the service locator. Its
 * methods share the small helpers above them: `terms` and `getDeviceId` supply request values,
 * `isByDevice` chooses the consent interface, and `ask` runs the request and turns errors into a
 * DataScoreFailure.
 */
import { IPlatformService, KubPlatform } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus } from 'sarvo_http';
import { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { DatascoreControllerApi } from 'selfcareapi/datascore';
import type { CollectionTemplate } from '../domain/CollectionTemplate.ts';
import { DataScoreFailure } from '../domain/failures.ts';

/** Consents and what they allow to be collected, as the back-end has them. */
export function dataScoreRepository(di: ServiceLocator) {
  // Looked up once, when the repository is built, so the API has to be registered by then. The
  // other services are looked up only when a request needs them.
  const api = di.get(DatascoreControllerApi);
  // Spread into the template and consent requests. It is a function, so that each request asks
  // anew whether the present customer is an insider.
  const terms = async () => ({ xTest: await di.get(ICurrentUserRepository).isInsider() });
  const getDeviceId = () => di.get(IPlatformService).getDeviceId();
  const isByDevice = () =>
    di.get(IFeatureFlagRepository).isEnabledCached('us_51471_datascore_consent_validity_v2');
  // `call` runs within attempt, so lookups that it awaits, such as the device id, fail as a Result
  // too.
  const ask = <T>(what: string, call: () => Promise<T>) => {
    const unexpected = DataScoreFailure.unexpected();
    return attempt(call, {
      unexpected,
      onHttpError: byStatus({ 500: DataScoreFailure.internalServerError() }, unexpected),
      logger: di.get(Logger),
      message: `Unexpected error when ${what}`,
    });
  };
  return {
    getTemplate: (eventCode: string) =>
      ask<CollectionTemplate>('requestTemplateEventCodeV2', async () =>
        api.getTemplateV2({ eventCode, platform: KubPlatform.os, ...(await terms()) }),
      ),

    /** The older interface, which only developers still ask. */
    getTemplateByCode: (code: string) =>
      ask<CollectionTemplate>('requestTemplateEventCode', async () =>
        api.getTemplateWithCode({ code, ...(await terms()) }),
      ),

    getConsent: (code: string) =>
      ask('getting all consents', async () => api.getConsentByCode({ code, ...(await terms()) })),

    /** Whether the customer has to agree first. */
    isConsentMissing: (entryPoint: string) =>
      ask('getConsentValidity', async () => {
        // Only the interface by device learns of the entry point; with the flag off, homepage and
        // firstBOD get the same question.
        const { isShow } = isByDevice()
          ? await api.getConsentValidityV2({ body: { deviceId: await getDeviceId(), entryPoint } })
          : await api.getConsentValidity();
        return isShow === true;
      }),

    // Uses the same flag as isConsentMissing, so that a consent is stored where it is later looked
    // for.
    postConsent: (entryPoint: string) =>
      ask<unknown>('postConsentValidity', async () =>
        isByDevice()
          ? api.postConsentValidityV2({
              body: { isAgree: true, deviceId: await getDeviceId(), entryPoint },
            })
          : api.postConsentValidity({ body: { isAgree: true } }),
      ),
  };
}
/**
 * Taken from what the function returns, so a changed method changes this type as well, and with it
 * what LegalConsent picks from it.
 */
export type DataScoreRepository = ReturnType<typeof dataScoreRepository>;
