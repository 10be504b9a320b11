/*
 * Draws the amount part of the repayment form: a heading, a radio group of the amounts that can be
 * paid for the contract, and a field to type in while the custom amount is chosen. The options
 * come from amountRulesOf, worked out again from the contract at each render, so no choice is kept
 * here. Taps and typed amounts go up through the callbacks, and the new choice comes back down as
 * props.
 */
import type { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { type FocusNode, SectionHeading, spacing } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { amountRulesOf, type RepaymentAmountOptionType } from '../../domain/amounts/amountRules.ts';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { AmountField } from '../widgets/AmountField.tsx';
import { amountName } from '../widgets/amountTexts.ts';
import { AmountOption } from './AmountOption.tsx';

interface AmountSectionProps {
  readonly contract: RepaymentContract;
  /**
   * While this is undefined no option is marked and the field for a custom amount stays hidden.
   */
  readonly selectedOption: RepaymentAmountOptionType | undefined;
  /** What will be paid. */
  readonly amount: Decimal | undefined;
  readonly focusNode: FocusNode;
  readonly onSelectOption: (option: RepaymentAmountOptionType) => void;
  readonly onTyped: (amount: Decimal | undefined) => void;
}

/**
 * Keyed by option type: a type without an entry here fails the type check where the options are
 * drawn.
 */
const testIDs = {
  celDueAmount: '__CelAmountOptionsMain__',
  relMinimumDueAmount: '__MinRelAmountOptionsMain__',
  relTotalDueAmount: '__TotalRelAmountOptionsMain__',
  customAmount: '__CustomAmountOptionsMain__',
} as const;

export function AmountSection(props: AmountSectionProps) {
  const { contract, selectedOption, amount, focusNode, onSelectOption, onTyped } = props;
  const l10n = useL10n(L10nTiroRepayment);
  const rules = amountRulesOf(contract);
  // A Decimal is an object and so truthy even at zero. An amount of 0 is still formatted, and the
  // empty title is left for a missing amount.
  const titleOf = (value: Decimal | undefined) => (value ? CurrencyFormatter.formatCurrency(value) : '');
  return (
    <>
      <SectionHeading title={l10n.repaymentMainPaymentAmount} />
      <View role="radiogroup" aria-label={l10n.repaymentMainPaymentAmount} style={styles.options}>
        {rules.options.map(({ type, amount: fixed }) => (
          <AmountOption
            key={type}
            title={type === 'customAmount' ? l10n.repaymentMainCustomAmount : titleOf(fixed)}
            description={
              type === 'customAmount' ? l10n.repaymentMainCustomAmountDescription : amountName(l10n, type)
            }
            isSelected={type === selectedOption}
            onTap={() => onSelectOption(type)}
            testID={testIDs[type]}
          />
        ))}
      </View>
      {selectedOption === 'customAmount' && (
        <AmountField
          // Other amounts are due: what was typed before is gone.
          key={`${contractNumberOf(contract)} ${JSON.stringify(rules)}`}
          label={l10n.repaymentMainCustomAmountHeader}
          testID="__CustomAmountInputTextMain__"
          {...{ rules, amount, focusNode, onTyped }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  options: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
