import type { HttpMethod } from 'sarvo_http';
import type { Codec, TypeOf } from '../codec/Codec.ts';
import type { Fields, Flat, ValuesOf } from '../codec/fields.ts';
import type { RawReply } from './RawReply.ts';

/** One row of an API's table: what goes out and what comes back. */
export interface EndpointTable {
  /** Path parameters of a type of their own; the others are texts or numbers. */
  readonly path?: Fields;
  readonly query?: Fields;
  readonly headers?: Fields;
  readonly body?: Codec<unknown> | OptionalBody<Codec<unknown>>;
  /** A form in place of a JSON body. */
  readonly form?: Fields;
  /** A form with files in place of a JSON body. */
  readonly parts?: Fields;
  /** Nothing is read where it is left out. */
  readonly reply?: Codec<unknown> | Raw<Codec<unknown>>;
  /** Nobody has agreed on it with the lender yet: his back-end has to learn it as it stands here. */
  readonly isProposed?: true;
}

/** An endpoint that is called with `A` and gives `R`. */
export interface Endpoint<A = unknown, R = unknown> {
  readonly method: HttpMethod;
  /** "/v2/loans/{contractNumber}" */
  readonly path: string;
  readonly table: EndpointTable;
  /** Never set: it ties the row to its types. */
  types?(args: A): R;
}

interface OptionalBody<C> {
  readonly optional: C;
}

/** The caller may leave the body out; an empty object goes in its place. */
export const optional = <C extends Codec<unknown>>(codec: C): OptionalBody<C> => ({ optional: codec });

interface Raw<C> {
  readonly raw: C;
}

/** The caller gets the reply as it came, reads its status and headers, and then its body. */
export const raw = <C extends Codec<unknown>>(codec: C): Raw<C> => ({ raw: codec });

type Names<P extends string> = P extends `${string}{${infer Name}}${infer Rest}` ? Name | Names<Rest> : never;

type Part<T, K extends 'path' | 'query' | 'headers' | 'form' | 'parts'> =
  T extends Readonly<Record<K, infer F extends Fields>> ? ValuesOf<F> : unknown;

type Body<T> = T extends { readonly body: OptionalBody<infer C extends Codec<unknown>> }
  ? { readonly body?: TypeOf<C> }
  : T extends { readonly body: infer C extends Codec<unknown> }
    ? { readonly body: TypeOf<C> }
    : unknown;

type Arguments<P extends string, T> = Flat<
  { readonly [N in Exclude<Names<P>, keyof Part<T, 'path'>>]: string | number } & Part<T, 'path'> &
    Part<T, 'query'> &
    Part<T, 'headers'> &
    Part<T, 'form'> &
    Part<T, 'parts'> &
    Body<T>
>;

type Reply<T> = T extends { readonly reply: Raw<infer C extends Codec<unknown>> }
  ? RawReply<TypeOf<C>>
  : T extends { readonly reply: infer C extends Codec<unknown> }
    ? TypeOf<C>
    : // biome-ignore lint/suspicious/noConfusingVoidType: an operation without a reply gives this
      void;

const endpoint =
  (method: HttpMethod) =>
  <const P extends string, T extends EndpointTable = Record<never, never>>(
    path: P,
    table?: T,
  ): Endpoint<Arguments<P, T>, Reply<T>> => ({ method, path, table: table ?? {} });

export const get = endpoint('GET');
export const post = endpoint('POST');
export const put = endpoint('PUT');
export const patch = endpoint('PATCH');
export const del = endpoint('DELETE');
