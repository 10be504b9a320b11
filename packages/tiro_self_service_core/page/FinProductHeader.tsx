import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValue, spacing, useColorTheme } from 'sarvo_ui';
import { InstallmentsProgress, type InstallmentsProgressProps } from './InstallmentsProgress.tsx';
import type { LabelValueDto } from './LabelValueGridSection.tsx';

interface FinProductHeaderProps {
  /** The product's picture, or a `ProductRing`. */
  readonly picture: ReactNode;
  /** What matters most. */
  readonly figure: LabelValueDto;
  readonly facts?: readonly LabelValueDto[];
  /** How much of the loan is paid. */
  readonly instalments?: InstallmentsProgressProps;
  readonly isLoading?: boolean;
}

/** Heads the screen of a product. */
export function FinProductHeader({ picture, figure, facts, instalments, isLoading }: FinProductHeaderProps) {
  const { white } = useColorTheme();
  return (
    <View style={[styles.header, { backgroundColor: white }]}>
      <View style={styles.row}>
        {picture}
        <View style={styles.figure}>
          <LabelValue {...figure} isLoading={isLoading} isProminent />
        </View>
      </View>
      {facts && (
        <View style={styles.facts}>
          {facts.map((fact) => (
            <View key={fact.label} style={styles.fact}>
              <LabelValue {...fact} isLoading={isLoading} />
            </View>
          ))}
        </View>
      )}
      {instalments && (
        <View style={styles.graph}>
          <InstallmentsProgress {...instalments} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: spacing.m, paddingVertical: spacing.xl },
  row: { flexDirection: 'row', alignItems: 'center' },
  figure: { flex: 1, paddingHorizontal: spacing.l },
  // The figures bring room of their own, and long ones take a second line rather than break.
  facts: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -12, paddingTop: spacing.m },
  fact: { flexGrow: 1, flexBasis: '30%', minWidth: 140 },
  graph: { paddingTop: spacing.l },
});
