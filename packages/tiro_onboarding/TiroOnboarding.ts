import { ChildPackage, lazyScreen, type SarvoRoute, sarvoRoute } from 'sarvo_core';

/** What new customers see first: the app in four pictures, and the ways into it. */
export class TiroOnboarding extends ChildPackage {
  readonly name = 'TiroOnboarding';

  override get routes(): readonly SarvoRoute[] {
    return [
      sarvoRoute({
        module: 'TiroOnboarding',
        type: 'OnboardingCarouselScreen',
        routeName: 'onboarding_carousel',
        bussinesRouteName: 'personalized_offer_carousel_screen',
        child: lazyScreen(
          async () => (await import('./presentation/OnboardingCarouselScreen.tsx')).onboardingCarouselScreen,
        ),
      }),
    ];
  }

  registerDependencies(): void {}
}
