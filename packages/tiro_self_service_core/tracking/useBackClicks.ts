import { useDependency, useEntry } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { TiroTrackingServiceToken } from 'tiro_tracking';

/** Analytics hear from which page customers turn back. Those without a name are not told. */
export function useBackClicks(label: string | undefined): void {
  const tracking = useDependency(TiroTrackingServiceToken);
  useSubscription(useEntry().entry.turnedBack, () => {
    if (label) tracking.trackClickEvent({ category: 'back_button_clicked', label });
  });
}
