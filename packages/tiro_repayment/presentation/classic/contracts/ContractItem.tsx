/*
 * Draws one contract as a selectable card with its picture, number, due date and due amount.
 * describeContract turns either contract type into the same set of texts, so the layout needs no
 * case for loans or accounts. Selection is held by the parent, and a tap is only reported.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { asImage, SarvoText, SelectableContainer, spacing, useColorTheme } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { contractNumberOf } from '../../../domain/contracts/contractNumberOf.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { contractPicture, packageName } from '../../pictures.ts';
import { describeContract } from '../../widgets/describeContract.ts';

interface ContractItemProps {
  readonly contract: RepaymentContract;
  /**
   * Set by the parent; tapping doesn't change it here.
   */
  readonly isSelected: boolean;
  readonly onTap: () => void;
}

export function ContractItem({ contract, isSelected, onTap }: ContractItemProps) {
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nTiroRepayment);
  // A contract without an amount is shown with a formatted 0 instead of an empty value.
  const { title, picture, dueText, amount = 0 } = describeContract(contract, l10n);
  // Serves as both the visible account number and the end of the test key, as in
  // '...ListItem-3402210045__'.
  const number = contractNumberOf(contract);
  // The labels double as React keys below, so the two texts have to differ in each language.
  const facts = [
    { label: l10n.repaymentDueDate, value: dueText },
    { label: l10n.repaymentDueAmount, value: CurrencyFormatter.formatCurrency(amount) },
  ];
  return (
    <SelectableContainer
      testID={`__contractListBaseContractListItem-${number}__`}
      isSelected={isSelected}
      onTap={onTap}
      title={title}
      subtitle={`${l10n.repaymentAccountNo} ${number}`}
      leading={asImage(picture, {
        width: 56,
        height: 56,
        placeholder: contractPicture('goods'),
        imagePackage: packageName,
      })}
      content={
        <View style={styles.facts}>
          {facts.map(({ label, value }) => (
            <View key={label} style={styles.fact}>
              <SarvoText.caption1 color={textSecondary}>{label}</SarvoText.caption1>
              <SarvoText.subtitle2>{value}</SarvoText.subtitle2>
            </View>
          ))}
        </View>
      }
    />
  );
}

/**
 * Facts wrap onto a new row when space is short; the minimum width keeps short values from
 * crowding each other.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.m, rowGap: spacing.s },
  fact: { minWidth: 84 },
});
