/*
 * Tells the customer that there are no shops to choose from and leads back to the main screen.
 * Both the opening of the page and the press of its button are tracked.
 */
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoBody } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/** There is no shop near the customer. */
export function NoPos() {
  const { navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanShared);
  const tracking = useTracking(sharedLoanEvents);
  useOnOpened(() => tracking.trackScreen('loan_origination_no_stores'));
  // The click is tracked before the navigation starts, while this page is still the one on show.
  const leave = () => {
    tracking.track('loanOriginationNoStoresClick');
    void navigator.toMainScreen();
  };
  return (
    <InfoBody
      image="star1"
      title={l10n.noStores}
      subtitle={l10n.noStoresDescription}
      primaryButtonText={l10n.backToHome}
      onPrimaryButtonPressed={leave}
    />
  );
}
