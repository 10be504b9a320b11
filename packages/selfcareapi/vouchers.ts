import { model, number, type TypeOf, text } from 'sarvo_api';

/** The body of a refused voucher request. */
export const VoucherApiErrorResponse = model({
  stringCode: text,
  message: text,
  code: number,
});
export type VoucherApiErrorResponse = TypeOf<typeof VoucherApiErrorResponse>;
