/*
 * Adds to the shared phone number bloc just the request that starts a registration; the base class
 * keeps the number and turns the reply into state.
 */
import type { AuthenticationStartResponse } from 'identityapi/authentication';
import type { UserVerificationRepository } from '../../infrastructure/userVerificationRepository.ts';
import { PhoneWithVerificationBloc } from './PhoneWithVerificationBloc.ts';

/** A registration begins with the phone number. */
export class PhoneIdentificationBloc extends PhoneWithVerificationBloc<AuthenticationStartResponse> {
  readonly #repository: UserVerificationRepository;

  constructor(repository: UserVerificationRepository) {
    super();
    this.#repository = repository;
  }

  /**
   * The repository is read when this is called, by which time the constructor has set it.
   */
  protected post = (phoneNumber: string) => this.#repository.usernameVerificationInit(phoneNumber);
}
