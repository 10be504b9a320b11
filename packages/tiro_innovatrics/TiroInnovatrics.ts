import { ChildPackage, type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';

/** Who the customer is and where they live. */
export class TiroInnovatrics extends ChildPackage {
  readonly name = 'TiroInnovatrics';

  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        Screens.AddressSearch,
        { routeName: 'address_search' },
        async () => (await import('./presentation/AddressSearchScreen.tsx')).AddressSearchScreen,
      ),
    ];
  }

  registerDependencies(): void {}
}
