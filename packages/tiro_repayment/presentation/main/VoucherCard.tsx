/*
 * Shows the chosen voucher as a card with a button to remove it. When the amount does not allow
 * the voucher, the same flag greys the picture, disables the card and adds a warning below, so the
 * three cannot disagree.
 */
import { useL10n } from 'sarvo_l10n';
import {
  Alert,
  picture,
  SarvoPadding,
  SvgPicture,
  spacing,
  TappableIcon,
  useColorTheme,
  useControlNames,
} from 'sarvo_ui';
import type { RepaymentVoucher } from '../../domain/vouchers/RepaymentVoucher.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { ChoiceCard } from './ChoiceCard.tsx';

interface VoucherCardProps {
  readonly voucher: RepaymentVoucher;
  /** Otherwise the amount is too small for it. */
  readonly isApplicable: boolean;
  /**
   * Stays wired up when the voucher is not applicable, so that the customer can still drop it.
   */
  readonly onDelete: () => void;
}

export function VoucherCard({ voucher, isApplicable, onDelete }: VoucherCardProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const { grey2 } = useColorTheme();
  const names = useControlNames();
  // The grey is drawn into the markup itself, which is why the picture is made anew from the flag
  // on each render.
  const gift = picture('gift', { isGrey: !isApplicable });
  return (
    <>
      <ChoiceCard
        leading={<SvgPicture markup={gift} width={32} height={32} fit="contain" />}
        title={voucher.title}
        isDisabled={!isApplicable}
        trailing={
          <TappableIcon
            name="trash_outline"
            color={grey2}
            label={names.clear}
            onPress={onDelete}
            testID="__voucherDeleteButton__"
          />
        }
        testID="__voucherItem__"
      />
      {!isApplicable && (
        <SarvoPadding value={spacing.m} left right bottom>
          <Alert
            type="error"
            text={l10n.voucherIsNotApplicable}
            allCornersRounded
            testID="__voucherInApplicableWarning__"
          />
        </SarvoPadding>
      )}
    </>
  );
}
