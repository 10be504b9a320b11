/*
 * Draws the amount to pay, the wallets on offer and the button that goes on. The selection is
 * controlled from outside: a tap goes out through onSelect, and the item is marked once the parent
 * passes the new value back in as selected.
 */
import type { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  ExtendedInfoListItem,
  FooterButton,
  SarvoText,
  SectionHeading,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import { type ClassicWallet, paymentMethods } from '../../../domain/methods/RepaymentPaymentMethod.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { PaymentMethodItem } from '../../widgets/PaymentMethodItem.tsx';

interface OnlinePaymentViewProps {
  readonly amount: Decimal;
  /**
   * No wallet may occur twice, since it is the key of its item. When the list is empty, the
   * heading above the wallets is left out as well.
   */
  readonly methods: readonly ClassicWallet[];
  /**
   * While this is undefined, the button's onPressed is undefined too. With 'momo' it becomes a
   * function that calls onContinue('momo').
   */
  readonly selected: ClassicWallet | undefined;
  readonly onSelect: (method: ClassicWallet) => void;
  /**
   * Takes the wallet as an argument, so the receiver needs no check of its own for a missing
   * selection.
   */
  readonly onContinue: (method: ClassicWallet) => void;
}

export function OnlinePaymentView(props: OnlinePaymentViewProps) {
  const { amount, methods, selected, onSelect, onContinue } = props;
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <StickyFooterShadow
      content={
        <>
          <SectionHeading title={l10n.repaymentSelectOnlinePaymentOption} />
          <ExtendedInfoListItem
            title={l10n.repaymentPaymentAmount}
            value={CurrencyFormatter.formatCurrency(amount)}
            boldValue
            testID="__onlinePaymentBaseAmountText__"
          />
          <View style={styles.methods} testID="__onlinePaymentList__">
            {methods.length > 0 && (
              <SarvoText.subtitle2 role="heading" aria-level={2} color={textSecondary}>
                {l10n.repaymentOnlineWithPartnerEwallets}
              </SarvoText.subtitle2>
            )}
            {methods.map((method) => (
              <PaymentMethodItem
                key={method}
                method={method}
                isSelected={method === selected}
                onTap={() => onSelect(method)}
                testID={`__onlinePaymentListItem-${paymentMethods[method].name()}__`}
              />
            ))}
          </View>
        </>
      }
      footer={
        <FooterButton
          text={l10n.repaymentContinueToPaymentSummary}
          onPressed={selected && (() => onContinue(selected))}
          testID="__onlinePaymentBaseContinueButton__"
        />
      }
    />
  );
}

/**
 * The gap separates the heading from the first item as well as the items from each other, so
 * neither needs a margin.
 */
const styles = StyleSheet.create({
  methods: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
