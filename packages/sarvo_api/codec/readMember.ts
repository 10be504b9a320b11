import type { Codec } from './Codec.ts';
import { DecodingError } from './DecodingError.ts';

/** Reads a part of something larger, so that an error names the way to it. */
export function readMember<T>(codec: Codec<T>, json: unknown, step: string | number): T {
  try {
    return codec.fromJson(json);
  } catch (error) {
    throw error instanceof DecodingError ? error.under(step) : error;
  }
}
