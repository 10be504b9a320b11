import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDependency } from 'sarvo_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';

/** Tells once of each quarter of a post that the customer has scrolled past. */
export function useReadingDepth() {
  const tracking = useDependency(TiroTrackingServiceToken);
  const told = useRef(0);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const end = Math.floor(contentSize.height - layoutMeasurement.height);
    // Browsers scroll by fractions and may stop just short of the end.
    const quarters = end > 0 ? Math.min(4, Math.floor((Math.ceil(contentOffset.y) / end) * 4)) : 0;
    while (told.current < quarters) {
      told.current++;
      tracking.trackAnalyticsEvent({
        action: 'scroll',
        category: 'user_Action_blog',
        label: `${told.current * 25}%`,
      });
    }
  };
}
