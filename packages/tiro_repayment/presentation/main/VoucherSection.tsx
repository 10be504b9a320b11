/*
 * Draws the promotion part of the screen: a heading with a button, and below it either the chosen
 * voucher or a hint to select one. Whether there is a voucher decides both the button's text and
 * what lies below.
 */
import { useL10n } from 'sarvo_l10n';
import { HeadingButton, SarvoPadding, SarvoText, SectionDivider, SectionHeading, spacing } from 'sarvo_ui';
import type { RepaymentVoucher } from '../../domain/vouchers/RepaymentVoucher.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { VoucherCard } from './VoucherCard.tsx';

interface VoucherSectionProps {
  /**
   * Undefined when none is chosen; isApplicable and onDelete then go unused.
   */
  readonly voucher: RepaymentVoucher | undefined;
  /** Otherwise the amount is too small for it. */
  readonly isApplicable: boolean;
  /**
   * Serves the first selection as well as a later change, as the heading has one button for both.
   */
  readonly onChange: () => void;
  readonly onDelete: () => void;
}

export function VoucherSection({ voucher, isApplicable, onChange, onDelete }: VoucherSectionProps) {
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <>
      <SectionDivider />
      <SectionHeading
        title={l10n.promotion}
        button={
          <HeadingButton
            text={voucher ? l10n.repaymentChange : l10n.repaymentSelect}
            onPressed={onChange}
            testID="__directDiscountActionButton__"
          />
        }
        testID="__directDiscountSection__"
      />
      {voucher ? (
        <VoucherCard {...{ voucher, isApplicable, onDelete }} />
      ) : (
        <SarvoPadding value={spacing.m} left right bottom>
          <SarvoText.body2 testID="__voucherEmpty__">{l10n.selectVoucherToGetDiscount}</SarvoText.body2>
        </SarvoPadding>
      )}
    </>
  );
}
