/*
 * Shows the customer's contracts, lets them mark one and sends it on to the choice of a payment
 * method. The list from useContracts feeds useSelection, which derives what is selected, and
 * useNoLoan, which replaces the screen when the list turns out empty. Taps come back from
 * ContractListView through onSelect and onContinue.
 */
import { useEffect, useState } from 'react';
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LoadedView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { type RepaymentContract, RepaymentEntries } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { isPayable } from '../../../domain/contracts/isPayable.ts';
import { RepaymentScreens } from '../../../domain/screens.ts';
import { repaymentEvents } from '../../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { showConsent } from '../../widgets/showConsent.tsx';
import { useContracts } from '../../widgets/useContracts.ts';
import { ContractListView } from './ContractListView.tsx';

/** The customer says which contract to pay for. */
export function RepaymentContractListScreen() {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const contracts = useContracts();
  const [selected, select] = useSelection(contracts.value);
  useNoLoan(contracts.value);

  const onSelect = (contract: RepaymentContract) => {
    if (contract.contractType === 'cel') track('repaymentOwnContractSelectionClickCelContract');
    else track('repaymentOwnContractSelectionClickRelContract');
    select(contract);
  };
  const onContinue = (selectedContract: RepaymentContract) => {
    track('repaymentOwnContractSelectionClickContinue');
    // Checked here too, since a tap can select a contract that isn't payable: useSelection tests
    // just the one it chooses by itself.
    if (isPayable(selectedContract)) {
      void navigator.pushTyped(RepaymentEntries.RepaymentMethodSelectionScreen, {
        arguments: { selectedContract },
      });
    } else {
      void showConsent(navigator, { message: l10n.repaymentNoPaymentIsRequired });
    }
  };
  return (
    <SarvoScaffold
      testID="__contractListBaseScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentLoanRepayment} testID="__contractListBaseAppBar__" />}
      body={
        <LoadedView content={contracts} screenName="repayment_contract_list_screen">
          {(list) => (
            <ContractListView
              contracts={list}
              selected={selected}
              isRefreshing={contracts.isLoading}
              onRefresh={contracts.reload}
              onSelect={onSelect}
              onContinue={onContinue}
            />
          )}
        </LoadedView>
      }
    />
  );
}

/** The only contract is chosen from the start. A new list forgets the choice, whose amounts may be others now. */
function useSelection(contracts: readonly RepaymentContract[] = []) {
  // The list is kept beside the contract, so that a later render can tell by identity whether the
  // choice belongs to the list now shown.
  const [choice, setChoice] = useState<{ from: typeof contracts; contract: RepaymentContract }>();
  const [only, ...others] = contracts;
  // With two contracts, others holds one and nothing is chosen. A lone contract that isn't payable
  // isn't chosen either.
  const first = only && others.length === 0 && isPayable(only) ? only : undefined;
  // No effect has to clear an old choice: a reloaded list is another array, the comparison fails
  // and the result falls back to first. The list must therefore stay the same object between
  // renders, or a tap would be forgotten at the next one.
  const selected = choice?.from === contracts ? choice.contract : first;
  return [selected, (contract: RepaymentContract) => setChoice({ from: contracts, contract })] as const;
}

/** A payment for the last contract may arrive while its receipt lies above: only this screen gives way. */
function useNoLoan(contracts: readonly RepaymentContract[] | undefined): void {
  const navigator = useNavigator();
  const { entry } = useEntry();
  // False while the list is undefined, so a list that hasn't arrived doesn't count as an empty
  // one.
  const hasNone = contracts?.length === 0;
  useEffect(() => {
    // The effect depends on the boolean and not on the list, so a second empty list doesn't by
    // itself replace the screen again.
    if (hasNone) void navigator.pushReplacementTyped(RepaymentScreens.RepaymentNoLoanScreen, { entry });
  }, [hasNone, navigator, entry]);
}
