import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing, useColorTheme } from 'sarvo_ui';
import { InstallmentsProgress, type InstallmentsProgressProps } from './InstallmentsProgress.tsx';

interface FinProductHeaderProps {
  /** The product's picture, or a `ProductRing`. */
  readonly picture: ReactNode;
  /** Usually the figure that matters most, with its label. */
  readonly title: ReactNode;
  /** More figures, side by side. */
  readonly items?: readonly ReactNode[];
  /** How much of the loan is paid. */
  readonly instalments?: InstallmentsProgressProps;
  readonly isLoading?: boolean;
}

/** Heads the screen of a product. */
export function FinProductHeader({
  picture,
  title,
  items,
  instalments,
  isLoading = false,
}: FinProductHeaderProps) {
  const { white } = useColorTheme();
  return (
    <View style={[styles.header, { backgroundColor: white }]}>
      <View style={styles.row}>
        {picture}
        <View style={styles.title}>{title}</View>
      </View>
      {items && (
        <View style={styles.items}>
          {items.map((item, index) => (
            <View key={String(index)} style={styles.item}>
              {item}
            </View>
          ))}
        </View>
      )}
      {instalments && (
        <View style={styles.graph}>
          <InstallmentsProgress {...instalments} isLoading={isLoading} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: spacing.m, paddingVertical: spacing.xl },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, paddingHorizontal: spacing.l },
  // The figures bring room of their own, and long ones take a second line rather than break.
  items: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -12, paddingTop: spacing.m },
  item: { flexGrow: 1, flexBasis: '30%', minWidth: 140 },
  graph: { paddingTop: spacing.l },
});
