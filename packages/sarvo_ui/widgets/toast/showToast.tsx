/*
 * Queues a short text for the message layer to draw as a centred bubble, which nobody can close
 * before its time is over.
 */
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { withOpacity } from '../../themes/colors.ts';
import { radius, spacing } from '../../themes/layout.ts';
import { SarvoText } from '../text/SarvoText.tsx';
import { failureDuration, newsDuration, toasts } from './MessageQueue.ts';

interface ToastOptions {
  /** Tells that something went wrong. */
  readonly isFailure?: boolean;
}

/** Tells something in a dark bubble in the middle of the screen. Toasts wait for each other. */
export function showToast(message: string, { isFailure = false }: ToastOptions = {}): void {
  // The message also serves as the queue's text, so repeating it restarts the bubble: 4000 ms for
  // a failure, 3000 ms otherwise.
  toasts.add(isFailure ? failureDuration : newsDuration, message, () => <Toast message={message} />);
}

function Toast({ message }: { readonly message: string }) {
  const { grey1, textInverse } = useColorTheme();
  return (
    <View style={styles.area}>
      <View style={[styles.toast, { backgroundColor: withOpacity(grey1, 0.9) }]}>
        <SarvoText.body1 color={textInverse}>{message}</SarvoText.body1>
      </View>
    </View>
  );
}

/**
 * The area fills the whole layer to centre the bubble; with `none`, taps go through both to the
 * screen beneath.
 */
const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.l,
    paddingVertical: 50,
    pointerEvents: 'none',
  },
  toast: { paddingHorizontal: spacing.l, paddingVertical: 12, borderRadius: radius.m },
});
