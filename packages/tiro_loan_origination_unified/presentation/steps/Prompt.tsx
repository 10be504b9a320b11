import { StyleSheet } from 'react-native';
import { SarvoText, spacing } from 'sarvo_ui';

/** What the customer is asked for, above the fields. */
export function Prompt({ children }: { readonly children: string }) {
  return (
    <SarvoText.subtitle1 role="heading" aria-level={2} style={styles.prompt}>
      {children}
    </SarvoText.subtitle1>
  );
}

const styles = StyleSheet.create({ prompt: { padding: spacing.m } });
