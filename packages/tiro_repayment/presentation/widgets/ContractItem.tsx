/*
 * Turns a contract into a selectable card with its picture, title, number, due date and due
 * amount, plus a chip when it is overdue. describeContract evens out the differences between loans
 * and accounts first, so that the layout is the same for both. What remains to be decided here is
 * how the amount is labelled. Selection belongs to the parent, which passes isSelected and onTap.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { argb, asImage, SarvoText, SelectableContainer, SimpleChip, spacing, useColorTheme } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { accountProduct } from '../../domain/contracts/accountProduct.ts';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { contractPicture, packageName } from '../pictures.ts';
import { describeContract, numberName } from './describeContract.ts';

interface ContractItemProps {
  readonly contract: RepaymentContract;
  readonly isSelected: boolean;
  readonly onTap: () => void;
  readonly testID: string;
}

/** A contract among those that the customer can pay for. */
export function ContractItem({ contract, isSelected, onTap, testID }: ContractItemProps) {
  const { textSecondary, error } = useColorTheme();
  const l10n = useL10n(L10nTiroRepayment);
  const { title, picture, isOverdue, dueText, amount } = describeContract(contract, l10n);
  // Must be tested before relContract is read: the || below stops at a loan, which keeps its data
  // in loanContract instead.
  const isLoan = contract.contractType === 'cel';
  // Picks the label of the amount. A loan or a 'bnpl' account gets the due amount; another
  // account, such as 'creditCard', gets the minimum due amount.
  const isWhole = isLoan || accountProduct(contract.relContract) === 'bnpl';
  // The labels serve as React keys as well, so they have to differ from each other. An amount of
  // zero is a Decimal object and therefore truthy: it is formatted as money, and the dash is left
  // for an undefined amount.
  const facts = [
    { label: l10n.repaymentDueDate, value: dueText },
    {
      label: isWhole ? l10n.repaymentDueAmount : l10n.repaymentMinimumDueAmount,
      // Nothing is due only where the lender says so.
      value: amount ? CurrencyFormatter.formatCurrency(amount) : '–',
    },
  ];
  return (
    <SelectableContainer
      {...{ isSelected, onTap, testID }}
      title={title}
      subtitle={`${numberName(contract, l10n)} ${contractNumberOf(contract)}`}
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
          {isOverdue && (
            <SimpleChip
              label={l10n.repaymentOverdue}
              theme={{ textColor: error, backgroundColor: argb(0xfff4cfd5) }}
              testID="__selectableContainerOverdueChip__"
            />
          )}
        </View>
      }
    />
  );
}

/**
 * The facts wrap, so on a narrow screen the overdue chip moves to the next row instead of
 * squeezing the date and the amount.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.m, rowGap: spacing.s },
  fact: { minWidth: 84 },
});
