import { boolean, bytes, decimal, fixed, integer, model, required, type TypeOf, text, word } from 'sarvo_api';

export const MoneyAmount = model({
  currency: word,
  value: decimal,
});
export type MoneyAmount = TypeOf<typeof MoneyAmount>;

export const PageInfo = model({
  totalCount: integer,
  totalPages: integer,
  pageSize: integer,
  pageTransactionId: text,
  pageNumber: integer,
  count: integer,
  first: boolean,
  last: boolean,
});
export type PageInfo = TypeOf<typeof PageInfo>;

/** A file for the customer to open. */
export const pdf = { headers: { accept: fixed('application/pdf') }, reply: bytes };

/** For lists that go on after the last item that the caller has. */
export const nextPage = { skipBeforeId: text, pageSize: required(integer) };
