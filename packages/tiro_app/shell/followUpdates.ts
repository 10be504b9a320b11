import type { SarvoCore } from 'sarvo_core';
import { SharedScreens } from 'sarvo_shared';
import { IAppVersion } from 'sarvo_shared_core';

/** Leaves only the screen that leads to the store, once the back-end no longer serves the installed version. */
export function followUpdates({ di, navigator }: SarvoCore): void {
  const { updates, appStoreId, googlePlayId } = di.get(IAppVersion);
  let isShown = false;
  updates.subscribe((isNeeded) => {
    if (!isNeeded || isShown) return;
    isShown = true;
    void navigator.pushAlone(SharedScreens.AppForceUpdateScreen, { arguments: { appStoreId, googlePlayId } });
  });
}
