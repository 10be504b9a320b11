/*
 * Answers whether a visit is needed from a call whose success means no and whose 409 with a
 * certain message means yes. That 409 travels through `attempt` as `visitNeeded` and is then made
 * `ok(true)`; what remains an `err` leaves the question open.
 */
import { err, ok, type Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, errorBody, type HttpError, isJsonObject } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { VnLoanSignatureApi } from 'selfcareapi';

/** Asks whether the customer has to go to a shop before they can sign. */
export function posCheckRepository(di: ServiceLocator) {
  const api = di.get(VnLoanSignatureApi);
  // One failure object serves all calls of this repository, and its type names the error in the
  // result.
  const unexpected = Failure('unexpected');
  return {
    async isVisitNeeded(applicationId: string): Promise<Result<boolean, typeof unexpected>> {
      const reply = await attempt<void, Failure<'visitNeeded'> | typeof unexpected>(
        async () => void (await api.applicationsCheckV2({ applicationId })),
        {
          unexpected,
          onHttpError: (error) => (asksForVisit(error) ? Failure('visitNeeded') : unexpected),
          logger: di.get(Logger),
          message: 'Unexpected error in PosCheckRepository.getCheck',
        },
      );
      if (reply.isOk()) return ok(false);
      return reply.error.case === 'visitNeeded' ? ok(true) : err(reply.error);
    },
  };
}
export type PosCheckRepository = ReturnType<typeof posCheckRepository>;

/**
 * A 409 alone is not enough: with another `Message`, or a body that is no JSON object, it counts
 * as `unexpected`.
 */
function asksForVisit(error: HttpError): boolean {
  const body = errorBody(error);
  const message = isJsonObject(body) && body.Message;
  return error.status === 409 && message === 'POS_VISIT_NEEDED';
}
