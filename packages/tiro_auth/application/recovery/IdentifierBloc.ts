import { ok, type Result } from 'neverthrow';
import { PhoneWithVerificationBloc } from '../phone/PhoneWithVerificationBloc.ts';

/** Takes whom the customer says to be, by phone number or by user name. `send` tells how far that gets them. */
export class IdentifierBloc<R, F> extends PhoneWithVerificationBloc<Result<R, F>> {
  readonly #send: (identifier: string) => Promise<Result<R, F>>;

  constructor(send: (identifier: string) => Promise<Result<R, F>>) {
    super();
    this.#send = send;
  }

  protected post = async (identifier: string) => ok(await this.#send(identifier));
}
