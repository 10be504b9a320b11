import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mayLeaveAll } from 'sarvo_ui';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** The menu of steps that the customer is led through: the way out. */
export function useContinueLater() {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const leave = async () => {
    loanTracking(di).track('loanOriginationProcessingContinueLater');
    const { stack } = navigator;
    const menu = stack.top;
    if (await mayLeaveAll(navigator)) void navigator.toMainScreen();
    // Whoever stays goes on with the step, not with the menu.
    else if (menu && !menu.isPage) stack.pop(menu);
  };
  return [{ title: l10n.continueLater, onTap: () => void leave() }];
}
