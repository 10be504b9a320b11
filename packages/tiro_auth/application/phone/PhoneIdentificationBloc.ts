import type { AuthenticationStartResponse } from 'identityapi/authentication';
import type { IUserVerificationRepository } from '../../domain/IUserVerificationRepository.ts';
import { PhoneWithVerificationBloc } from './PhoneWithVerificationBloc.ts';

/** A registration begins with the phone number. */
export class PhoneIdentificationBloc extends PhoneWithVerificationBloc<AuthenticationStartResponse> {
  readonly #repository: IUserVerificationRepository;

  constructor(repository: IUserVerificationRepository) {
    super();
    this.#repository = repository;
  }

  protected post = (phoneNumber: string) => this.#repository.usernameVerificationInit(phoneNumber);
}
