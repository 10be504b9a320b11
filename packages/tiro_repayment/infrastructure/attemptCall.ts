import type { Result } from 'neverthrow';
import { attempt, byStatus } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import { RepaymentFailure } from '../domain/RepaymentFailure.ts';

/** What went wrong means the same for every call of repayment. */
export function attemptCall<T>(logger: Logger, call: () => Promise<T>): Promise<Result<T, RepaymentFailure>> {
  const unexpected = RepaymentFailure.unexpected();
  return attempt<T, RepaymentFailure>(call, {
    onHttpError: byStatus(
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
  });
}
