/*
 * Adds the package's demo screens to the app. Three routes each load their screen by a dynamic
 * import when the route asks for it, and one entry in the shared developer tools leads straight to
 * the X-Test form. The bare import brings in only type declarations for the feature flags.
 */
import './featureFlags.ts';
import { ChildPackage, SarvoCore, type SarvoRoute, type ServiceLocator, screenRoute } from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';
import { DemoScreens } from './domain/screens.ts';

/** For developers and testers: ways to what lies deep inside the app's journeys. */
export class TiroDemo extends ChildPackage {
  readonly name = 'TiroDemo';

  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        DemoScreens.DemoScreen,
        { routeName: 'demo_menu' },
        async () => (await import('./presentation/DemoScreen.tsx')).DemoScreen,
      ),
      screenRoute(
        DemoScreens.DeeplinkTestScreen,
        { routeName: 'deeplink_test_screen' },
        async () => (await import('./presentation/DeeplinkTestScreen.tsx')).DeeplinkTestScreen,
      ),
      screenRoute(
        DemoScreens.XTestScenarioScreen,
        { routeName: 'x_test_scenario_screen' },
        async () => (await import('./presentation/XTestScenarioScreen.tsx')).XTestScenarioScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'X-Test Scenario',
        // The core is read at the tap, not while dependencies are being registered.
        onTap: () => void SarvoCore.I.navigator.pushTyped(DemoScreens.XTestScenarioScreen),
      },
    ]);
  }
}
