import { ChildPackage, SarvoCore, type SarvoRoute, type ServiceLocator, screenRoute } from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';
import { Screens } from 'tiro_domain';
import { InnovatricsScreens } from './domain/screens.ts';

const selfies = () => import('./selfieScreens.ts');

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
      screenRoute(
        Screens.InnovatricsSelfieScreen,
        { routeName: 'innovatrics_selfie_screen' },
        async () => (await selfies()).InnovatricsSelfieScreen,
      ),
      screenRoute(
        InnovatricsScreens.FaceCaptureScreen,
        { routeName: 'face_capture' },
        async () => (await selfies()).FaceCaptureScreen,
      ),
      screenRoute(
        InnovatricsScreens.SelfieInstructionVn,
        { routeName: 'selfie_instruction' },
        async () => (await selfies()).SelfieInstructionVn,
      ),
      screenRoute(
        Screens.IdCardScreen,
        { routeName: 'id_card_screen' },
        async () => (await import('./presentation/cards/IdCardScreen.tsx')).IdCardScreen,
      ),
      screenRoute(
        InnovatricsScreens.InnovatricsDemoScreenVn,
        { routeName: 'innovatrics_demo_screen' },
        async () => (await selfies()).InnovatricsDemoScreenVn,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Innovatrics Demo',
        onTap: () => void SarvoCore.I.navigator.pushTyped(InnovatricsScreens.InnovatricsDemoScreenVn),
      },
    ]);
  }
}
