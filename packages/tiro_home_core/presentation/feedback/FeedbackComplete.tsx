/*
 * Shows the thanks that take the place of the feedback form, with a mascot, a heading and a button
 * to finish.
 */
import { StyleSheet, View } from 'react-native';
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, PrimaryButton, spacing } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

interface FeedbackCompleteProps {
  /**
   * Called through useOnOpened and not while rendering, so drawing the thanks again does not by
   * itself report another view.
   */
  readonly onShown: () => void;
  /**
   * Closing is left to the caller, as this component does not know the sheet it stands in.
   */
  readonly onDone: () => void;
}

/** Thanks the customer. */
export function FeedbackComplete({ onShown, onDone }: FeedbackCompleteProps) {
  const l10n = useL10n(L10nTiroHome);
  useOnOpened(onShown);
  return (
    <View style={styles.column}>
      <Mascot pose="idle" size={108} />
      <MainHeading centerAlign title={l10n.feedbackCompleteTitle} subtitle={l10n.feedbackCompleteSubtitle} />
      <PrimaryButton
        text={l10n.feedbackCompleteDone}
        onPressed={onDone}
        testID="__feedbackFormDoneButton__"
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', padding: spacing.m } });
