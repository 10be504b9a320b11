/*
 * Draws the step where the customer sees the amount, picks a way to pay and starts the payment. It
 * keeps no state of its own: amount, mode and progress come in as props, and taps go out through
 * the callbacks, so the selection moves only when the parent passes a new mode back. Handlers left
 * undefined shape the screen: without onEdit the pencil isn't drawn at all, while onPay goes to
 * the footer's button as it is. While isSending is true, the pencil and the modes lose their
 * handlers, so that neither amount nor mode changes under a running request.
 */
import type { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  Figure,
  FooterButton,
  ListDivider,
  SarvoIconButton,
  SarvoText,
  SectionHeading,
  SelectableContainer,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { type PaymentMode, paymentModes } from './GatewayOrder.ts';
import { drawn } from './pictures.ts';

interface PaymentModeViewProps {
  readonly amount: Decimal;
  readonly currency: string;
  readonly mode: PaymentMode;
  /**
   * Called on a tap even when that mode is already selected, so the parent has to bear repeated
   * values.
   */
  readonly onMode: (mode: PaymentMode) => void;
  /** Left out where the amount stands. */
  readonly onEdit: (() => void) | undefined;
  /** Left out where there is nothing to pay. */
  readonly onPay: (() => void) | undefined;
  readonly isSending: boolean;
}

/**
 * The order of the keys in paymentModes is the order of the choices on the screen. Object.keys
 * gives plain strings, hence the cast; a mode added there shows up here without further change,
 * but needs a picture of the same name in drawn.
 */
const modes = Object.keys(paymentModes) as PaymentMode[];

export function PaymentModeView(props: PaymentModeViewProps) {
  const { amount, currency, mode, onMode, onEdit, onPay, isSending } = props;
  const l10n = useL10n(L10nTiroSelfService);
  const { textSecondary } = useColorTheme();
  return (
    <StickyFooterShadow
      content={
        <>
          <View style={styles.amount}>
            <SarvoText.body2 color={textSecondary}>{l10n.amount}</SarvoText.body2>
            <View style={styles.figure}>
              <Figure size="header5" textAlign="right" testID="__amountTextKey__">
                {CurrencyFormatter.formatExactly(amount, currency)}
              </Figure>
            </View>
            {onEdit && (
              <SarvoIconButton
                icon="pencil_outline"
                label={l10n.insertNewAmount}
                onPressed={isSending ? undefined : onEdit}
                testID="__showPencilButtonKey__"
              />
            )}
          </View>
          <ListDivider />
          <SectionHeading title={l10n.selectPaymentMethod} />
          <View style={styles.modes}>
            {modes.map((it) => (
              <SelectableContainer
                key={it}
                title={l10n[paymentModes[it]]}
                leading={drawn(it, 40)}
                isSelected={it === mode}
                onTap={isSending ? undefined : () => onMode(it)}
                testID={`__${it === 'upi' ? 'upiSelected' : it}FlatButtonKey__`}
              />
            ))}
          </View>
        </>
      }
      footer={
        <>
          <FooterButton
            text={l10n.payNow}
            isLoading={isSending}
            onPressed={onPay}
            testID="__payNowButtonKey__"
          />
          <SarvoText.caption2 color={textSecondary} textAlign="center" style={styles.note}>
            {l10n.youWillBeRedirectedToProvider}
          </SarvoText.caption2>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  figure: { flex: 1 },
  modes: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  note: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
