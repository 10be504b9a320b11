import type { SarvoCore } from 'sarvo_core';
import { SharedScreens } from 'sarvo_shared';
import { IAppVersion, IFeatureFlagRepository } from 'sarvo_shared_core';
import type { AppForceUpdateScreenArguments } from 'sarvo_ui_components';

/** Leaves only the screen that leads to the store, once the back-end no longer serves the installed version. */
export function followUpdates({ di, navigator }: SarvoCore): void {
  const { updates, appStoreId, googlePlayId } = di.get(IAppVersion);
  const screenArguments: AppForceUpdateScreenArguments = { appStoreId, googlePlayId };
  let isShown = false;
  // The oldest version that is served is a flag, and flags are else asked for only when the customer changes.
  void di.get(IFeatureFlagRepository).fetchFeatureFlags();
  updates.subscribe((isNeeded) => {
    if (!isNeeded || isShown) return;
    isShown = true;
    void navigator.pushNamedAndRemoveUntilFromPackage({
      ...SharedScreens.AppForceUpdateScreen,
      untilPackage: SharedScreens.AppForceUpdateScreen.package,
      untilScreen: SharedScreens.AppForceUpdateScreen.screen,
      arguments: screenArguments,
    });
  });
}
