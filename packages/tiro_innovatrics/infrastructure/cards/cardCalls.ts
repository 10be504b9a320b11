/*
 * Builds a function that runs one call about identity cards and returns its Result. It looks up
 * whether the customer is an insider, hands the call its options, limits the wait where the flag
 * asks for it and translates HTTP errors. Services are fetched from the locator on each call, not
 * when the function is built.
 */
import type { CallOptions } from 'sarvo_api';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, type HttpError, isConnectionLost } from 'sarvo_http';
import { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { BiometricsFailure } from '../../domain/cards/BiometricsFailure.ts';

/** What each call brings along. */
export interface Terms {
  readonly xTest: boolean;
  readonly options: CallOptions;
}

interface Expectations {
  readonly message: string;
  readonly reasonOf?: (error: HttpError) => BiometricsFailure;
  /** In milliseconds, where the customer waits for the answer. */
  readonly limit?: number;
}

/** Calls the back-end about identity cards. */
export const cardCalls =
  (di: ServiceLocator) =>
  async <T>(
    call: (terms: Terms) => Promise<T>,
    { message, limit, reasonOf = BiometricsFailure.unexpected }: Expectations,
  ) => {
    const patience = new AbortController();
    const isLimited =
      limit !== undefined && di.get(IFeatureFlagRepository).isEnabledCached('us_67687_to_screen_loading');
    // Starts before the insider check, so the time for that check is part of the limit.
    const timer = isLimited ? setTimeout(() => patience.abort(), limit) : undefined;
    // One limit is enough.
    const options = { signal: patience.signal, timeouts: isLimited ? {} : undefined };
    try {
      return await attempt(
        async () => call({ xTest: await di.get(ICurrentUserRepository).isInsider(), options }),
        {
          unexpected: BiometricsFailure.unexpected(),
          onHttpError: (error) => {
            // An error without a response has no status; 0 keeps the comparisons below false for
            // it.
            const { kind, status = 0 } = error;
            if (isConnectionLost(error) || kind === 'cancel') return BiometricsFailure.networkIssue();
            // Decided before reasonOf is asked: 429 and 503 are unavailable whatever the caller
            // says, while a 400 or 422 is left to the caller.
            return status === 429 || status >= 500 ? BiometricsFailure.unavailable() : reasonOf(error);
          },
          logger: di.get(Logger),
          message,
        },
      );
    } finally {
      clearTimeout(timer);
    }
  };
