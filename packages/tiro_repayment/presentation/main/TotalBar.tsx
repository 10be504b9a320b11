/*
 * Draws the total to be paid with the button that goes on to the payment. It keeps no state: both
 * figures and the button's action come from the caller on each render. The discounted figure, when
 * there is one, takes the lead and the full amount follows it struck through.
 */
import type { Decimal } from 'decimal.js';
import { StyleSheet, Text, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { FooterButton, SarvoText, SarvoTextSpan, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface TotalBarProps {
  /**
   * Undefined while no amount is settled, for instance with an empty field; the total is then
   * blank.
   */
  readonly amount: Decimal | undefined;
  /** What a voucher leaves of it. */
  readonly discounted: Decimal | undefined;
  /** None while something is still to be chosen. */
  readonly onProceed: (() => void) | undefined;
}

export function TotalBar({ amount, discounted, onProceed }: TotalBarProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const { white, textSecondary } = useColorTheme();
  // A Decimal is an object and so truthy even at zero: 0 is still formatted, and only undefined
  // gives an empty text.
  const money = (value: Decimal | undefined) => (value ? CurrencyFormatter.formatCurrency(value) : '');
  return (
    <View style={{ backgroundColor: white }}>
      <View style={styles.total}>
        <SarvoText.body2 color={textSecondary}>{l10n.repaymentMainTotalPaymentAmount}</SarvoText.body2>
        <SarvoText.subtitle1 testID="__mainAmountRichText__">
          {/* Browsers that translate the page replace a text, which React then changes only where it stands alone. */}
          <Text>{money(discounted ?? amount)}</Text>
          {discounted && (
            <Text>
              {'  '}
              <SarvoTextSpan.body2 decoration="line-through">{money(amount)}</SarvoTextSpan.body2>
            </Text>
          )}
        </SarvoText.subtitle1>
      </View>
      <FooterButton
        text={l10n.repaymentMainProceed}
        onPressed={onProceed}
        testID="__repaymentMainProcessButton__"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.m,
  },
});
