import { AppState, Linking, Platform } from 'react-native';
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoBody } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/** Without the customer's position, there are no shops around them. */
export function NoLocation({ onRetry }: { readonly onRetry: () => void }) {
  const l10n = useL10n(L10nTiroLoanShared);
  const tracking = useTracking(sharedLoanEvents);
  useOnOpened(() => tracking.trackScreen('loan_origination_location_permission'));
  const enable = () => {
    // A browser's settings can't be opened by a page. It may ask again.
    if (Platform.OS === 'web') onRetry();
    else {
      retryOnReturn(onRetry);
      void Linking.openSettings();
    }
    tracking.track('loanOriginationLocationPermissionClick');
  };
  return (
    <InfoBody
      image="star1"
      title={l10n.pleaseTurnDeviceLocation}
      subtitle={l10n.pleaseTurnDeviceLocationDescription}
      primaryButtonText={l10n.turnDeviceLocation}
      onPrimaryButtonPressed={enable}
    />
  );
}

/** The system tells nobody that the customer has given the permission in its settings. */
function retryOnReturn(onRetry: () => void): void {
  const returning = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    returning.remove();
    onRetry();
  });
}
