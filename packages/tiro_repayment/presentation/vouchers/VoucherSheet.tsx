/*
 * Loads the vouchers, lets the customer pick one, and closes with a VoucherChange or with
 * undefined when nothing changes. A choice can come from the list's apply button or from the
 * details page, and both go through finish, which compares it with the applied voucher. If loading
 * fails, a notice is shown and the sheet closes once that is answered.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  PrimaryButton,
  SarvoProgressIndicator,
  SarvoText,
  SecondaryButton,
  showNotice,
  spacing,
} from 'sarvo_ui';
import { useLoaded } from 'sarvo_ui_components';
import { RepaymentScreens } from '../../domain/screens.ts';
import type { RepaymentVoucher } from '../../domain/vouchers/RepaymentVoucher.ts';
import { fetchVouchers } from '../../infrastructure/fetchVouchers.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { VoucherItem } from './VoucherItem.tsx';

/** What the sheet closes with. No voucher: the customer keeps the applied one for later. */
export interface VoucherChange {
  /**
   * An undefined voucher inside the object takes the applied one away, while closing without an
   * object leaves it applied. Callers must tell the two apart.
   */
  readonly voucher: RepaymentVoucher | undefined;
}

export function VoucherSheet({ applied }: { readonly applied: RepaymentVoucher | undefined }) {
  const navigator = useNavigator();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroRepayment);
  const { value: vouchers, isError } = useLoaded(fetchVouchers);
  // Starts with the applied voucher, so it is already ticked. The fetched list holds objects of
  // its own, hence the comparison by code further down.
  const [selected, select] = useState(applied);

  // Closing waits for the notice's answer; otherwise the sheet would vanish from under it.
  useEffect(() => {
    if (!isError) return;
    const { repaymentTransactionFailedSomethingWentWrong: title, gotIt: button } = L10nTiroRepayment;
    void showNotice(navigator, { title, button, dismissible: false }).then(() => close());
  }, [isError, navigator, close]);

  // With A applied, finish(B) closes with { voucher: B }, finish(undefined) with { voucher:
  // undefined }, and finish(A) with undefined. With none applied, finish(undefined) compares
  // undefined with undefined and reports no change either.
  const finish = (voucher: RepaymentVoucher | undefined) =>
    close(voucher?.code === applied?.code ? undefined : ({ voucher } satisfies VoucherChange));
  const showDetails = async (voucher: RepaymentVoucher) => {
    const isWanted = await navigator.pushTyped(RepaymentScreens.RepaymentPromotionDetailScreen, {
      arguments: { selectedVoucher: voucher, isApplied: voucher.code === applied?.code },
    });
    // False is an answer too, so the check is against undefined and not for truthiness. Undefined
    // means the page was just closed, and the sheet stays open with its selection.
    if (isWanted !== undefined) finish(isWanted ? voucher : undefined);
  };

  // An empty list is truthy and gets past this, to the text that says there are no vouchers.
  if (!vouchers) {
    return (
      <View style={styles.waiting}>
        <SarvoProgressIndicator />
      </View>
    );
  }
  return (
    <View style={styles.sheet} testID="__promotionListPopup__">
      <SarvoText.subtitle1 role="heading" aria-level={1} testID="__promotionPopupHeader-__">
        {l10n.repaymentPromotion}
      </SarvoText.subtitle1>
      {vouchers.map((voucher) => (
        <VoucherItem
          key={voucher.code}
          voucher={voucher}
          isSelected={voucher.code === selected?.code}
          onSelect={() => select(voucher)}
          onViewDetails={() => void showDetails(voucher)}
        />
      ))}
      {vouchers.length > 0 ? (
        <PrimaryButton
          text={l10n.repaymentApply}
          onPressed={selected && (() => finish(selected))}
          testID="__applyVoucherButton__"
        />
      ) : (
        <>
          <SarvoText.body2 textAlign="center">{l10n.repaymentSorryWeDontHaveAnyVoucher}</SarvoText.body2>
          <SecondaryButton
            text={l10n.repaymentPtpProcessBackButton}
            onPressed={() => close()}
            testID="__noVoucherButtonBack__"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: spacing.m, padding: spacing.m },
  waiting: { height: 240, alignItems: 'center', justifyContent: 'center' },
});
