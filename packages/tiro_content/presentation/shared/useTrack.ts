import { useCallback, useEffect, useEffectEvent } from 'react';
import { useDependency } from 'sarvo_core';
import type { AnalyticsEvent, SarvoEvent } from 'sarvo_shared_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';

/** Tells of taps on a screen, by the category that analytics know it under. */
export function useTrack(category: string) {
  const send = useSend();
  return useCallback(
    (event: SarvoEvent, label: string) => send({ event, action: 'click', category, label }),
    [send, category],
  );
}

/** Tells once that a screen was opened. */
export function useScreenView(event: SarvoEvent, label: string): void {
  const send = useSend();
  const onOpened = useEffectEvent(() => send({ event, action: 'view', category: 'screen_view', label }));
  useEffect(() => onOpened(), []);
}

function useSend() {
  const tracking = useDependency(TiroTrackingServiceToken);
  return useCallback(
    (event: AnalyticsEvent) =>
      void tracking.trackEvent({ ...event, customDimensions: ['cd_isprod', 'cd_signon_status'] }),
    [tracking],
  );
}
