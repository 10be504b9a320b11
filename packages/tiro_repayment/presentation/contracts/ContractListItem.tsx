/*
 * Draws one contract as a selectable card with its picture, name, number, due date and due amount,
 * and a chip when it is overdue. contractFacts brings both kinds of contract into one shape, so
 * nothing here depends on contractType. The card keeps no selection of its own: the parent passes
 * isSelected and hears of taps.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { argb, SarvoText, SelectableContainer, SimpleChip, spacing, useColorTheme } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { ContractPicture } from './ContractPicture.tsx';
import { contractFacts } from './contractFacts.ts';

interface ContractListItemProps {
  readonly contract: RepaymentContract;
  readonly isSelected: boolean;
  readonly onTap: () => void;
  readonly testID: string;
}

/** A contract among those that the customer can pay for. */
export function ContractListItem({ contract, isSelected, onTap, testID }: ContractListItemProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const { error } = useColorTheme();
  // Spread into ContractPicture below, which takes imageUrl and motif from it; the texts use the
  // rest.
  const facts = contractFacts(contract, l10n);
  return (
    <SelectableContainer
      title={facts.name}
      leading={<ContractPicture {...facts} size={40} />}
      content={
        <View style={styles.content}>
          {facts.isOverdue && (
            <SimpleChip
              label={l10n.repaymentOverdue}
              theme={{ textColor: error, backgroundColor: argb(0xfff4cfd5) }}
              testID="__selectableContainerOverdueChip__"
            />
          )}
          <SarvoText.body2>{`${l10n.repaymentAccountNo} ${contractNumberOf(contract)}`}</SarvoText.body2>
          <View style={styles.facts}>
            <Fact label={l10n.repaymentDueDate} value={facts.due} />
            <Fact label={l10n.repaymentDueAmount} value={CurrencyFormatter.formatCurrency(facts.dueAmount)} />
          </View>
        </View>
      }
      {...{ isSelected, onTap, testID }}
    />
  );
}

/**
 * Two of these share a row, and flex 1 gives each half of the width left by the gap, however long
 * the values are.
 */
function Fact({ label, value }: { readonly label: string; readonly value: string }) {
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.fact}>
      <SarvoText.caption2 color={textSecondary}>{label}</SarvoText.caption2>
      <SarvoText.body3>{value}</SarvoText.body3>
    </View>
  );
}

/**
 * With flex-start the chip keeps its own width instead of filling the card. The row of facts then
 * needs alignSelf stretch to get the full width back for its two columns.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'flex-start', gap: spacing.xs },
  facts: { flexDirection: 'row', alignSelf: 'stretch', gap: spacing.m },
  fact: { flex: 1 },
});
