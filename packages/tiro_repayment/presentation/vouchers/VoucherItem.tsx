/*
 * Draws one voucher as a card with two separate touch areas: the upper part picks the voucher like
 * a radio button, and the button below opens its details. The card holds no state; the parent says
 * whether it is selected and reacts to both callbacks. An invalid voucher is dimmed and can't be
 * picked, yet its details stay within reach.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import {
  asImage,
  RadioCircle,
  radius,
  SarvoText,
  spacing,
  TertiaryButton,
  ToggleArea,
  useColorTheme,
} from 'sarvo_ui';
import type { RepaymentVoucher } from '../../domain/vouchers/RepaymentVoucher.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface VoucherItemProps {
  readonly voucher: RepaymentVoucher;
  /**
   * Colours the border and fills the radio circle; the parent must see to it that one card at a
   * time has it.
   */
  readonly isSelected: boolean;
  /**
   * Not passed on for an invalid voucher: the toggle area then gets undefined as its handler.
   */
  readonly onSelect: () => void;
  /**
   * Passed on whatever isValid says, since its button lies outside the toggle area.
   */
  readonly onViewDetails: () => void;
}

export function VoucherItem({ voucher, isSelected, onSelect, onViewDetails }: VoucherItemProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const { white, info, grey6, textSecondary } = useColorTheme();
  const { code, title, imageUrl, minRepaymentAmount, dueDate, isValid } = voucher;
  return (
    <View style={[styles.card, { backgroundColor: white, borderColor: isSelected ? info : grey6 }]}>
      <ToggleArea
        role="radio"
        isChecked={isSelected}
        onPress={isValid ? onSelect : undefined}
        testID={`__promotionListPopup-${code}__`}
        style={[styles.choice, !isValid && styles.disabled]}
      >
        {asImage(imageUrl, { width: 32, height: 32 })}
        <View style={styles.texts}>
          <SarvoText.subtitle2>{title}</SarvoText.subtitle2>
          <SarvoText.body2 color={textSecondary}>
            {`${l10n.repaymentMinRepayment} ${CurrencyFormatter.formatCurrency(minRepaymentAmount)}`}
          </SarvoText.body2>
          <SarvoText.body2 color={textSecondary}>
            {l10n.voucherValidUntil(mediumDate(dueDate))}
          </SarvoText.body2>
        </View>
        <RadioCircle isSelected={isSelected} isDisabled={!isValid} />
      </ToggleArea>
      <View style={styles.details}>
        <TertiaryButton text={l10n.repaymentViewDetails} onPressed={onViewDetails} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: radius.m },
  choice: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.m, padding: spacing.m },
  disabled: { opacity: 0.4 },
  texts: { flex: 1 },
  details: { alignSelf: 'flex-start' },
});
