import type { Result } from 'neverthrow';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';

export const PhoneWithVerificationEvent = union('PhoneWithVerificationEvent', {
  /** Without a phone number the device is asked for one. */
  initialize: (phoneNumber = '') => ({ phoneNumber }),
  setValue: (phoneNumber: string) => ({ phoneNumber }),
  clearValue: () => ({}),
  postValue: () => ({}),
});
export type PhoneWithVerificationEvent = CaseOf<typeof PhoneWithVerificationEvent>;

export interface PhoneWithVerificationState<R> {
  readonly isLoading: boolean;
  readonly phoneNumber: string;
  /** Why the last submission failed. The number stays, to be sent again. */
  readonly failure: UserVerificationFailure | undefined;
  /** What the last submission led to. */
  readonly response: R | undefined;
  /** The device is to be asked for the customer's number. */
  readonly showPhoneHintDialog: boolean;
  /** The number came from an earlier screen: a screen may clear it when the customer first touches it. */
  readonly emptyOnFirstTap: boolean;
}

/** Takes a phone number and starts the journey that it stands at the beginning of. */
export abstract class PhoneWithVerificationBloc<R> extends Bloc<
  PhoneWithVerificationEvent,
  PhoneWithVerificationState<R>
> {
  constructor() {
    super(
      record<PhoneWithVerificationState<R>>('PhoneWithVerificationState', {
        isLoading: false,
        phoneNumber: '',
        failure: undefined,
        response: undefined,
        showPhoneHintDialog: false,
        emptyOnFirstTap: false,
      }),
    );
  }

  protected override readonly ignoredWhilePending = ['postValue'] as const;

  protected readonly handlers: Handlers<PhoneWithVerificationEvent> = {
    initialize: ({ phoneNumber }) => {
      // It was filled in as the page opened.
      if (this.state.phoneNumber !== '') return;
      const isPrefilled = phoneNumber !== '';
      this.patch({ phoneNumber, emptyOnFirstTap: isPrefilled, showPhoneHintDialog: !isPrefilled });
    },
    setValue: ({ phoneNumber }) =>
      this.patch({ phoneNumber, failure: undefined, showPhoneHintDialog: false }),
    clearValue: () => this.patch({ phoneNumber: '', showPhoneHintDialog: false, emptyOnFirstTap: false }),
    postValue: () => {
      const post = async () => {
        const answer = await this.post(this.state.phoneNumber);
        return answer.isErr() ? { failure: answer.error } : { response: answer.value };
      };
      return this.during('isLoading', post, { failure: undefined, response: undefined });
    },
  };

  protected abstract post(phoneNumber: string): Promise<Result<R, UserVerificationFailure>>;
}
