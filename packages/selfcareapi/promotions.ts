/*
 * Describes the reads of promotions: a page of headers, one promotion in full by its `id`, and
 * those related to it. List items and the full promotion share one set of header fields, so a
 * change to that set reaches all three replies.
 */
import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  fixed,
  get,
  integer,
  listOf,
  mapOf,
  model,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';

// Texts come twice: by language, and in the language that was asked for.

const headerFields = {
  id: text,
  title: mapOf(text),
  localizedTitle: text,
  description: mapOf(text),
  localizedDescription: text,
  validFrom: dateTime,
  validTo: dateTime,
  localizedImageId: text,
  imageId: mapOf(text),
  categoryId: text,
  targetUrl: text,
  enabled: boolean,
  createdAt: dateTime,
};

export const PromoHeader = model(headerFields);
export type PromoHeader = TypeOf<typeof PromoHeader>;

export const PromosResponse = model({
  pageSize: integer,
  page: integer,
  totalCount: integer,
  items: listOf(PromoHeader),
});
export type PromosResponse = TypeOf<typeof PromosResponse>;

const PromoSubsection = model({
  title: mapOf(text),
  localizedTitle: text,
  description: mapOf(text),
  localizedDescription: text,
  imageId: mapOf(text),
  localizedImageId: text,
});

/**
 * The header fields are spread last, so one of them would win over a field of the same name above.
 */
const PromoFull = model({
  subsections: listOf(PromoSubsection),
  ctaButtonText: mapOf(text),
  localizedCtaButtonText: text,
  ...headerFields,
});

/**
 * Listing needs `enabled` and `pageSize` from the caller. For related promotions both paging
 * values are fixed: page 1 with a size of 3.
 */
export const PromosApi = defineApi('PromosApi', 'tiro_api_zud', {
  promosGet: get('/promos', {
    query: { enabled: required(boolean), categoryId: text, page: integer, pageSize: required(integer) },
    reply: PromosResponse,
  }),
  promosIdGet: get('/promos/{id}', { reply: PromoFull }),
  promosIdRelatedGet: get('/promos/{id}/related', {
    query: { page: fixed(1), pageSize: fixed(3) },
    reply: PromosResponse,
  }),
});
export type PromosApi = ApiClient<typeof PromosApi>;
