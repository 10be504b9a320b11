import { ChildPackage, screenRoute } from 'sarvo_core';
import { OnboardingScreens } from 'tiro_onboarding_core';

/** What new customers see first: the app in four pictures, and the ways into it. */
export class TiroOnboarding extends ChildPackage {
  readonly name = 'TiroOnboarding';

  override get routes() {
    return [
      screenRoute(
        OnboardingScreens.OnboardingCarouselScreen,
        { routeName: 'onboarding_carousel', bussinesRouteName: 'personalized_offer_carousel_screen' },
        async () => (await import('./presentation/OnboardingCarouselScreen.tsx')).OnboardingCarouselScreen,
      ),
    ];
  }

  registerDependencies(): void {}
}
