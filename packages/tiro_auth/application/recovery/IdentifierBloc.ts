import { ok } from 'neverthrow';
import { PhoneWithVerificationBloc } from '../phone/PhoneWithVerificationBloc.ts';

/** Takes whom the customer says to be, by phone number or by user name, and waits while `attempt` leads them on. */
export class IdentifierBloc extends PhoneWithVerificationBloc<void> {
  readonly #attempt: (identifier: string) => Promise<void>;

  constructor(attempt: (identifier: string) => Promise<void>) {
    super();
    this.#attempt = attempt;
  }

  protected post = async (identifier: string) => ok(await this.#attempt(identifier));
}
