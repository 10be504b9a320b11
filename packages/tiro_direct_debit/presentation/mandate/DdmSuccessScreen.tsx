/*
 * Confirms that the request was initiated and repeats the mandate's summary below. There is one
 * way on, to the main screen, whether by the button or by going back. On opening it reports the
 * screen under two names, and once more as an event along with the vendor.
 */
import { useBackGuard, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SectionDivider } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { MandateSuccessArguments } from '../../domain/screens.ts';
import { mandateEvents, ofMandate } from '../../infrastructure/mandate/mandateEvents.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { MandateSummary } from './MandateSummary.tsx';

/** The customer has done all they can: the bank confirms the rest. */
export function DdmSuccessScreen({ mandate, vendor }: MandateSuccessArguments) {
  const { navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroDirectDebit);
  const { track, trackScreen } = useTracking(mandateEvents, ofMandate(mandate));
  // Events sent through this tracker carry no mandate data, unlike those of the one above. Leaving
  // by the button sends one of each kind.
  const ofCustomer = useTracking(mandateEvents);
  const toHome = () => void navigator.toMainScreen();
  // What was done lies below, filled in and ready to be sent again.
  useBackGuard(() => {
    ofCustomer.track('screenLeft', { button: 'back', screen: 'direct_debit_request_initiated' });
    toHome();
    // False stops the usual step back, because toHome has already started the navigation that
    // replaces it.
    return false;
  });
  useOnOpened(() => {
    trackScreen('direct_debit_request_initiated');
    trackScreen('ddm_request_initiated');
    track('screenSeen', { screen: 'ddm_request_initiated' }, { bank_validation_partner: vendor });
  });
  return (
    <InfoScreen
      testID="__page_direct_debit_success__"
      appBarTitle={l10n.requestInitiated}
      image="cheer"
      title={l10n.congratulation}
      subtitle={l10n.ddmRegistration}
      primaryButtonText={l10n.goToHomePage}
      primaryButtonKey="__homeButton__"
      onPrimaryButtonPressed={() => {
        ofCustomer.track('initiatedHome');
        track('initiatedHomepage');
        toHome();
      }}
    >
      <SectionDivider />
      <MandateSummary mandate={mandate} />
    </InfoScreen>
  );
}
