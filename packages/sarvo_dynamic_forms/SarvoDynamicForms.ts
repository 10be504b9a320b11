/*
 * Adds one screen to the app and an entry in the developer tools that opens it. Both use
 * `workflowAddressScreen`: the route tells how its code is loaded, the entry pushes it by the same
 * name.
 */
import {
  ChildPackage,
  SarvoCore,
  type SarvoRoute,
  type ServiceLocator,
  screenRoute,
  screenType,
} from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';

const workflowAddressScreen = screenType('SarvoDynamicForms', 'WorkflowAddressScreen');

/** Journeys that the back-end leads. What they need is registered by the first of them: see `registerWorkflow`. */
export class SarvoDynamicForms extends ChildPackage {
  readonly name = 'SarvoDynamicForms';

  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        workflowAddressScreen,
        { routeName: 'dynamic_workflow_screen' },
        async () => (await import('./presentation/WorkflowAddressScreen.tsx')).WorkflowAddressScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Workflow address',
        // `SarvoCore.I` is read at the tap, not while dependencies are being registered.
        onTap: () => void SarvoCore.I.navigator.pushTyped(workflowAddressScreen),
      },
    ]);
  }
}
