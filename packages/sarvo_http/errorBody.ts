import type { HttpError } from './HttpError.ts';

/** None where the back-end sent none. */
export function errorBody({ response }: HttpError): unknown {
  return response?.body === '' ? undefined : response?.body;
}
