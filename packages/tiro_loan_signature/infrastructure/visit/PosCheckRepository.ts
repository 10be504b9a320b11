/*
 * Turns one back-end check into a yes or no. Success means that no visit is needed; the yes
 * arrives as an HTTP error, which `attempt` carries as the failure `visitNeeded` until
 * `isVisitNeeded` makes it `ok(true)`. Other HTTP errors stay errors, so a caller can tell "no"
 * from "not known".
 */
import { err, ok, type Result } from 'neverthrow';
import { attempt, errorBody, type HttpError, isJsonObject } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import type { VnLoanSignatureApi } from 'selfcareapi';

/** Asks whether the customer has to go to a shop before they can sign. */
export class PosCheckRepository {
  readonly #api: Pick<VnLoanSignatureApi, 'applicationsCheckV2'>;
  readonly #logger: Logger;

  constructor(api: Pick<VnLoanSignatureApi, 'applicationsCheckV2'>, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  async isVisitNeeded(applicationId: string): Promise<Result<boolean, Failure<'unexpected'>>> {
    const unexpected = Failure('unexpected');
    const reply = await attempt<void, Failure<'visitNeeded'> | Failure<'unexpected'>>(
      async () => void (await this.#api.applicationsCheckV2({ applicationId })),
      {
        unexpected,
        onHttpError: (error) => (asksForVisit(error) ? Failure('visitNeeded') : unexpected),
        logger: this.#logger,
        message: 'Unexpected error in PosCheckRepository.getCheck',
      },
    );
    if (reply.isOk()) return ok(false);
    return reply.error.case === 'visitNeeded' ? ok(true) : err(reply.error);
  }
}

/**
 * Status and message must both match. A body that is no JSON object makes `message` false, so such
 * a 409 is `unexpected`.
 */
function asksForVisit(error: HttpError): boolean {
  const body = errorBody(error);
  const message = isJsonObject(body) && body.Message;
  return error.status === 409 && message === 'POS_VISIT_NEEDED';
}
