/*
 * Lists, reads and changes sample records and their orders, with the record's id in the path of
 * all but the list call. One set of fields serves both reading and writing, so the two stay in
 * step.
 */
import {
  type ApiClient,
  dateTime,
  decimal,
  defineApi,
  get,
  id,
  integer,
  listOf,
  model,
  post,
  put,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';

/**
 * Leaves out the id, because putFoo takes it from the path; GoldenFooDto adds it for replies.
 */
const details = { phoneNumber: text, dateTime, amount: decimal };

export const GoldenFooDto = model({ id: required(id), ...details });
export type GoldenFooDto = TypeOf<typeof GoldenFooDto>;

/**
 * Sent without an id, which only the orders read back have.
 */
const GoldenOrder = model({ amount: required(decimal) });
const GoldenOrderDto = model({ id: required(id), amount: required(decimal) });
export type GoldenOrderDto = TypeOf<typeof GoldenOrderDto>;

/**
 * Goes into all five endpoints by shorthand, so changing it here changes them together.
 */
const isProposed = true;

/** The sample's records, for developers. */
export const GoldenFooApi = defineApi('GoldenFooApi', 'tiro_api_zud', {
  getFoos: get('/v1/golden-foos', {
    isProposed,
    query: { page: required(integer), pageSize: required(integer) },
    reply: model({ totalCount: required(integer), items: required(listOf(GoldenFooDto)) }),
  }),
  getFoo: get('/v1/golden-foos/{id}', { isProposed, reply: GoldenFooDto }),
  putFoo: put('/v1/golden-foos/{id}', { isProposed, body: model(details) }),
  getOrders: get('/v1/golden-foos/{id}/orders', { isProposed, reply: listOf(GoldenOrderDto) }),
  postOrder: post('/v1/golden-foos/{id}/orders', { isProposed, body: GoldenOrder }),
});
export type GoldenFooApi = ApiClient<typeof GoldenFooApi>;
