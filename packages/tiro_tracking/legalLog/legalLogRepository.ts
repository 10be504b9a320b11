/*
 * Sends one legal record to the back-end, with its fields renamed to those of the API and the word
 * "and" replaced in attribute values. The call runs inside `attempt`, which gets the logger and
 * undefined as the fallback, so callers need no catch of their own.
 */
import { attempt } from 'sarvo_http';
import type { DateTime, Logger } from 'sarvo_shared_core';
import type {
  LegalEventAttributeType,
  LegalEventCategory,
  LegalEventType,
  LegalLogsApi,
} from 'selfcareapi/legalLogs';

/** A consent of the customer, or another step that may have to be proven later. */
export interface LegalLogRequest {
  readonly type: LegalEventType;
  readonly category: LegalEventCategory;
  readonly dateTime: DateTime;
  /**
   * Their order is kept in the request.
   */
  readonly attributes: readonly LegalLogAttribute[];
  readonly location: { readonly latitude: number; readonly longitude: number };
  readonly imeiCode?: string | undefined;
  readonly deviceId?: string | undefined;
  readonly ipAddress?: string | undefined;
}

export interface LegalLogAttribute {
  readonly type: LegalEventAttributeType;
  readonly value?: string | undefined;
}

export const legalLogRepository = (api: LegalLogsApi, logger: Logger) => ({
  /** Never fails. */
  async saveLegalLog({ type, category, dateTime, attributes, ...origin }: LegalLogRequest): Promise<void> {
    // `origin` goes out under its own names, so a field added to the request type reaches the
    // back-end unchanged. Empty or missing attribute values skip the replacement.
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
    await attempt(() => api.legalLogsLogEventPost({ body }), {
      unexpected: undefined,
      logger,
      message: 'Unexpected error in legal log repository',
    });
  },
});
export type LegalLogRepository = ReturnType<typeof legalLogRepository>;

/** The back-end stores no "and". */
function withoutAnd(text: string): string {
  // Whole words only, in upper or lower case: "Terms and Brand" becomes "Terms & Brand".
  return text.replace(/\band\b/gi, '&');
}
