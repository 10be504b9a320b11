import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing, TertiaryButton, useColorTheme } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

/** Keeps a part of a page that can't be drawn from taking the page along, and offers to draw it again. */
export function BlockBoundary({ children }: { readonly children: ReactNode }) {
  return <ErrorBoundary fallback={({ retry }) => <BrokenBlock onRetry={retry} />}>{children}</ErrorBoundary>;
}

/** In place of what can't be drawn. */
export function BrokenBlock({ onRetry }: { readonly onRetry: () => void }) {
  const { white } = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <View style={[styles.block, { backgroundColor: white }]}>
      <SarvoText.body2 textAlign="center">{l10n.somethingWentWrong}</SarvoText.body2>
      <TertiaryButton text={l10n.reload} onPressed={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { margin: spacing.m, padding: spacing.m, borderRadius: spacing.s, gap: spacing.s },
});
