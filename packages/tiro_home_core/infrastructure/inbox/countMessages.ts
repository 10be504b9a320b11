import type { ServiceLocator } from 'sarvo_core';
import { getFormattedAnalyticsText } from 'sarvo_shared_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';

/** Analytics also count what customers do with messages of one title. `source` is where the message was opened from. */
export const countMessages =
  (di: ServiceLocator) =>
  (action: 'click' | 'slide' | 'delete', title: string, source: 'all' | 'notifications' = 'all'): void =>
    di.get(TiroTrackingServiceToken).trackAnalyticsEvent({
      action,
      category: 'user_action_inbox',
      label: getFormattedAnalyticsText(`${title} ${source}`),
    });
