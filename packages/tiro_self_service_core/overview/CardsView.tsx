import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardList, GrowingList, spacing } from 'sarvo_ui';
import { ErrorCard } from './ErrorCard.tsx';
import { FinancialCardShimmer } from './FinancialCardShimmer.tsx';

interface CardsViewProps {
  readonly direction: 'horizontal' | 'vertical';
  readonly status: 'loading' | 'failed' | 'offline' | 'loaded';
  /** Each with a key of its own. */
  readonly cards: readonly ReactElement[];
}

/** Cards side by side on the dashboard, one below the other elsewhere. */
export function CardsView({ direction, status, cards }: CardsViewProps) {
  const hasFailed = status === 'failed' || status === 'offline';
  const shown = hasFailed ? [<ErrorCard key="failed" isOffline={status === 'offline'} />] : cards;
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
  return (
    <View style={styles.column}>
      {status === 'loading' ? (
        <FinancialCardShimmer />
      ) : (
        <GrowingList items={shown} keyOf={({ key }, index) => key ?? String(index)} renderItem={asIs} />
      )}
    </View>
  );
}

const asIs = (card: ReactElement) => card;

const styles = StyleSheet.create({
  // With the list's own margin the first card stands under the heading.
  item: { flexGrow: 1, paddingHorizontal: spacing.xs },
  column: { paddingHorizontal: spacing.m },
});
