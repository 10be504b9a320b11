/*
 * Puts a message on the queue of bars together with a function that draws it. The message layer
 * calls that function when the bar's turn comes and hands it the way to close early. A bar that
 * has an action first empties the queue, and with it the cards of `showSarvoToast`, which wait in
 * the same one. Without a tap, the bar goes when its duration is over.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { argb } from '../../themes/colors.ts';
import { radius, spacing } from '../../themes/layout.ts';
import { TertiaryButton } from '../buttons/TertiaryButton.tsx';
import { SarvoElevation } from '../elevation/SarvoElevation.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { BottomBar } from './BottomBar.tsx';
import { failureDuration, snackBars } from './MessageQueue.ts';

interface SnackBarOptions {
  readonly action?: (() => void) | undefined;
  readonly actionLabel?: string | undefined;
  readonly actionKey?: string | undefined;
  /** Milliseconds that the bar stays. */
  readonly duration?: number;
  readonly testID?: string;
}

export const SarvoSnackBar = {
  /** Tells something in a dark bar at the bottom, with something to do about it. */
  show(message: string, options: SnackBarOptions = {}): void {
    // What can be taken back is what was done last.
    if (options.action) snackBars.clear();
    // `close` only starts the fade; the message leaves the queue 350 ms later, and until then the
    // bar stays mounted.
    snackBars.add(options.duration ?? failureDuration, message, (close) => (
      <BottomBar margin={styles.margin}>
        <SnackBar {...options} message={message} onClose={close} />
      </BottomBar>
    ));
  },
} as const;

interface SnackBarProps extends SnackBarOptions {
  readonly message: string;
  readonly onClose: () => void;
}

/** A longer label than this gets a row of its own. */
const longestInRow = 8;
const actionColor = argb(0xffffb8c0);

function SnackBar({ message, action, actionLabel = '', actionKey, testID, onClose }: SnackBarProps) {
  const { surfaceInverse, textInverse, textSecondary } = useColorTheme();
  // "Undo" has 4 characters and stays beside the message; "Settings…" has 9 and goes below it.
  const isLong = actionLabel.length > longestInRow;
  // A long label is drawn even with no action, in the secondary text colour. A short one needs an
  // action to appear.
  const hasAction = isLong || (action !== undefined && actionLabel !== '');
  // A ref changes at once, without a render, so a second tap sees it even if the first has not
  // been drawn yet.
  const isAnswered = useRef(false);
  const onPressed =
    action &&
    (() => {
      // It fades out, and could be tapped once more.
      if (isAnswered.current) return;
      isAnswered.current = true;
      // Closing comes before the action, so the bar is already on its way out whatever the action
      // does, be it slow or throwing.
      onClose();
      action();
    });
  return (
    <SarvoElevation blurRadius={16} style={styles.corners}>
      <View
        testID={testID}
        style={[
          styles.bar,
          styles.corners,
          isLong ? styles.rows : styles.row,
          { backgroundColor: surfaceInverse },
        ]}
      >
        <SarvoText.body2 color={textInverse} style={isLong ? styles.wide : styles.text}>
          {message}
        </SarvoText.body2>
        {hasAction && (
          <TertiaryButton
            text={actionLabel}
            onPressed={onPressed}
            textColor={action ? actionColor : textSecondary}
            testID={actionKey}
          />
        )}
        {!hasAction && <View style={{ width: spacing.m }} />}
      </View>
    </SarvoElevation>
  );
}

const styles = StyleSheet.create({
  margin: { margin: spacing.m },
  corners: { borderRadius: radius.m },
  bar: { paddingVertical: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.m },
  rows: { alignItems: 'flex-end', gap: spacing.s },
  text: { flex: 1 },
  wide: { alignSelf: 'stretch', paddingHorizontal: spacing.m },
});
