/*
 * Describes the account menu's row for vouchers, which opens the introduction to the shop.
 */
import { Screens } from 'tiro_domain';
import type { AccountMenuRow } from 'tiro_home_core';
import { L10nTiroEvoucher } from '../l10n/L10nTiroEvoucher.ts';

export const accountMenuRow: AccountMenuRow = {
  testID: '__vouchersRow__',
  below: '__promoMenuRow__',
  // A function, so the text is looked up when asked for and not at import.
  title: () => L10nTiroEvoucher.tiroEvoucherMenuTitle,
  icon: 'gift_outline',
  onTap: ({ navigator }) => void navigator.pushTyped(Screens.EVoucherIntroScreen, { arguments: {} }),
};
