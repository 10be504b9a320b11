/*
 * Asks the back-end to send a one-time code or to check a typed one, and gives the outcome as a
 * `Result`. Replies become an `OtpResponse` with times by the device's clock, which is kept under
 * the recipient until a right code or the end of its times removes it. Both requests run inside
 * `#attempt`, where HTTP errors become failures through `toFailure`. `otpSessionStatus` only reads
 * what was kept and asks the back-end nothing.
 */
import { OtpRequestType as ApiRequestType, type OTPv2Api, type OtpRecipientType } from 'mobilecommonapi';
import { err, ok, type Result } from 'neverthrow';
import { attempt, errorBody, type HttpError, isJsonObject, isNetworkError } from 'sarvo_http';
import { type DateTime, epochMilliseconds, instantAt, type Logger } from 'sarvo_shared_core';
import { OtpFailure } from '../domain/OtpFailure.ts';
import type { OtpRequestType } from '../domain/OtpRequestType.ts';
import { OtpResponse } from '../domain/OtpResponse.ts';
import type { TypedCode } from '../domain/TypedCode.ts';
import type { OtpLockStorage } from './OtpLockStorage.ts';
import { readResponse } from './storedResponse.ts';

interface OtpRepositoryOptions {
  readonly api: OTPv2Api;
  readonly locks: OtpLockStorage;
  readonly logger: Logger;
  /**
   * `Date.now` when left out. `locks` must go by the same clock, as it judges the times that are
   * set here.
   */
  readonly clock?: () => number;
}

type Reply = Awaited<ReturnType<OTPv2Api['commonOtpV2ValidatePost']>>;

/** Has one-time codes sent and checked. */
export class OtpRepository {
  readonly #options: OtpRepositoryOptions;
  readonly #clock: () => number;

  constructor(options: OtpRepositoryOptions) {
    this.#options = options;
    this.#clock = options.clock ?? Date.now;
  }

  generateOtp(
    recipient: string,
    recipientType: OtpRecipientType,
    requestType: OtpRequestType,
  ): Promise<Result<OtpResponse, OtpFailure>> {
    const { api, locks } = this.#options;
    return this.#attempt(async () => {
      // The endpoint for a price by risk is sent neither `recipientType` nor `otpType`.
      const reply =
        requestType === 'riskBasedPricing'
          ? await api.commonOtpV2GenerateWithEvaluatePost({
              body: { recipient, processType: 'RISK_BASED_PRICING' },
            })
          : await api.commonOtpV2GeneratePost({
              body: { recipient, recipientType, otpType: toApiType(requestType) },
            });
      const response = this.#toResponse(reply);
      // A store that fails does not fail the request, since `locks` logs the error and goes on.
      // When the request itself throws, this is not reached and the earlier record stays.
      await locks.set(recipient, response);
      return ok(response);
    });
  }

  /** Succeeds with a `validationToken` only. */
  validateOtpCode({
    code,
    recipient,
    secret,
    sessionId,
  }: TypedCode): Promise<Result<OtpResponse, OtpFailure>> {
    const { api, locks } = this.#options;
    return this.#attempt(async () => {
      const sentAt = this.#clock();
      const response = this.#toResponse(
        await api.commonOtpV2ValidatePost({ body: { sessionId, code, secret } }),
      );
      if (response.validationToken) {
        // Otherwise `otpSessionStatus` would still give the session of a code that has been used.
        await locks.delete(recipient);
        return ok(response);
      }
      await locks.set(recipient, response);
      // Without a `validTo` the code counts as wrong, not as expired.
      const isExpired = response.validTo !== undefined && epochMilliseconds(response.validTo) < sentAt;
      return err(isExpired ? OtpFailure.otpExpired(response) : OtpFailure.invalid(response));
    });
  }

  /** What the back-end last told of a code for this recipient that is still to be typed. */
  otpSessionStatus(recipient: string): Promise<OtpResponse | undefined> {
    return this.#options.locks.get(recipient);
  }

  /** By the device's clock: the periods count, not the back-end's own times. */
  #toResponse(reply: Omit<Reply, 'validationToken'> & Partial<Reply>): OtpResponse {
    // `lockedUntil` only tells that there is a lock; its end comes from the period. With 60
    // seconds it ends 60 000 ms from now, whatever date the reply has.
    const { validPeriodInSeconds, lockedPeriodInSeconds, lockedUntil } = reply;
    return new OtpResponse({
      validationToken: reply.validationToken,
      sessionId: reply.sessionId,
      remainingAttempts: reply.remainingAttempts,
      remainingResendAttempts: reply.remainingResendAttempts,
      validTo: this.#in(validPeriodInSeconds),
      lockedUntil: lockedUntil && this.#in(lockedPeriodInSeconds),
    });
  }

  #in(seconds: number | undefined): DateTime | undefined {
    // Only a missing period gives no time: 0 gives the present moment, and a negative one a time
    // in the past.
    if (seconds === undefined) return undefined;
    return instantAt(this.#clock() + seconds * 1000);
  }

  async #attempt(
    call: () => Promise<Result<OtpResponse, OtpFailure>>,
  ): Promise<Result<OtpResponse, OtpFailure>> {
    const outcome = await attempt<Result<OtpResponse, OtpFailure>, OtpFailure>(call, {
      onHttpError: toFailure,
      unexpected: OtpFailure.unexpected(),
      logger: this.#options.logger,
      message: 'Unexpected error in otp repository',
    });
    // The outer result tells whether `call` threw, the inner one is what it returned; callers get
    // the two as one.
    return outcome.andThen((answer) => answer);
  }
}

/** None for what the back-end does not know. */
const toApiType = (requestType: OtpRequestType) => ApiRequestType.values.find((type) => type === requestType);

const failures: Partial<Record<number, OtpFailure>> = {
  404: OtpFailure.notFound(),
  422: OtpFailure.clientError(),
  503: OtpFailure.noConnection(),
};

function toFailure(error: HttpError): OtpFailure {
  if (isNetworkError(error)) return OtpFailure.noConnection();
  // Only a `lockedUntil` that can be read makes a 400 a wait; text such as "soon" ends as
  // unexpected. The date is taken as the body has it, not counted from a period as in
  // `#toResponse`.
  if (error.status === 400) {
    const body = errorBody(error);
    const response = isJsonObject(body) ? readResponse({ ...body }) : undefined;
    return response?.lockedUntil ? OtpFailure.notAvailableYet(response) : OtpFailure.unexpected();
  }
  // No failure is listed under 0, so an error without a status ends as unexpected, like 401 or
  // 500.
  return failures[error.status ?? 0] ?? OtpFailure.unexpected();
}
