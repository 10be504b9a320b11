import type { Voucher } from './catalogue.ts';

/** What the shop knows of a customer. The latest come first. */
export interface VoucherState {
  readonly bought: {
    readonly id: string;
    readonly voucher: Voucher;
    readonly code: string;
    readonly at: number;
  }[];
  /** What was searched for. */
  readonly terms: { readonly id: string; readonly term: string }[];
}
