/*
 * Shows the contracts that can be paid for, with a heading that counts them, a refresh and a
 * button to go on. It keeps no state: the parent owns the list, the selection and the refreshing
 * flag, and hears of taps through callbacks. A tap on an item only selects it; going on takes the
 * footer button.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, GrowingList, MainHeading, spacing } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { RepaymentContract } from 'tiro_domain';
import { contractNumberOf, isSameContract } from '../../../domain/contracts/contractNumberOf.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { ContractItem } from '../../widgets/ContractItem.tsx';

interface ContractListViewProps {
  /**
   * Contract numbers have to be unique in here, as they are the keys of the list and part of the
   * test keys.
   */
  readonly contracts: readonly RepaymentContract[];
  /**
   * Undefined while nothing is selected, which leaves the footer button without an action.
   */
  readonly selected: RepaymentContract | undefined;
  readonly isRefreshing: boolean;
  readonly onRefresh: () => void;
  readonly onSelect: (contract: RepaymentContract) => void;
  /**
   * Called with the selected contract, so the receiver needn't check for a missing one.
   */
  readonly onContinue: (contract: RepaymentContract) => void;
}

export function ContractListView(props: ContractListViewProps) {
  const { contracts, selected, isRefreshing, onRefresh, onSelect, onContinue } = props;
  const l10n = useL10n(L10nTiroRepayment);
  // Only exactly one contract takes the singular; an empty list reads as 0 with the plural.
  const loans = contracts.length === 1 ? l10n.repaymentLoan : l10n.repaymentLoans;
  return (
    <StickyFooterShadow
      refresh={{ onRefresh, isLoading: isRefreshing }}
      content={
        <>
          <MainHeading
            title={l10n.repaymentPayForMyLoans}
            subtitle={`${contracts.length} ${loans} ${l10n.repaymentNeedRepayment}`}
            testID="__contractListBaseHeader__"
          />
          <View style={styles.list} testID="__contractListBaseContractList__">
            <GrowingList
              items={contracts}
              keyOf={contractNumberOf}
              renderItem={(contract) => (
                <ContractItem
                  contract={contract}
                  isSelected={isSameContract(selected, contract)}
                  onTap={() => onSelect(contract)}
                  testID={`__contractListBaseContractListItem-${contractNumberOf(contract)}__`}
                />
              )}
            />
          </View>
        </>
      }
      footer={
        <FooterButton
          text={l10n.continueWord}
          onPressed={selected && (() => onContinue(selected))}
          testID="__contractListBaseContinueButton__"
        />
      }
    />
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.m, padding: spacing.m } });
