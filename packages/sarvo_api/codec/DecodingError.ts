import { NumberToken } from 'sarvo_http/json';

/** JSON that doesn't fit its table: "transactions[3].amount: expected a number, got a text". */
export class DecodingError extends Error {
  override readonly name = 'DecodingError';
  readonly #place: string;
  readonly #reason: string;

  constructor(reason: string, place = '') {
    super(place === '' ? reason : `${place}: ${reason}`);
    this.#place = place;
    this.#reason = reason;
  }

  /** The same error, told from one level further out. */
  under(step: string | number): DecodingError {
    const outer = typeof step === 'number' ? `[${step}]` : step;
    const inner = this.#place === '' || this.#place.startsWith('[') ? this.#place : `.${this.#place}`;
    return new DecodingError(this.#reason, outer + inner);
  }
}

/** Names the kind of the value that came and not the value, which may be a secret. */
export function mismatch(expected: string, json: unknown): DecodingError {
  return new DecodingError(`expected ${expected}, got ${describe(json)}`);
}

function describe(json: unknown): string {
  if (json === null || json === undefined) return 'nothing';
  if (json instanceof NumberToken) return 'a number with a fraction, an exponent or too many digits';
  if (Array.isArray(json)) return 'a list';
  return typeof json === 'string' ? 'a text' : `a ${typeof json}`;
}
