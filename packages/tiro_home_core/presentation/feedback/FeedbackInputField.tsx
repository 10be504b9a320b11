/*
 * Draws the free-text field of the feedback forms and reports what is typed through `onChanged`.
 * It keeps no text itself: the warning follows the `text` prop, so it appears only once the parent
 * passes the typed words back in.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Alert, InputTextArea, spacing } from 'sarvo_ui';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

interface FeedbackInputFieldProps {
  /**
   * Undefined is taken as empty, so no warning shows; a single space is already enough to bring it
   * up.
   */
  readonly text: string | undefined;
  readonly onChanged: (text: string) => void;
}

/** The customer's own words, and the advice to keep personal data out of them. */
export function FeedbackInputField({ text = '', onChanged }: FeedbackInputFieldProps) {
  const l10n = useL10n(L10nTiroHome);
  return (
    <View style={styles.field}>
      <InputTextArea
        label={l10n.feedbackFormHint}
        initValue={text}
        onChanged={onChanged}
        inputKey="__feedbackFormTextInput__"
      />
      {text !== '' && (
        <View style={styles.warning}>
          <Alert type="warning" text={l10n.feedbackFormWarning} allCornersRounded />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingTop: spacing.m },
  warning: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
