import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoProgressIndicator, SarvoText, spacing, useColorTheme, withOpacity } from 'sarvo_ui';

interface PaymentVeilProps {
  readonly isShown: boolean;
  /** What the customer waits for. */
  readonly message: string;
  readonly children: ReactNode;
}

/** Lies over what the customer must not touch while money may move. */
export function PaymentVeil({ isShown, message, children }: PaymentVeilProps) {
  const { white } = useColorTheme();
  return (
    <View style={styles.area}>
      {children}
      {isShown && (
        <View style={[styles.veil, { backgroundColor: withOpacity(white, 0.9) }]} aria-live="polite">
          <SarvoProgressIndicator />
          {message !== '' && <SarvoText.body1 textAlign="center">{message}</SarvoText.body1>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.l,
  },
});
