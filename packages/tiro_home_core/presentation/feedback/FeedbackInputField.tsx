import { StyleSheet, TextInput, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Alert, radius, spacing, useColorTheme, useTextStyleTheme } from 'sarvo_ui';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

interface FeedbackInputFieldProps {
  readonly text: string | undefined;
  readonly onChanged: (text: string) => void;
}

/** The customer's own words, and the advice to keep personal data out of them. */
export function FeedbackInputField({ text = '', onChanged }: FeedbackInputFieldProps) {
  const { grey4, textPrimary, textSecondary } = useColorTheme();
  const { body2 } = useTextStyleTheme();
  const l10n = useL10n(L10nTiroHome);
  return (
    <View style={styles.field}>
      <TextInput
        multiline
        numberOfLines={3}
        defaultValue={text}
        onChangeText={onChanged}
        placeholder={l10n.feedbackFormHint}
        placeholderTextColor={textSecondary}
        aria-label={l10n.feedbackFormHint}
        testID="__feedbackFormTextInput__"
        style={[body2, styles.input, { color: textPrimary, borderColor: grey4 }]}
      />
      {text !== '' && <Alert type="warning" text={l10n.feedbackFormWarning} allCornersRounded />}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: spacing.s, padding: spacing.m },
  input: {
    minHeight: 88,
    maxHeight: 220,
    padding: 12,
    borderWidth: 1,
    borderRadius: radius.m,
    textAlignVertical: 'top',
  },
});
