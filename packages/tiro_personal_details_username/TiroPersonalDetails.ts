import { ChildPackage, lazyScreen, type SarvoRoute, sarvoRoute } from 'sarvo_core';

/** What the lender knows about the customer, and the ways to change it. */
export class TiroPersonalDetails extends ChildPackage {
  readonly name = 'TiroPersonalDetails';

  override get routes(): readonly SarvoRoute[] {
    return [
      sarvoRoute({
        module: 'TiroPersonalDetails',
        type: 'PersonalDetailsScreenV2',
        routeName: 'profile/personal_details/v2',
        bussinesRouteName: 'profile_personal_details_v2',
        child: lazyScreen(
          async () => (await import('./presentation/PersonalDetailsScreenV2.tsx')).personalDetailsScreenV2,
        ),
      }),
    ];
  }

  registerDependencies(): void {}
}
