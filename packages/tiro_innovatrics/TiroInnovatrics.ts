/*
 * Adds the address search, the ID card and the selfie screens to the app as one child package.
 * Every route is built by the same helper and imports its screen on demand, so listing the routes
 * loads no screen code. Registration adds nothing but a developer tools entry that opens the demo
 * screen.
 */
import { ChildPackage, SarvoCore, type SarvoRoute, type ServiceLocator, screenRoutesWith } from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';
import { Screens } from 'tiro_domain';
import { InnovatricsScreens } from './domain/screens.ts';

/**
 * Four of the routes below draw on this module, which is loaded with the first of them and reused
 * by the others.
 */
const selfies = () => import('./selfieScreens.ts');
/** Analytics hear of what customers do there, not of the screens. */
const route = screenRoutesWith({ bussinesRouteName: '' });

/** Who the customer is and where they live. */
export class TiroInnovatrics extends ChildPackage {
  readonly name = 'TiroInnovatrics';

  /**
   * The list is built anew at each read, so two reads give different arrays with the same content.
   */
  override get routes(): readonly SarvoRoute[] {
    return [
      route(
        Screens.AddressSearch,
        { routeName: 'address_search' },
        async () => (await import('./presentation/AddressSearchScreen.tsx')).AddressSearchScreen,
      ),
      route(
        Screens.InnovatricsSelfieScreen,
        { routeName: 'innovatrics_selfie_screen' },
        async () => (await selfies()).InnovatricsSelfieScreen,
      ),
      route(
        InnovatricsScreens.FaceCaptureScreen,
        { routeName: 'face_capture' },
        async () => (await selfies()).FaceCaptureScreen,
      ),
      route(
        InnovatricsScreens.SelfieInstructionVn,
        { routeName: 'selfie_instruction' },
        async () => (await selfies()).SelfieInstructionVn,
      ),
      route(
        Screens.IdCardScreen,
        { routeName: 'id_card_screen' },
        async () => (await import('./presentation/cards/IdCardScreen.tsx')).IdCardScreen,
      ),
      route(
        InnovatricsScreens.InnovatricsDemoScreenVn,
        { routeName: 'innovatrics_demo_screen' },
        async () => (await selfies()).InnovatricsDemoScreenVn,
      ),
    ];
  }

  /**
   * Needs the developer tools list to be in the locator already, since it appends to that list.
   */
  registerDependencies(locator: ServiceLocator): void {
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Innovatrics Demo',
        // The navigator is looked up at the tap, not during registration, so it need not be ready
        // earlier.
        onTap: () => void SarvoCore.I.navigator.pushTyped(InnovatricsScreens.InnovatricsDemoScreenVn),
      },
    ]);
  }
}
