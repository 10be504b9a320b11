/*
 * Holds one table of the ways to pay, with the flag, the texts and the place on the screen of
 * each. The method type, the record lookup and the stored text all derive from its keys. A key is
 * also the end of the text kept on the device, so after a rename fromMethodText no longer
 * recognises what was stored before.
 */
import type { FeatureFlagKey } from 'sarvo_shared_core';
import type { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

type Texts = typeof L10nTiroRepayment;

export type RepaymentPaymentCategory = 'bankTransfer' | 'ewallet' | 'atm' | 'onlineBanking';

interface MethodRecord {
  readonly flag: FeatureFlagKey;
  /**
   * A function, so that the table is built once at load while the text is looked up at each call.
   */
  readonly name: (l10n: Texts) => string;
  readonly description?: (l10n: Texts) => string;
  /** Where the single screen shows it: its group, and the place in that. */
  readonly category: RepaymentPaymentCategory;
  /**
   * Compares only within a category: wallets run from viettel at 0 to zalo at 4, and bank
   * transfers start at 0 again. The two entries with -1 are alone in their categories.
   */
  readonly popupOrder: number;
}

/** All ways to pay, in the order in which they are offered. */
export const paymentMethods = {
  momo: {
    flag: 'us_42005_repayment_momo',
    name: () => 'Momo',
    category: 'ewallet',
    popupOrder: 3,
  },
  shopee: {
    flag: 'us_42005_repayment_shopeepay',
    name: () => 'ShopeePay',
    category: 'ewallet',
    popupOrder: 1,
  },
  viettel: {
    flag: 'us_42005_repayment_viettelmoney',
    name: () => 'Viettel Money',
    category: 'ewallet',
    popupOrder: 0,
  },
  zalo: {
    flag: 'us_42005_repayment_zalopay',
    name: () => 'ZaloPay',
    category: 'ewallet',
    popupOrder: 4,
  },
  grabmoca: {
    flag: 'us_42005_repayment_grabmoca',
    name: () => 'Grab Moca',
    category: 'ewallet',
    popupOrder: 2,
  },
  vnpay: {
    flag: 'us_42005_repayment_vnpay',
    name: () => 'VNPAY',
    description: (l10n) => l10n.repaymentPaymentViaVnpay,
    category: 'onlineBanking',
    popupOrder: -1,
  },
  onepay: {
    flag: 'us_42005_repayment_onepay',
    name: (l10n) => l10n.repaymentAtmCard,
    description: (l10n) => l10n.repaymentPaymentViaOnepay,
    category: 'atm',
    popupOrder: -1,
  },
  bankTransferQr: {
    flag: 'us_59342_repayment_bank_transfer_qr_code',
    name: (l10n) => l10n.repaymentVirtualAccount,
    description: (l10n) => l10n.repaymentVirtualAccountDesc,
    category: 'bankTransfer',
    popupOrder: 1,
  },
  mobileBanking: {
    flag: 'us_81715_repayment_bank_transfer_app2app',
    name: (l10n) => l10n.repaymentMobileBankingApp,
    description: (l10n) => l10n.repaymentMobileBankingDesc,
    category: 'bankTransfer',
    popupOrder: 0,
  },
} as const satisfies Record<string, MethodRecord>;

export type RepaymentPaymentMethod = keyof typeof paymentMethods;

/** Those that the classic journey offers, in its own order. */
export const classicWallets = ['momo', 'grabmoca', 'viettel', 'shopee', 'zalo'] as const;
export type ClassicWallet = (typeof classicWallets)[number];

/**
 * Widens the entry to MethodRecord, so that description can be read for any method; the literal
 * types of the wallets don't have it.
 */
export const methodRecord = (method: RepaymentPaymentMethod): MethodRecord => paymentMethods[method];

/** As a method is remembered on the device, and called in test hooks. */
export const toMethodText = (method: RepaymentPaymentMethod): string => `RepaymentPaymentMethod.${method}`;

/**
 * Undoes toMethodText by trying each key: "RepaymentPaymentMethod.momo" gives 'momo', while a bare
 * "momo" or an unknown name gives undefined.
 */
export const fromMethodText = (text: string): RepaymentPaymentMethod | undefined =>
  (Object.keys(paymentMethods) as RepaymentPaymentMethod[]).find((method) => toMethodText(method) === text);
