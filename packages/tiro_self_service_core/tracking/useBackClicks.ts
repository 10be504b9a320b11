import { useDependency, useOnTurnedBack } from 'sarvo_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';

/** Analytics hear from which page customers turn back. Those without a name are not told. */
export function useBackClicks(label: string | undefined): void {
  const tracking = useDependency(TiroTrackingServiceToken);
  useOnTurnedBack(() => {
    if (label) tracking.trackClickEvent({ category: 'back_button_clicked', label });
  });
}
