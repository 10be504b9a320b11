import { useCallback } from 'react';
import { useDependency, useOnOpened } from 'sarvo_core';
import type { SarvoEvent } from 'sarvo_shared_core';
import { TiroTrackingServiceToken } from '../infrastructure/TiroTrackingService.ts';

/** Tells what the customer does on a screen, by the category that analytics know it under. */
export function useTrack(category: string) {
  const tracking = useDependency(TiroTrackingServiceToken);
  return useCallback(
    (event: SarvoEvent | undefined, label: string, action = 'click') =>
      void tracking.trackWithUser({ event, action, category, label }),
    [tracking, category],
  );
}

/** Tells once that a screen was opened. */
export function useScreenView(event: SarvoEvent, label: string): void {
  const track = useTrack('screen_view');
  useOnOpened(() => track(event, label, 'view'));
}
