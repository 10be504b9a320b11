import type { HttpBody } from './HttpRequest.ts';
import { stringifyJson } from './json/index.ts';

export interface EncodedBody {
  readonly content: string | Uint8Array<ArrayBuffer> | FormData;
  /** Left out where `fetch` knows better: it chooses the boundary of a multipart body. */
  readonly contentType?: string;
}

export function encodeBody(body: HttpBody): EncodedBody {
  switch (body.kind) {
    case 'json':
      return { content: stringifyJson(body.value), contentType: 'application/json; charset=utf-8' };
    case 'form':
      return {
        content: new URLSearchParams(body.fields).toString(),
        contentType: 'application/x-www-form-urlencoded',
      };
    case 'multipart':
      return { content: body.data };
    case 'bytes':
      return { content: new Uint8Array(body.bytes), contentType: body.contentType };
  }
}
