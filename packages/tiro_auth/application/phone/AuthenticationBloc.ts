import type { AuthenticationStartResponse } from 'identityapi/authentication';
import type { AuthenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { PhoneWithVerificationBloc } from './PhoneWithVerificationBloc.ts';

/** Signing in and registering alike begin with a phone number: the back-end knows which of the two it is. */
export class AuthenticationBloc extends PhoneWithVerificationBloc<AuthenticationStartResponse> {
  readonly #repository: AuthenticationRepository;

  constructor(repository: AuthenticationRepository) {
    super();
    this.#repository = repository;
  }

  protected post = (phoneNumber: string) => this.#repository.authenticationStart(phoneNumber);
}
