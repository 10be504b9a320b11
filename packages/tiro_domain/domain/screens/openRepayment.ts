import { type SarvoCore, screenType } from 'sarvo_core';
import { GlobalTrackingProperties, IFeatureFlagRepository } from 'sarvo_shared_core';
import type { RepaymentContract } from '../contracts/RepaymentContract.ts';
import type { RepaymentMainRouteArgs, RepaymentMethodSelectionRouteArgs } from './linkArguments.ts';

/** Where the two generations of repayment begin. Whoever wants to go there calls `openRepayment`. */
export const RepaymentEntries = {
  RepaymentMainScreen: screenType<RepaymentMainRouteArgs>('TiroRepayment', 'RepaymentMainScreen'),
  RepaymentContractListScreen: screenType('TiroRepayment', 'RepaymentContractListScreen'),
  RepaymentMethodSelectionScreen: screenType<RepaymentMethodSelectionRouteArgs>(
    'TiroRepayment',
    'RepaymentMethodSelectionScreen',
  ),
} as const;

const isOneScreen = ({ di }: SarvoCore) =>
  di.get(IFeatureFlagRepository).isEnabledCached('us_81850_new_repayment');

/** The route that `openRepayment` opens where no contract is given. */
export const repaymentRouteName = (core: SarvoCore): string =>
  isOneScreen(core) ? 'repayment_main_screen' : 'repayment_contract_list_screen';

/** The customer pays for this contract, or for one that they choose first. Resolves once they are back. */
export async function openRepayment(core: SarvoCore, selectedContract?: RepaymentContract): Promise<void> {
  const { di, navigator } = core;
  const isNew = isOneScreen(core);
  di.get(GlobalTrackingProperties).abTest = isNew ? 'new_flow' : undefined;
  const chosen = selectedContract && { selectedContract, isFromPayNow: true };
  if (isNew) {
    const viewType = chosen ? 'methodSelection' : 'contractList';
    await navigator.pushTyped(RepaymentEntries.RepaymentMainScreen, { arguments: { viewType, ...chosen } });
  } else if (chosen) {
    await navigator.pushTyped(RepaymentEntries.RepaymentMethodSelectionScreen, { arguments: chosen });
  } else {
    await navigator.pushTyped(RepaymentEntries.RepaymentContractListScreen);
  }
}
