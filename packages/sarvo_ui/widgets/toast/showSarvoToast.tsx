/*
 * Reports an outcome as a card that shares the snack bars' queue, not that of the toasts, so cards
 * and bars take turns. The text is worked out once for the queue and again when the card is drawn.
 * The card ignores the `close` it is offered and stays for its whole time.
 */
import { StyleSheet, View } from 'react-native';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { BottomBar } from './BottomBar.tsx';
import { failureDuration, newsDuration, snackBars } from './MessageQueue.ts';

interface ToastProps {
  readonly isSuccess: boolean;
  /** "Updated successfully", or that it failed, when left out. */
  readonly message?: string;
  readonly testID?: string;
}

/** Tells in a white card at the bottom whether something worked. */
export function showSarvoToast(toast: ToastProps): void {
  // "Updated" is read at a glance.
  const successDuration = toast.message ? newsDuration : 1500;
  // A failure stays 4000 ms with or without a message of its own; a success stays 3000 ms with one
  // and 1500 ms without.
  snackBars.add(toast.isSuccess ? successDuration : failureDuration, textOf(toast), () => (
    <BottomBar margin={styles.margin}>
      <SarvoToast {...toast} />
    </BottomBar>
  ));
}

/**
 * Both the queue and the card ask here, so what is compared for duplicates and read aloud is the
 * same as what is seen.
 */
const textOf = ({ isSuccess, message }: ToastProps) =>
  message ?? (isSuccess ? L10nSarvoUi.updated : L10nSarvoUi.updatedFailed);

function SarvoToast(toast: ToastProps) {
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
  margin: { marginTop: 5, marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  text: { flex: 1 },
});
