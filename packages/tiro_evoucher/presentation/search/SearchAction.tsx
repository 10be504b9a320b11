/*
 * Draws a button that opens the voucher search, or nothing while the flag chosen by the caller is
 * off.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { type FeatureFlagKey, useFeatureFlag } from 'sarvo_shared_core';
import { SarvoIconButton } from 'sarvo_ui';
import { VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';

/** For the end of an app bar, as long as the flag is on. */
export function SearchAction({ flag }: { readonly flag: FeatureFlagKey }) {
  const l10n = useL10n(L10nTiroEvoucher);
  const navigator = useNavigator();
  // The return comes after the last hook, so the hooks run in the same order whether the flag is
  // on or off.
  if (!useFeatureFlag(flag)) return null;
  return (
    <SarvoIconButton
      icon="search_outline"
      label={l10n.tiroEvoucherSearch}
      onPressed={() => void navigator.pushTyped(VoucherScreens.EVoucherSearchScreen)}
      testID="__searchVouchersButton__"
    />
  );
}
