/*
 * Lays out a feedback form: the content on top, then a centred group with the error alert and the
 * buttons. It holds no state, so the form that uses it decides when the error comes and goes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Alert, spacing } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';

interface FeedbackSheetProps {
  readonly children: ReactNode;
  /**
   * Drawn below the alert, which pushes them down when it appears.
   */
  readonly buttons: ReactNode;
  /** What the customer wrote could not be sent. */
  readonly isError: boolean;
  readonly testID: string;
}

export function FeedbackSheet({ children, buttons, isError, testID }: FeedbackSheetProps) {
  const { updatedFailed } = useL10n(L10nSarvoUi);
  return (
    <View testID={testID} style={styles.sheet}>
      {children}
      <View style={styles.buttons}>
        {isError && <Alert type="error" text={updatedFailed} allCornersRounded />}
        {buttons}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: spacing.m },
  buttons: { alignItems: 'center', gap: spacing.s, padding: spacing.m },
});
