/*
 * Wraps calls to the back-end so that they end in a `Result` with a `RepaymentFailure` instead of
 * an exception. The two wrappers differ in whether a call may be repeated, and in that the second
 * can also end as `Unanswered`.
 */
import type { Result } from 'neverthrow';
import { attempt, attemptOnce, byStatus, type Unanswered } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import { RepaymentFailure } from '../domain/RepaymentFailure.ts';

/** What went wrong means the same for every call of repayment. */
export const attemptCall = <T>(
  logger: Logger,
  call: () => Promise<T>,
): Promise<Result<T, RepaymentFailure>> => attempt(call, expectations(logger));

/** For what must not be done twice. */
export const attemptCallOnce = <T>(
  logger: Logger,
  call: () => Promise<T>,
): Promise<Result<T, RepaymentFailure | Unanswered>> => attemptOnce(call, expectations(logger));

/**
 * Both wrappers take their expectations from here, so a status added to the table counts for reads
 * and one-time calls alike. Statuses that aren't listed fall back to `unexpected`.
 */
function expectations(logger: Logger) {
  const unexpected: RepaymentFailure = RepaymentFailure.unexpected();
  return {
    onHttpError: byStatus<RepaymentFailure>(
      {
        400: RepaymentFailure.badRequest(),
        404: RepaymentFailure.notFound(),
        500: RepaymentFailure.internalServerError(),
      },
      unexpected,
    ),
    unexpected,
    logger,
    message: 'Unexpected error in repayment repository',
  };
}
