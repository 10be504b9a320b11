/*
 * Lists the customer's contracts in a sheet and closes with the one tapped. It reads the contracts
 * live from the bloc of the main screen, so a refresh below also changes the open sheet. The sheet
 * never changes the bloc itself: the choice leaves through close, and whoever opened the sheet has
 * to act on it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GrowingList, SarvoText, spacing } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import type { RepaymentMainBloc } from '../../application/main/RepaymentMainBloc.ts';
import { contractNumberOf, isSameContract } from '../../domain/contracts/contractNumberOf.ts';
import { isPayable } from '../../domain/contracts/isPayable.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { ContractItem } from '../widgets/ContractItem.tsx';
import { showConsent } from '../widgets/showConsent.tsx';

interface ContractSheetProps {
  readonly bloc: RepaymentMainBloc;
  readonly isPayableOnly: boolean;
}

/** Closes with the contract that the customer wants to pay for instead. */
export function ContractSheet({ bloc, isPayableOnly }: ContractSheetProps) {
  const navigator = useNavigator();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroRepayment);
  const { contracts, selectedContract } = useBloc(bloc);
  // Counts the contracts before the payable filter is applied. The selected one must also still be
  // among them, or the sheet would offer a switch away from a contract that is gone.
  const hasChoice =
    contracts.length > 1 && contracts.some((contract) => isSameContract(selectedContract, contract));
  // A payment that arrives meanwhile may leave nothing to choose.
  useEffect(() => {
    // Closes without a contract, as if nothing had been chosen. This has to wait for an effect,
    // because closing during render would change other components in the middle of it.
    if (!hasChoice) close();
  }, [hasChoice, close]);

  const choose = (contract: RepaymentContract) => {
    if (isPayable(contract)) {
      // A tap on the contract that is already selected closes without a result, since there is
      // nothing to switch to.
      close(isSameContract(selectedContract, contract) ? undefined : contract);
    } else {
      // The sheet stays open below the message, so another contract can be tapped next. With
      // isPayableOnly the list holds payable contracts alone, so this answers taps in the full
      // list.
      void showConsent(navigator, {
        message: l10n.repaymentNoPaymentIsRequired,
        testID: '__consentPopupNoPaymentIsRequired__',
      });
    }
  };
  return (
    <View style={styles.sheet} testID="__contractListPopup__">
      <SarvoText.subtitle1 role="heading" aria-level={1} testID="__contractListPopupTitle__">
        {l10n.repaymentSelectLoan}
      </SarvoText.subtitle1>
      <GrowingList
        items={contracts.filter((contract) => !isPayableOnly || isPayable(contract))}
        keyOf={contractNumberOf}
        renderItem={(contract) => (
          <ContractItem
            contract={contract}
            isSelected={isSameContract(selectedContract, contract)}
            onTap={() => choose(contract)}
            testID={`__contractListPopupContractListItem-${contractNumberOf(contract)}__`}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: spacing.m, padding: spacing.m } });
