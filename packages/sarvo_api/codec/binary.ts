import type { Codec } from './Codec.ts';
import { mismatch } from './DecodingError.ts';

const toJson = () => {
  throw new TypeError('This value has no JSON form');
};

/** A reply that is no JSON: a PDF, an image. */
export const bytes: Codec<Uint8Array> = {
  kind: 'bytes',
  fromJson(value) {
    if (!(value instanceof Uint8Array) || value.length === 0) throw mismatch('bytes', value);
    return value;
  },
  toJson,
  example: () => new TextEncoder().encode('%PDF-1.4'),
};

/** The same, where the back-end may have no content for it yet. */
export const bytesOrNone: Codec<Uint8Array> = {
  ...bytes,
  fromJson(value) {
    if (!(value instanceof Uint8Array)) throw mismatch('bytes', value);
    return value;
  },
};

/** A file in a form. */
export interface FormFile {
  /** As the back-end sees it. */
  readonly name: string;
  /** What is in it, or where it lies: on phones a file's path, in the browser an address that `fetch` can read. */
  readonly content: Blob | Uint8Array<ArrayBuffer> | string;
  /** "image/jpeg"; unknown where left out. */
  readonly type?: string;
}

export const file: Codec<FormFile> = {
  kind: 'file',
  fromJson(value) {
    if (!(value instanceof File)) throw mismatch('a file', value);
    return { name: value.name, type: value.type, content: value };
  },
  toJson,
  example: () => ({ name: 'example.txt', content: new Blob(['text']) }),
};
