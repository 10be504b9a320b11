import { StyleSheet, View } from 'react-native';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { BottomBar } from './BottomBar.tsx';
import { failureDuration, snackBars } from './MessageQueue.ts';

interface SarvoToastProps {
  readonly isSuccess: boolean;
  /** "Updated successfully", or that it failed, when left out. */
  readonly message?: string;
  readonly testID?: string;
}

interface ToastOptions extends SarvoToastProps {
  /** Lifts the card above what stands at the bottom of the screen. */
  readonly additionalBottomMargin?: number;
}

/** Tells in a white card at the bottom whether something worked. */
export function showSarvoToast({ additionalBottomMargin = 0, ...toast }: ToastOptions): void {
  snackBars.add(toast.isSuccess ? 1500 : failureDuration, textOf(toast), () => (
    <BottomBar margin={{ marginTop: 5, marginBottom: 10 + additionalBottomMargin }}>
      <SarvoToast {...toast} />
    </BottomBar>
  ));
}

const textOf = ({ isSuccess, message }: SarvoToastProps) =>
  message ?? (isSuccess ? L10nSarvoUi.updated : L10nSarvoUi.updatedFailed);

export function SarvoToast(toast: SarvoToastProps) {
  const { isSuccess, testID } = toast;
  const { success, error, white } = useColorTheme();
  const color = isSuccess ? success : error;
  return (
    <View style={{ backgroundColor: white }} testID={testID}>
      <View style={{ height: 3, backgroundColor: color }} />
      <View style={styles.row}>
        <SarvoIcon name={isSuccess ? 'checkmark_circle_outline' : 'alert_circle_outline'} color={color} />
        <SarvoText.body1 style={styles.text}>{textOf(toast)}</SarvoText.body1>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  text: { flex: 1 },
});
