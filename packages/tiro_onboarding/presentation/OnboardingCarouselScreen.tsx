/*
 * Connects the onboarding view to the services: page turns and buttons are tracked, permissions
 * are asked for through the consents bloc, and each button leads on into the auth flows.
 */
import { IPermissionsService } from 'kub_platform';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { onAuthComplete, onContinueAsGuest, toAuthLandingReplace, toRegistration } from 'tiro_auth';
import { ConsentsBloc, ConsentsEvent } from 'tiro_onboarding_core/parts';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { OnboardingCarouselView } from './OnboardingCarouselView.tsx';

/** Introduces the app, and asks for permissions on the way. */
export function OnboardingCarouselScreen() {
  const core = useSarvoCore();
  const { di } = core;
  const tracking = di.get(TiroTrackingServiceToken);
  const consents = useOwnBloc(() => new ConsentsBloc(di.get(IPermissionsService), tracking));
  // Sends the analytics event alone; the caller does the navigating afterwards.
  const leaveBy = (label: string) =>
    tracking.trackAnalyticsEvent({ action: 'submit', category: 'user_action_onboarding', label });

  return (
    <OnboardingCarouselView
      onPageChanged={(page, label) => {
        tracking.trackAnalyticsEvent({ action: 'swipe', category: 'onboarding_carousal_action', label });
        // Pages count from 0, so this is the second picture. The event is added again when the
        // customer comes back to that page.
        if (page === 1) consents.add(ConsentsEvent.startAskingForCommunication());
      }}
      onCreateAccount={() => {
        // The request for location belongs to this button; the other two leave without it.
        consents.add(ConsentsEvent.startAskingForLocation());
        leaveBy('create_account');
        toRegistration(core);
      }}
      onLogin={() => {
        leaveBy('login');
        toAuthLandingReplace(core);
      }}
      onContinueAsGuest={() => {
        leaveBy('continue_as_guest');
        void onContinueAsGuest(core);
        void onAuthComplete(core);
      }}
    />
  );
}
