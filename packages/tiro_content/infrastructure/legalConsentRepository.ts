/*
 * Fetches the text and version of a consent by its key. Any error that attempt catches is reported
 * by the shared expectations as the one failure 'unexpected', and logged with their message.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { LoanOriginationWorkflowApi } from 'selfcareapi/workflow';

/** What a customer agrees to. Whoever records a consent names the version. */
interface LegalConsent {
  readonly text: string | undefined;
  readonly version: string | undefined;
}

export function legalConsentRepository(di: ServiceLocator) {
  const api = di.get(LoanOriginationWorkflowApi);
  const expectations = {
    unexpected: Failure('unexpected'),
    logger: di.get(Logger),
    message: 'Unexpected error in consent repository',
  };
  return {
    getConsentInfo: (textKey: string) =>
      attempt<LegalConsent, Failure<'unexpected'>>(async () => {
        const { text, version } = await api.consentsTextKeyGet({ textKey });
        // Either may be undefined; the caller must check before recording a version.
        return { text, version };
      }, expectations),
  };
}
