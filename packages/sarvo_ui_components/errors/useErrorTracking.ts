import { useSarvoCore } from 'sarvo_core';
import { SarvoTrackingServiceToken } from 'sarvo_shared_core';

/** Tells analytics of a screen on which something failed, and of another try. */
export function useErrorTracking(screenName: string) {
  const tracking = useSarvoCore().di.getIfRegistered(SarvoTrackingServiceToken);
  return {
    trackView: () => tracking?.trackGenericErrorView(screenName),
    trackReload: () => tracking?.trackErrorReloadClick(screenName),
  };
}
