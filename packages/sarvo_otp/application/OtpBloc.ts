/*
 * Drives the one-time-code screen from sending a code to handing over its token. `init` fills the
 * state and either takes up an earlier code or adds `sendMessage`. Typing and pasting store the
 * code in the state and then add `submitCode`, which checks what the state holds. The answers to
 * both calls end up in `failureOrSuccess` by way of `#changesBy`. After a success, the check stays
 * loading until the caller adds `otpTokenProcessingFinished`.
 */
import { err, ok, type Result } from 'neverthrow';
import { Bloc, type CaseOf, type Handlers } from 'sarvo_bloc';
import type { ICurrentUserRepository } from 'sarvo_shared_core';
import type { Tracking } from 'tiro_tracking';
import { OtpCodeHelper } from '../domain/OtpCodeHelper.ts';
import { OtpFailure } from '../domain/OtpFailure.ts';
import { otpEventCategories } from '../domain/OtpRequestType.ts';
import { OtpResponse } from '../domain/OtpResponse.ts';
import type { OtpRepository } from '../infrastructure/OtpRepository.ts';
import type { OtpTrackingEvent } from '../infrastructure/otpEvents.ts';
import { OtpEvent } from './OtpEvent.ts';
import { OtpState, responseOf } from './OtpState.ts';

type EventOf<K extends keyof typeof OtpEvent> = CaseOf<Pick<typeof OtpEvent, K>>;
type Answer = Result<OtpResponse, OtpFailure>;

export interface OtpServices {
  readonly currentUser: Pick<ICurrentUserRepository, 'isInsider'>;
  readonly tracking: Pick<Tracking<OtpTrackingEvent>, 'track'>;
  readonly repository: Pick<OtpRepository, 'generateOtp' | 'validateOtpCode' | 'otpSessionStatus'>;
  /**
   * Gives the time in milliseconds, as `Date.now` does, which stands in when it is left out.
   */
  readonly clock?: () => number;
}

/** Has a code sent, takes what the customer types, and has it checked. Journeys with codes of their own replace the two calls. */
export class OtpBloc extends Bloc<OtpEvent, OtpState> {
  readonly #options: OtpServices;

  constructor(options: OtpServices) {
    super(OtpState.initialize());
    this.#options = options;
  }

  protected override readonly ignoredWhilePending = ['sendMessage', 'resendMessage', 'submitCode'] as const;

  protected readonly handlers: Handlers<OtpEvent> = {
    init: (event) => this.#init(event),
    sendMessage: () => this.#sendMessage(),
    resendMessage: () => this.add(OtpEvent.sendMessage()),
    onResendTimerFinished: () => this.patch({ shouldShowResendTimer: false }),
    pasteCodeFromMessage: ({ messageWithOtp }) => {
      if (this.#isAccepted()) return;
      // Looks for the usual length of the recipient type, not the lengths given to `init`: "Ma OTP
      // cua ban la 123456" to a phone number gives "123456". A message without a code changes
      // nothing.
      const code = OtpCodeHelper.getCodeFromMessage(messageWithOtp, this.state.recipientType);
      if (code === '') return;
      // Has to come before `submitCode` is added, as the check reads the code from the state.
      this.patch({ code });
      this.#track('otpAutofillEnter');
      this.add(OtpEvent.submitCode());
    },
    inputCode: ({ code }) => this.#inputCode(code),
    submitCode: async () => {
      // Locks the input for the length of the check; `#changesBy` unlocks it again with either
      // answer.
      this.patch({
        generateState: 'isCompleted',
        validateState: 'isLoading',
        codeInputEnabled: false,
        shouldClearCode: false,
      });
      const answer = (await this.validateOtpCode(this.state)).mapErr(orUsedUp);
      this.patch({
        ...this.#changesBy(answer, false),
        generateState: 'isCompleted',
        // Goes on while the caller makes use of the token.
        validateState: answer.isOk() ? 'isLoading' : 'isCompleted',
      });
    },
    otpTokenProcessingFinished: () =>
      this.patch({ generateState: 'isCompleted', validateState: 'isCompleted', shouldClearCode: true }),
  };

  protected generateOtp({ entityToVerify, recipientType, requestType }: OtpState): Promise<Answer> {
    return this.#options.repository.generateOtp(entityToVerify, recipientType, requestType);
  }

  protected validateOtpCode({ code, entityToVerify, secret, sessionId }: OtpState): Promise<Answer> {
    return this.#options.repository.validateOtpCode({ code, recipient: entityToVerify, secret, sessionId });
  }

  #track(event: OtpTrackingEvent): void {
    // The screen name follows from the request type: `loginTiro` is tracked under
    // `account_login_otp`.
    this.#options.tracking.track(event, { screen: otpEventCategories[this.state.requestType] });
  }

  async #init(event: EventOf<'init'>): Promise<void> {
    this.patch({ generateState: 'showInitialDialog', validateState: 'isInitial' });
    const { entityToVerify, requestType, recipientType, secret } = event;
    // Capped by the longest length, so a shortest of 8 with a longest of 6 becomes 6.
    const codeMinLength = OtpCodeHelper.getCodeMinLength(
      recipientType,
      event.codeMinLength,
      event.codeMaxLength,
    );
    const codeMaxLength = OtpCodeHelper.getCodeMaxLength(recipientType, event.codeMaxLength);
    const { currentUser, repository } = this.#options;
    // Neither question needs the other's answer, so they run side by side.
    const [isInsider, earlier] = await Promise.all([
      currentUser.isInsider(),
      repository.otpSessionStatus(entityToVerify),
    ]);
    // While no new code can be sent, the earlier one still counts.
    const isWaiting = earlier?.isTimeValid(this.#now()) === true;
    // When no earlier code counts, the first spread adds nothing. The recipient and request type
    // must be in the state before `sendMessage` is added below, since `generateOtp` takes them
    // from there. Lengths of 6 and 6 make a fixed length, 4 and 8 do not.
    this.patch({
      ...(earlier && isWaiting && this.#changesBy(ok(earlier), true)),
      generateState: isWaiting ? 'isCompleted' : 'isInitial',
      validateState: 'isInitial',
      entityToVerify,
      requestType,
      recipientType,
      secret,
      codeMinLength,
      codeMaxLength,
      requiresFixedLengthCode: codeMinLength === codeMaxLength,
      isInsider,
    });
    if (!isWaiting) this.add(OtpEvent.sendMessage());
  }

  async #sendMessage(): Promise<void> {
    const { failureOrSuccess: last } = this.state;
    // After a lost connection nobody here knows whether the request got through, so a code may be
    // on its way already.
    const mayBeSent = last?.isErr() && last.error.case === 'noConnection';
    this.patch({
      generateState: 'isLoading',
      validateState: 'isInitial',
      otpSentCount: this.state.otpSentCount + 1,
      codeInputEnabled: false,
    });
    // Reads the state after the patch, so an overriding `generateOtp` sees the raised count.
    const reply = await this.generateOtp(this.state);
    // Refused for the sake of a code that was sent, though the reply got lost: it counts.
    const answer = mayBeSent ? reply.orElse(orSentBefore) : reply;
    if (answer.isErr() && answer.error.case === 'unexpected') {
      // Replaces the whole state by a fresh one with the failure flag set: recipient, session and
      // count are gone too. Returning keeps the patch below from clearing that flag.
      this.emit(OtpState.otpGenerationError());
      return;
    }
    this.patch({
      ...this.#changesBy(answer, false),
      generateState: 'isCompleted',
      validateState: 'isInitial',
    });
  }

  /** A code was taken, and the caller makes use of its token. What a message brings now was typed already. */
  #isAccepted(): boolean {
    const { validateState, failureOrSuccess } = this.state;
    // Loading alone would not do, since it is also set while a check is still running. The token
    // tells the two apart.
    return validateState === 'isLoading' && responseOf(failureOrSuccess)?.validationToken !== undefined;
  }

  #inputCode(code: string): void {
    if (this.#isAccepted()) return;
    const { recipientType, codeMinLength, codeMaxLength } = this.state;
    // Only the longest length submits by itself. With lengths of 4 to 8, the fourth digit just
    // marks the code as long enough, and the eighth sends it off.
    if (code.length === codeMaxLength) {
      this.patch({ code, shouldClearCode: false });
      this.#track('otpOnLastInputEnter');
      this.add(OtpEvent.submitCode());
      return;
    }
    // Before `init` the shortest length is undefined, and the usual one for the recipient type is
    // taken: 6 for a phone number.
    const shortest = OtpCodeHelper.getCodeMinLength(recipientType, codeMinLength, codeMaxLength);
    this.patch({ code, isEnteredCodeLengthValid: code.length >= shortest, shouldClearCode: false });
  }

  /**
   * What sending, checking and resuming have in common. A failure without a response, such as
   * `noConnection`, keeps the known session id and hides the resend timer. The validity of the
   * length starts over, as the next input decides it anew.
   */
  #changesBy(answer: Answer, autofocus: boolean): Partial<OtpState> {
    const response = responseOf(answer);
    return {
      failureOrSuccess: answer,
      sessionId: response?.sessionId ?? this.state.sessionId,
      shouldShowResendTimer: response?.isTimeValid(this.#now()) ?? false,
      hasOtpGenerationFailed: false,
      codeInputEnabled: true,
      autofocus,
      isEnteredCodeLengthValid: false,
    };
  }

  #now(): number {
    return (this.#options.clock ?? Date.now)();
  }
}

/** A code that nobody knows any more was taken before, by an answer that got lost: trying it again is no use. */
const orUsedUp = (failure: OtpFailure): OtpFailure =>
  failure.case === 'notFound' ? OtpFailure.otpExpired(new OtpResponse()) : failure;

/**
 * Turns the refusal into a success, so that the customer can type the code sent earlier. Without a
 * session id it stays a failure, because the check is made with that id.
 */
const orSentBefore = (failure: OtpFailure): Answer =>
  failure.case === 'notAvailableYet' && failure.response.sessionId ? ok(failure.response) : err(failure);
