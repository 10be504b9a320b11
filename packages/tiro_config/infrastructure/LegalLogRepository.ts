/*
 * Reshapes a legal log request into the body that the back-end expects and posts it. Errors are
 * mapped to the one failure of the domain, and the reply's content is dropped.
 */
import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { LegalLogsApi } from 'selfcareapi/legalLogs';
import {
  type ILegalLogRepository,
  LegalLogFailure,
  type LegalLogRequest,
} from '../domain/ILegalLogRepository.ts';

export class LegalLogRepository implements ILegalLogRepository {
  readonly #api: LegalLogsApi;
  readonly #logger: Logger;

  constructor(api: LegalLogsApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  saveLegalLog({
    type,
    category,
    dateTime,
    attributes,
    ...origin
  }: LegalLogRequest): Promise<Result<void, LegalLogFailure>> {
    // The place and the optional device fields pass through under their own names; type and time
    // are renamed.
    const body = {
      ...origin,
      eventType: type,
      category,
      eventDateTime: dateTime,
      eventAtributes: attributes.map((attribute) => ({
        attributeType: attribute.type,
        value: attribute.value && withoutAnd(attribute.value),
      })),
    };
    return attempt(async () => void (await this.#api.legalLogsLogEventPost({ body })), {
      unexpected: LegalLogFailure.notExpected(),
      logger: this.#logger,
      message: 'Unexpected error in legal log repository',
    });
  }
}

/** The back-end stores no "and". */
function withoutAnd(text: string): string {
  // Word boundaries and the i flag turn "Terms AND Conditions" into "Terms & Conditions" but leave
  // "Android" alone.
  return text.replace(/\band\b/gi, '&');
}
