import type { HttpError } from './HttpError.ts';

/** For calls whose failures are told apart by status alone. */
export function byStatus<F, G = F>(failures: Readonly<Record<number, F>>, otherwise: G) {
  return ({ status = 0 }: HttpError): F | G => failures[status] ?? otherwise;
}
