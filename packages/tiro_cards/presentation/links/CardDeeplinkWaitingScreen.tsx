/*
 * Reads the target and the contract number from a link, loads the matching credit card contracts
 * and then replaces itself with another screen. Control runs from useLoaded through the effect to
 * leadOn, which picks the points, the card management or the error screen. Nothing but the loading
 * state is drawn.
 */
import { ok } from 'neverthrow';
import { useEffect, useEffectEvent } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { type CardDeeplinkWaitingArgs, type ContractInfo, IContractRepository, Screens } from 'tiro_domain';
import { readCardLink } from '../../domain/readCardLink.ts';
import { CardsScreens } from '../../domain/screens.ts';

/** Finds the contract that a link names, and gives way to the screen that it leads to. */
export function CardDeeplinkWaitingScreen({ deeplink }: CardDeeplinkWaitingArgs) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const { target, contractNumber } = readCardLink(deeplink);
  // A link without a contract number loads an empty list instead of asking the repository, so it
  // ends on the same error screen as a number that nothing is found for.
  const found = useLoaded<readonly ContractInfo[]>(async () =>
    contractNumber
      ? di.get(IContractRepository).getContractInfo({ contractType: 'creditCard', contractNumber })
      : ok([]),
  );

  // As an effect event it sees the latest target, entry and navigator without being a dependency,
  // so only newly loaded contracts set off the navigation.
  const leadOn = useEffectEvent((contracts: readonly ContractInfo[]) => {
    // Takes the first contract that is active or signed. If there are contracts but none in these
    // states, notValidContract is true; with an empty list it is false.
    const contract = contracts.find(({ contractStatus }) => ['active', 'signed'].includes(contractStatus));
    if (!contract) {
      void navigator.pushReplacementTyped(CardsScreens.CardEvoucherValidationErrorScreen, {
        entry,
        arguments: { notValidContract: contracts.length > 0 },
      });
    } else if (target === 'loyalty') {
      void navigator.pushReplacementTyped(CardsScreens.LoyalOverviewScreen, {
        entry,
        arguments: { contractNumber: contract.contractNumber },
      });
    } else {
      void navigator.pushReplacementTyped(Screens.CardsManagementScreen, {
        entry,
        arguments: { contractNumber: contract.contractNumber, fromCardDetail: true },
      });
    }
  });
  const contracts = found.value;
  useEffect(() => {
    // Undefined means not loaded yet. An empty list is truthy and must get through, or the error
    // screen would never open.
    if (contracts) leadOn(contracts);
  }, [contracts]);

  return (
    <SarvoScaffold
      appBar={<SarvoAppBar testID="__cardDeeplinkWaitingScreenAppBar__" />}
      body={
        <LoadedView content={found} screenName="credit_card_deeplink_waiting">
          {() => null}
        </LoadedView>
      }
    />
  );
}
