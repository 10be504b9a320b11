/** A reply that lacks what the app can't do without. */
export class MappingError extends Error {
  override readonly name = 'MappingError';
}
