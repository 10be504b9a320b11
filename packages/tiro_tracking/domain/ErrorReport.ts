import type { JsonValue } from 'sarvo_http';

/** What the app has just done, for the lender to find out what went wrong. Without secrets. */
export interface ReportErrorModel {
  readonly createdAt: string;
  /** The oldest first. */
  readonly apiCalls: readonly ReportErrorItem[];
  readonly cuid: string | null;
  readonly muid: string | null;
  /** "3.14.0 (1402)" */
  readonly appVersion: string;
  readonly userName: string | null;
}

export interface ReportErrorItem {
  readonly createdTime: string;
  readonly method: string;
  readonly server: string;
  readonly endpoint: string;
  readonly client: string;
  readonly requestHeaders: JsonValue;
  readonly requestBody: JsonValue;
  readonly responseCode: number | null;
  readonly responseHeaders: JsonValue;
  readonly responseBody: JsonValue;
}
