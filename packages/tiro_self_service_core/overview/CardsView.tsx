import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardList, spacing } from 'sarvo_ui';
import { ErrorCard } from './ErrorCard.tsx';
import { FinancialCardShimmer } from './FinancialCardShimmer.tsx';

interface CardsViewProps {
  readonly direction: 'horizontal' | 'vertical';
  readonly status: 'loading' | 'failed' | 'loaded';
  readonly cards: readonly ReactNode[];
}

/** Cards side by side on the dashboard, one below the other elsewhere. */
export function CardsView({ direction, status, cards }: CardsViewProps) {
  const shown = status === 'failed' ? [<ErrorCard key="failed" />] : cards;
  if (direction === 'horizontal') {
    return (
      <CardList
        isLoading={status === 'loading'}
        itemCount={shown.length}
        itemBuilder={(index) => <View style={styles.item}>{shown[index]}</View>}
        loadingItemBuilder={() => <FinancialCardShimmer />}
      />
    );
  }
  return <View style={styles.column}>{status === 'loading' ? <FinancialCardShimmer /> : shown}</View>;
}

const styles = StyleSheet.create({
  // With the list's own margin the first card stands under the heading.
  item: { flexGrow: 1, paddingHorizontal: spacing.xs },
  column: { paddingHorizontal: spacing.m },
});
