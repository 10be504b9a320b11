/*
 * Covers its children with a nearly opaque white layer, a spinner and an optional message while
 * `isShown` holds. The layer goes to `Veiled` together with a text, and the children are passed on
 * either way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoProgressIndicator, SarvoText, spacing, useColorTheme, withOpacity } from 'sarvo_ui';
import { Veiled } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';

interface PaymentVeilProps {
  readonly isShown: boolean;
  /** What the customer waits for. */
  readonly message: string;
  readonly children: ReactNode;
}

/** Lies over what the customer must not touch while money may move. */
export function PaymentVeil({ isShown, message, children }: PaymentVeilProps) {
  const { white } = useColorTheme();
  const { loading } = useL10n(L10nSarvoUiComponents);
  // Built on each render but handed over only when shown; an empty message leaves the spinner
  // alone.
  const veil = (
    <View style={[styles.veil, { backgroundColor: withOpacity(white, 0.9) }]}>
      <SarvoProgressIndicator />
      {message !== '' && <SarvoText.body1 textAlign="center">{message}</SarvoText.body1>}
    </View>
  );
  // An empty message falls back to the general loading text here, so the wait still has words
  // although the layer draws none.
  return (
    <Veiled veil={isShown && veil} text={message || loading}>
      {children}
    </Veiled>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.l,
  },
});
