/*
 * Draws the choice of an amount and holds no state of its own. Taps and typed values go up through
 * the callbacks, and the parent sends back the option and the amount to show. The rules decide
 * which options appear and whether the footer button works.
 */
import type { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { type FocusNode, FooterButton, SectionHeading, SelectableContainer, spacing } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import {
  type AmountRules,
  canBePaid,
  type RepaymentAmountOptionType,
} from '../../../domain/amounts/amountRules.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { AmountField } from '../../widgets/AmountField.tsx';
import { optionTexts } from '../../widgets/amountTexts.ts';

interface SelectAmountViewProps {
  /** Loans and accounts have test keys of their own. */
  readonly keyPrefix: '__selectAmount' | '__selectAmountRel';
  readonly rules: AmountRules;
  /**
   * Expected to be one of rules.options; otherwise no option appears selected.
   */
  readonly option: RepaymentAmountOptionType;
  /** What will be paid, if it can be. */
  readonly amount: Decimal | undefined;
  readonly focusNode: FocusNode;
  readonly onSelect: (option: RepaymentAmountOptionType) => void;
  /**
   * Receives undefined when the field has no amount to give.
   */
  readonly onTyped: (amount: Decimal | undefined) => void;
  readonly onContinue: (amount: Decimal) => void;
}

/**
 * Partial, because a loan and an account offer different options. An option without an entry is
 * still drawn, only without a test key.
 */
const optionKeys: Record<
  SelectAmountViewProps['keyPrefix'],
  Partial<Record<RepaymentAmountOptionType, string>>
> = {
  __selectAmount: {
    celDueAmount: '__selectAmountDueAmountOption__',
    customAmount: '__selectCustomAmountOption__',
  },
  __selectAmountRel: {
    relMinimumDueAmount: '__selectMinimumDueAmountRelOption__',
    relTotalDueAmount: '__selectAmountTotalDueAmountRelOption__',
    customAmount: '__selectAmountCustomAmountRelOption__',
  },
};

/**
 * The amount field exists only while customAmount is selected, so focusing it makes sense only
 * then.
 */
export function SelectAmountView(props: SelectAmountViewProps) {
  const { keyPrefix, rules, option, amount, focusNode, onSelect, onTyped, onContinue } = props;
  const l10n = useL10n(L10nTiroRepayment);
  // A Decimal is an object and therefore truthy even at zero, so this first test catches only a
  // missing amount; zero is left to canBePaid.
  const isPayable = amount && canBePaid(rules, option, amount);
  // Only the first 'Amount' is replaced, which keeps the suffix: '__selectAmountRel' becomes
  // '__selectAmountCustomAmountRel', and the input's key
  // '__selectAmountCustomAmountRelInputText__'.
  const fieldKey = keyPrefix.replace('Amount', 'AmountCustomAmount');
  return (
    <StickyFooterShadow
      content={
        <>
          <SectionHeading title={l10n.repaymentSelectAmountChooseToPay} testID={`${keyPrefix}Title__`} />
          <View style={styles.options}>
            {rules.options.map(({ type, amount: fixed }) => (
              <SelectableContainer
                key={type}
                {...optionTexts(l10n, type, fixed)}
                isSelected={type === option}
                onTap={() => onSelect(type)}
                testID={optionKeys[keyPrefix][type]}
              />
            ))}
          </View>
          {option === 'customAmount' && (
            <AmountField
              label={l10n.repaymentSelectAmountEnterCustomAmount}
              testID={`${fieldKey}InputContainer__`}
              inputKey={`${fieldKey}InputText__`}
              {...{ rules, amount, focusNode, onTyped }}
            />
          )}
        </>
      }
      footer={
        <FooterButton
          text={l10n.continueWord}
          onPressed={isPayable ? () => onContinue(amount) : undefined}
          testID={`${keyPrefix}ContinueButton__`}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ options: { gap: spacing.m, padding: spacing.m } });
