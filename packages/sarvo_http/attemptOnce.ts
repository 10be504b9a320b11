import type { Result } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { attempt, type Expectations } from './attempt.ts';
import type { HttpError } from './HttpError.ts';

/** Nobody knows whether it was done. */
export type Unanswered = Failure<'unanswered'>;

/** Runs a call that must not be done twice. Only what the back-end refused is known not to be done. */
export function attemptOnce<T, F>(
  call: () => Promise<T>,
  { unexpected, onHttpError = () => unexpected, ...expectations }: Expectations<F>,
): Promise<Result<T, F | Unanswered>> {
  const unanswered = Failure('unanswered');
  return attempt<T, F | Unanswered>(call, {
    ...expectations,
    unexpected: unanswered,
    onHttpError: (error) => (isRefusal(error) ? onHttpError(error) : unanswered),
  });
}

const requestTimeout = 408;

const isRefusal = ({ status = 0 }: HttpError) => status >= 400 && status < 500 && status !== requestTimeout;
