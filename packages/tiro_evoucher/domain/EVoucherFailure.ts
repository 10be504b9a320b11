import { Failure } from 'sarvo_shared_core';

/** By the codes of the voucher service. Whatever it doesn't name may be over in a moment. */
const cases = {
  1: 'serviceFailed',
  2: 'serviceFailed',
  3: 'serviceFailed',
  4: 'notAvailable',
  5: 'serviceFailed',
  6: 'paymentFailed',
  7: 'paymentFailed',
  13: 'paymentFailed',
  14: 'serviceFailed',
  15: 'serviceFailed',
  16: 'serviceFailed',
  18: 'notAvailable',
  19: 'notAvailable',
} as const;

export type EVoucherFailure = Failure<(typeof cases)[keyof typeof cases] | 'unexpected'>;

export const toVoucherFailure = (code: number): EVoucherFailure =>
  Failure((cases as Readonly<Record<number, EVoucherFailure['case']>>)[Math.trunc(code)] ?? 'unexpected');
