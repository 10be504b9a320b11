import { err, ok, type Result } from 'neverthrow';
import type { RawReply } from 'sarvo_api';
import {
  attempt,
  attemptOnce,
  errorBody,
  type HttpError,
  isJsonObject,
  isNetworkError,
  isUnanswered,
} from 'sarvo_http';
import { OtpFailure, OtpResponse } from 'sarvo_otp';
import type { OtpServices } from 'sarvo_otp/screen';
import type { DateTime, Logger } from 'sarvo_shared_core';
import { codeExpiry, codeSession } from '../domain/signing/codeSession.ts';
import { showTestCode } from './showTestCode';
import type { GivenSignature } from './signing/GivenSignature.ts';

interface Calls {
  readonly request: () => Promise<Pick<RawReply<unknown>, 'headers'>>;
  /** For every code after the first that was sent. */
  readonly regenerate: () => Promise<Pick<RawReply<unknown>, 'headers'>>;
  readonly verify: (code: string) => Promise<unknown>;
  /** Asked where no answer says so: it may have been lost. */
  readonly isSigned: () => Promise<boolean>;
  /** Left out where signing twice does no harm. */
  readonly signature?: Pick<GivenSignature, 'give'>;
}

type CodeRepository = OtpServices['repository'];
type Answer = Promise<Result<OtpResponse, OtpFailure>>;

/** The codes by which one signature is given. */
export class SignatureCodes implements CodeRepository {
  readonly #calls: Calls;
  readonly #logger: Logger;
  #validTo: DateTime | undefined;
  #lastCheck: Answer | undefined;

  constructor(calls: Calls, logger: Logger) {
    this.#calls = calls;
    this.#logger = logger;
  }

  generateOtp(): Answer {
    const { request, regenerate } = this.#calls;
    // A request that failed may not have arrived, and brings the signature along.
    const call = this.#validTo === undefined ? request : regenerate;
    return attempt(async () => {
      const { headers } = await call();
      void showTestCode(headers.authorizationcode);
      this.#validTo = codeExpiry();
      return codeSession(this.#validTo);
    }, this.#expectations('sending a signature code'));
  }

  validateOtpCode({ code }: { readonly code: string }): Answer {
    this.#lastCheck = this.#check(code);
    return this.#lastCheck;
  }

  /** Who left while their code was checked may have signed all the same. */
  async hasSigned(): Promise<boolean> {
    return (await this.#lastCheck)?.isOk() ?? false;
  }

  /** A code that was sent for something else signs nothing. */
  async otpSessionStatus(): Promise<undefined> {}

  async #check(code: string): Answer {
    const { verify, isSigned, signature } = this.#calls;
    const call = () => attemptOnce(() => verify(code), this.#expectations('checking a signature code'));
    const answer = await (signature ? signature.give(call) : call());
    const failure = answer.isErr() && (isUnanswered(answer.error) ? OtpFailure.noConnection() : answer.error);
    const isFinal = failure && ['invalid', 'otpExpired'].includes(failure.case);
    return failure && (isFinal || !(await isSigned()))
      ? err(failure)
      : ok(codeSession(this.#validTo, { validationToken: 'verified' }));
  }

  #expectations(task: string) {
    return {
      unexpected: OtpFailure.unexpected(),
      onHttpError: (error: HttpError): OtpFailure => this.#toFailure(error),
      logger: this.#logger,
      message: `Unexpected error in ${task}`,
    };
  }

  #toFailure(error: HttpError): OtpFailure {
    if (isNetworkError(error)) return OtpFailure.noConnection();
    if (error.status === 409) return this.#toRefusal(errorBody(error));
    return failures[error.status ?? 0] ?? OtpFailure.unexpected();
  }

  #toRefusal(body: unknown): OtpFailure {
    const reason = isJsonObject(body) && body.message;
    if (reason === 'OTP_INCORRECT') return OtpFailure.invalid(codeSession(this.#validTo));
    // After these, the customer can have another one at once.
    if (reason === 'OTP_BLOCKED') return OtpFailure.invalid(new OtpResponse({ remainingAttempts: 0 }));
    if (reason === 'OTP_EXPIRED') return OtpFailure.otpExpired(new OtpResponse());
    return OtpFailure.unexpected();
  }
}

const failures: Partial<Record<number, OtpFailure>> = {
  404: OtpFailure.notFound(),
  422: OtpFailure.clientError(),
  503: OtpFailure.noConnection(),
};
