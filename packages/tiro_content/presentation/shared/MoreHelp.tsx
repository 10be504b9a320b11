import { StyleSheet, View } from 'react-native';
import { SarvoText, SecondaryButton, SectionDivider, spacing, useColorTheme } from 'sarvo_ui';

interface MoreHelpProps {
  readonly title: string;
  readonly subtitle: string;
  readonly button: string;
  readonly onPressed: () => void;
  readonly testID: string;
}

/** Ends a page: whom to ask when nothing on it helped. */
export function MoreHelp({ title, subtitle, button, onPressed, testID }: MoreHelpProps) {
  const { textSecondary } = useColorTheme();
  return (
    <>
      <SectionDivider />
      <View style={styles.block}>
        <SarvoText.subtitle1 role="heading" aria-level={2} textAlign="center">
          {title}
        </SarvoText.subtitle1>
        <SarvoText.body2 textAlign="center" color={textSecondary}>
          {subtitle}
        </SarvoText.body2>
        <View style={styles.button}>
          <SecondaryButton text={button} onPressed={onPressed} testID={testID} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { padding: spacing.m, gap: spacing.xs },
  // As wide as its text: the chatbot's button lies beside it.
  button: { paddingTop: spacing.s, alignSelf: 'center' },
});
