import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { LinkButton, spacing } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

interface DialBodyProps {
  readonly dial: ReactNode;
  /** What is said of the amount. */
  readonly children: ReactNode;
  readonly onHistory: () => void;
}

/** A dial, and what helps to set it. */
export function DialBody({ dial, children, onHistory }: DialBodyProps) {
  const { transactionHistory } = useL10n(L10nTiroSelfService);
  return (
    <View style={styles.body}>
      {dial}
      <View style={styles.texts}>{children}</View>
      <LinkButton text={transactionHistory} onPressed={onHistory} testID="__dialHistoryButton__" />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingVertical: spacing.l },
  // Keeps its height, or the link would move with each turn.
  texts: { minHeight: 88, justifyContent: 'center', gap: spacing.s, padding: spacing.m },
});
