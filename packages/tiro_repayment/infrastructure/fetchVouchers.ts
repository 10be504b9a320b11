/*
 * Supplies a fixed list of sample vouchers in the shape that the domain expects, wrapped in a
 * `Result` like a real reply. The same array is returned on every call, so callers share its
 * objects and must not change them.
 */
import { Decimal } from 'decimal.js';
import { ok } from 'neverthrow';
import { wait } from 'sarvo_bloc';
import { parseDateTime } from 'sarvo_shared_core';
import type { RepaymentVoucher } from '../domain/vouchers/RepaymentVoucher.ts';

/**
 * Makes a complete document out of a fragment. The viewport setting lays the text out at the width
 * of the phone. The content is inserted as it is, so markup such as the blockquote in P2 is
 * rendered and not shown as text.
 */
const page = (content: string) =>
  `<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width, initial-scale=1.0"></head>${content}`;

const imageUrl = 'packages/tiro_repayment/assets/icons/voucher.svg';

/**
 * The samples cover different cases of `afterDiscount`. With P1, a payment of 100,000 leaves
 * 50,000, while 99,999 is below the minimum and gives undefined. P2 needs 10,000,000 and then
 * leaves 9,980,000. P3 is the one that is shown but can't be chosen.
 */
const samples: readonly RepaymentVoucher[] = [
  {
    code: 'P1',
    title: 'Giảm giá 50k',
    imageUrl,
    description: page(
      'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur.  Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum.',
    ),
    minRepaymentAmount: new Decimal(100_000),
    discountAmount: new Decimal(50_000),
    dueDate: parseDateTime('2023-12-12T12:53:26.757Z'),
    isValid: true,
  },
  {
    code: 'P2',
    title: 'Giảm giá 20k',
    imageUrl,
    description: page(
      '<p>Here s a blockquote:</p><blockquote>Contents should not be swallowed. This is due to the enormous amount of harmful chemicals that has gone into this burger.</blockquote><p>That was a blockquote.</p>',
    ),
    minRepaymentAmount: new Decimal(10_000_000),
    discountAmount: new Decimal(20_000),
    dueDate: parseDateTime('2023-11-11T06:53:26.757Z'),
    isValid: true,
  },
  {
    code: 'P3',
    title: 'Giảm giá 10k',
    imageUrl,
    description: page('Test voucher is not valid'),
    minRepaymentAmount: new Decimal(50_000),
    discountAmount: new Decimal(10_000),
    dueDate: parseDateTime('2023-12-11T06:53:26.757Z'),
    isValid: false,
  },
];

/** The back-end has no vouchers yet: these stand in for them, after as long a wait. */
export async function fetchVouchers() {
  await wait(2000);
  // Only `ok` is ever built, so the failure branch of a caller isn't exercised by these samples.
  return ok(samples);
}
