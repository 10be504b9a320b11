import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** The menu of steps that the customer is led through: the way out. */
export function useContinueLater() {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const leave = () => {
    loanTracking(di).track('loanOriginationProcessingContinueLater');
    void navigator.toMainScreen();
  };
  return [{ title: l10n.continueLater, onTap: leave }];
}
