import { Keyboard, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { withOpacity } from '../../themes/colors.ts';
import { radius, spacing } from '../../themes/layout.ts';
import { SarvoText } from '../text/SarvoText.tsx';
import { failureDuration, toasts } from './MessageQueue.ts';

interface ToastOptions {
  readonly gravity?: 'top' | 'center' | 'bottom';
  /** Tells that something went wrong. */
  readonly isFailure?: boolean;
}

/** Tells something in a dark bubble over the screen. Toasts wait for each other. */
export function showToast(
  message: string,
  { gravity = 'center', isFailure = false }: ToastOptions = {},
): void {
  toasts.add(isFailure ? failureDuration : 3000, message, () => {
    const isUnderKeyboard = gravity === 'bottom' && Keyboard.isVisible();
    return (
      <View style={[styles.area, places[isUnderKeyboard ? 'center' : gravity]]}>
        <Toast message={message} />
      </View>
    );
  });
}

function Toast({ message }: { readonly message: string }) {
  const { grey1, textInverse } = useColorTheme();
  return (
    <View style={[styles.toast, { backgroundColor: withOpacity(grey1, 0.7) }]}>
      <SarvoText.body1 color={textInverse}>{message}</SarvoText.body1>
    </View>
  );
}

const places = StyleSheet.create({
  top: { justifyContent: 'flex-start', paddingTop: 100 },
  center: { justifyContent: 'center', paddingVertical: 50 },
  bottom: { justifyContent: 'flex-end', paddingBottom: 50 },
});

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', paddingHorizontal: spacing.l, pointerEvents: 'none' },
  toast: { paddingHorizontal: spacing.l, paddingVertical: 12, borderRadius: radius.m },
});
