import type { HttpError } from 'sarvo_http';

/** For calls whose failures are told apart by status alone. */
export function byStatus<F, G>(failures: Readonly<Record<number, F>>, otherwise: G) {
  return ({ status = 0 }: HttpError): F | G => failures[status] ?? otherwise;
}

/** None where the back-end sent none. */
export function errorBody({ response }: HttpError): unknown {
  return response?.body === '' ? undefined : response?.body;
}
