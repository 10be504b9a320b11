/*
 * Offers a call to the lender's hotline or the way home, and tracks which of the two was chosen.
 * Either choice ends on the main screen. As a step of an application, the same page is wrapped in
 * a component that also reports a screen view when it opens.
 */
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen, makeCall } from 'sarvo_ui_components';
import { MarketSettings } from 'tiro_config';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** The same in place of an application's step, which has no route that tells analytics of it. */
export function CallHelpDeskStep() {
  const { di } = useSarvoCore();
  useOnOpened(() => loanTracking(di).trackScreen('entrustment_notice'));
  return <CallHelpDeskScreen />;
}

/** A person at the lender takes the application from here. */
export function CallHelpDeskScreen() {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // The first hotline of the market's settings is both the number shown in the subtitle and the
  // one that is called.
  const [hotline] = di.get(MarketSettings).contact.hotlines;
  const tracking = loanTracking(di);
  const goHome = () => void navigator.toMainScreen();
  return (
    <InfoScreen
      testID="__page_call_help_desk_screen__"
      image="star1"
      appBarTitle={l10n.callHelpDesk}
      title={l10n.callHelpDeskTitle}
      subtitle={l10n.callHelpDeskSubtitle(hotline)}
      primaryButtonText={l10n.callHelpDeskPrimaryButton}
      primaryButtonKey="__page_call_help_desk_button__"
      onPrimaryButtonPressed={() => {
        tracking.track('loanOriginationEntrustmentNoticeCallUsNowClick');
        // Not awaited: the customer is taken home whatever becomes of the call.
        void makeCall(hotline);
        goHome();
      }}
      secondaryButtonText={l10n.callHelpDeskSecondaryButton}
      secondaryButtonKey="__page_call_help_desk_homepage_button__"
      onSecondaryButtonPressed={() => {
        tracking.track('loanOriginationEntrustmentNoticeGoToHomepageClick');
        goHome();
      }}
    />
  );
}
