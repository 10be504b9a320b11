import type { HttpResponse } from 'sarvo_http';

/** A reply as it came. */
export interface RawReply<T> extends Pick<HttpResponse, 'status' | 'headers' | 'body'> {
  /** The body, decoded. Throws a `DecodingError` where it doesn't fit. */
  read(): T;
}
