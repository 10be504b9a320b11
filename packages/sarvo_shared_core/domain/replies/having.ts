/** A reply that lacks what the app can't do without. */
export class MappingError extends Error {
  override readonly name = 'MappingError';
}

type Having<R, K extends keyof R> = R & { readonly [P in K]-?: NonNullable<R[P]> };

/** The same reply, sure to have these fields. Throws a `MappingError` that names the one that is missing. */
export function having<R extends object, const K extends keyof R & string>(
  reply: R,
  ...fields: readonly K[]
): Having<R, K> {
  const missing = fields.find((field) => reply[field] === undefined || reply[field] === null);
  if (missing) throw new MappingError(`"${missing}" is missing or unknown`);
  return reply as Having<R, K>;
}
