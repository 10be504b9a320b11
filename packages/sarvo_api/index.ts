export { bytes, bytesOrNone, type FormFile, file } from './codec/binary.ts';
export type { Codec, TypeOf } from './codec/Codec.ts';
export { listOf, mapOf } from './codec/collections.ts';
export { DecodingError } from './codec/DecodingError.ts';
export { type Fields, fixed, named, required, secret } from './codec/fields.ts';
export { json, jsonObject } from './codec/json.ts';
export { model } from './codec/model.ts';
export { oneOf } from './codec/oneOf.ts';
export {
  boolean,
  dateTime,
  decimal,
  id,
  integer,
  type JsonNumber,
  number,
  text,
  word,
} from './codec/scalars.ts';
export type { CallOptions } from './endpoint/CallOptions.ts';
export { type Api, type ApiClient, defineApi } from './endpoint/defineApi.ts';
export { del, type Endpoint, get, optional, patch, post, put, raw } from './endpoint/Endpoint.ts';
export type { RawReply } from './endpoint/RawReply.ts';
