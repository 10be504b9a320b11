import type { Result } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { attempt, type Expectations } from './attempt.ts';
import type { HttpError } from './HttpError.ts';
import { isConnected } from './isConnected';

/** Nobody knows whether it was done. */
export type Unanswered = Failure<'unanswered'>;

/** Runs a call that must not be done twice. Known not to be done is only what was refused, or never left the device. */
export async function attemptOnce<T, F>(
  call: () => Promise<T>,
  { unexpected, onHttpError = () => unexpected, ...expectations }: Expectations<F>,
): Promise<Result<T, F | Unanswered>> {
  const unanswered = Failure('unanswered');
  let isOffline = !(await isConnected());
  const callOnce = () =>
    call().catch(async (error) => {
      // Where the connection has come back meanwhile, the request may have gone out after all.
      isOffline &&= !(await isConnected());
      throw error;
    });
  return attempt<T, F | Unanswered>(callOnce, {
    ...expectations,
    unexpected: unanswered,
    onHttpError: (error) =>
      isRefusal(error) || (isOffline && error.kind === 'connection') ? onHttpError(error) : unanswered,
  });
}

export const isUnanswered = (failure: object): failure is Unanswered =>
  'case' in failure && failure.case === 'unanswered';

const requestTimeout = 408;

/** Whether the back-end has said no. */
const isRefusal = ({ status = 0 }: HttpError) => status >= 400 && status < 500 && status !== requestTimeout;
