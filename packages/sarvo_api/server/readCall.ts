/*
 * Turns a web request back into the arguments that an endpoint's table describes. The path is
 * matched first, so a wrong address fails before any body is read. Texts from path, query, headers
 * and form are brought closer to JSON and then checked by a model of the table's fields, while a
 * JSON body goes through its own codec.
 */
import { parseJson } from 'sarvo_http/json';
import type { Codec } from '../codec/Codec.ts';
import { DecodingError } from '../codec/DecodingError.ts';
import type { Fields } from '../codec/fields.ts';
import { model } from '../codec/model.ts';
import { readMember } from '../codec/readMember.ts';
import type { Endpoint, EndpointTable } from '../endpoint/Endpoint.ts';

/** The arguments that a call was made with. Throws a `DecodingError` that names what doesn't fit the table. */
export async function readCall<A>({ path, table }: Endpoint<A>, request: Request): Promise<A> {
  const { pathname, searchParams } = new URL(request.url);
  const pathTexts = readPath(path, pathname);
  const formFields = table.form ?? table.parts;
  const form = formFields && (await request.formData());
  // Path parameters without a field in the table stay plain texts; the spread after them replaces
  // those that were read by a field of the same name.
  return {
    ...pathTexts,
    ...readTexts('path', table.path, (name) => [pathTexts[name] ?? '']),
    ...readTexts('query', table.query, (name) => searchParams.getAll(name)),
    ...readTexts('headers', table.headers, (name) => [request.headers.get(name) ?? []].flat()),
    ...readTexts('form', formFields, (name) => form?.getAll(name) ?? []),
    ...(table.body && { body: readBody(table.body, await request.text()) }),
  } as A;
}

/**
 * Compares from the end: `/loans/{number}/repay` has three names, so of `/v2/loans/7/repay` only
 * `loans`, `7` and `repay` count.
 */
function readPath(path: string, pathname: string): Readonly<Record<string, string>> {
  const names = path.split('/').slice(1);
  // A back-end may keep its endpoints under a prefix.
  const segments = pathname.split('/').slice(-names.length);
  const values = names.flatMap((name, index) => {
    // Decoding comes after the split, so an encoded slash stays inside its value.
    const segment = decodeURIComponent(segments[index] ?? '');
    const parameter = /^\{(\w+)\}$/.exec(name)?.[1];
    if (parameter === undefined && segment !== name) throw new DecodingError(`${pathname} is not ${path}`);
    return parameter === undefined ? [] : [[parameter, segment]];
  });
  return Object.fromEntries(values);
}

function readTexts(place: string, fields: Fields = {}, valuesOf: (wireName: string) => unknown[]): object {
  const members = Object.entries(fields).map(([name, field]) => {
    const wireName = field.wireName ?? name;
    const values = valuesOf(wireName).map((value) => toJson(field.item ?? field, value));
    // An empty list becomes undefined, so the model sees the member as missing. Without `item`,
    // the first of several values counts.
    return [wireName, field.item && values.length > 0 ? values : values[0]];
  });
  return readMember(model(fields), Object.fromEntries(members), place);
}

/**
 * Only numbers and booleans are parsed, or a text such as `5` would lose its type. What can't be
 * parsed stays a text, for the codec to refuse.
 */
function toJson({ kind }: Codec<unknown>, value: unknown): unknown {
  if (typeof value !== 'string' || (kind !== 'number' && kind !== 'boolean')) return value;
  try {
    return parseJson(value);
  } catch {
    return value;
  }
}

function readBody(body: NonNullable<EndpointTable['body']>, text: string): unknown {
  const isOptional = 'optional' in body;
  if (isOptional && text === '') return undefined;
  const codec = isOptional ? body.optional : body;
  return readMember(codec, parseBody(text), 'body');
}

function parseBody(text: string): unknown {
  try {
    return parseJson(text);
  } catch {
    throw new DecodingError('the body is no JSON');
  }
}
