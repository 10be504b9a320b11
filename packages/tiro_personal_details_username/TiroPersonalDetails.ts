import { ChildPackage, screenRoute } from 'sarvo_core';
import { PersonalScreens } from 'tiro_personal_core';

/** What the lender knows about the customer, and the ways to change it. */
export class TiroPersonalDetails extends ChildPackage {
  readonly name = 'TiroPersonalDetails';

  override get routes() {
    return [
      screenRoute(
        PersonalScreens.PersonalDetailsScreenV2,
        { routeName: 'profile/personal_details/v2', bussinesRouteName: 'profile_personal_details_v2' },
        async () => (await import('./presentation/PersonalDetailsScreenV2.tsx')).PersonalDetailsScreenV2,
      ),
    ];
  }

  registerDependencies(): void {}
}
