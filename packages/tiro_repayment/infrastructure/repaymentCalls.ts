import type { ServiceLocator } from 'sarvo_core';
import { attempt, attemptOnce, byStatus } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { RepaymentFailure } from '../domain/RepaymentFailure.ts';

/** As the lender's people look for it in the logs. */
export const unexpectedError = 'Unexpected error in repayment repository';

/** What went wrong means the same for every call of repayment. */
export function repaymentCalls(di: ServiceLocator) {
  const unexpected: RepaymentFailure = RepaymentFailure.unexpected();
  const expectations = {
    onHttpError: byStatus<RepaymentFailure>(
      {
        400: RepaymentFailure.badRequest(),
        404: RepaymentFailure.notFound(),
        500: RepaymentFailure.internalServerError(),
      },
      unexpected,
    ),
    unexpected,
    logger: di.get(Logger),
    message: unexpectedError,
  };
  return {
    call: <T>(send: () => Promise<T>, message = unexpectedError) =>
      attempt(send, { ...expectations, message }),
    /** For what must not be done twice. */
    callOnce: <T>(send: () => Promise<T>) => attemptOnce(send, expectations),
  };
}
