import { err, ok, type Result } from 'neverthrow';
import type { RawReply } from 'sarvo_api';
import { wait } from 'sarvo_bloc';
import {
  attempt,
  attemptOnce,
  errorBody,
  HttpError,
  isJsonObject,
  isNetworkError,
  isUnanswered,
  type Unanswered,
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

/** In milliseconds. A signature whose answer got lost is noted by then, or nobody can tell. */
const longestNoting = 25_000;
const askInterval = 4000;

/** What gateways answer that have waited for the back-end in vain. */
const givenUp = [502, 504];

/** The codes by which one signature is given. */
export class SignatureCodes implements CodeRepository {
  readonly #calls: Calls;
  readonly #logger: Logger;
  #validTo: DateTime | undefined;
  #lastCheck: Answer | undefined;
  #isChecking = false;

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
    this.#isChecking = true;
    this.#lastCheck = this.#check(code).finally(() => {
      this.#isChecking = false;
    });
    return this.#lastCheck;
  }

  /** Whether a code is on its way: who leaves now may sign all the same, and has yet to read how it ended. */
  get isChecking(): boolean {
    return this.#isChecking;
  }

  /** Waits for the code that is being checked. Nothing where none was typed. */
  async lastCheck(): Promise<Result<OtpResponse, OtpFailure> | undefined> {
    return this.#lastCheck;
  }

  async hasSigned(): Promise<boolean> {
    return (await this.lastCheck())?.isOk() ?? false;
  }

  /** A code that was sent for something else signs nothing. */
  async otpSessionStatus(): Promise<undefined> {}

  async #check(code: string): Answer {
    const { verify, isSigned, signature } = this.#calls;
    /** What the back-end said that can't say whether it has taken the code. */
    let trouble: OtpFailure | undefined;
    const send = () =>
      verify(code).catch((error: unknown) => {
        if (error instanceof HttpError && isTrouble(error)) trouble = this.#toFailure(error);
        throw error;
      });
    const call = async (): Promise<Result<unknown, OtpFailure | Unanswered>> => {
      const answer = await attemptOnce(send, this.#expectations('checking a signature code'));
      const isLost = answer.isErr() && isUnanswered(answer.error) && !trouble;
      return isLost && (await this.#isNoted()) ? ok(undefined) : answer;
    };
    const answer = await (signature ? signature.give(call, isSigned) : call());
    if (answer.isOk()) return this.#signed();
    if (isUnanswered(answer.error)) return err(trouble ?? OtpFailure.unanswered());
    const isFinal = ['invalid', 'otpExpired'].includes(answer.error.case);
    return isFinal || !(await isSigned()) ? err(answer.error) : this.#signed();
  }

  #signed = () => ok(codeSession(this.#validTo, { validationToken: 'verified' }));

  /** Where no answer came, only the lender can tell whether the code has reached him. */
  async #isNoted(): Promise<boolean> {
    let isLate = false;
    const ask = async () => {
      while (!isLate) {
        if (await this.#calls.isSigned()) return true;
        await wait(askInterval);
      }
      return false;
    };
    const giveUp = async () => {
      await wait(longestNoting);
      isLate = true;
      return false;
    };
    return Promise.race([ask(), giveUp()]);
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

/** The back-end, or who stands before it, has answered, but says nothing of the code. */
const isTrouble = ({ status = 0 }: HttpError) => status >= 500 && !givenUp.includes(status);

const failures: Partial<Record<number, OtpFailure>> = {
  404: OtpFailure.notFound(),
  422: OtpFailure.clientError(),
  503: OtpFailure.noConnection(),
};
