/*
 * Reports views and taps of the action belt to the tracking service. Each view and each tap is
 * sent under two labels, one starting with `other_services_` and one with `action_belt`. Views
 * pass through a set of labels already sent, taps don't.
 */
import { useState } from 'react';
import { useDependency } from 'sarvo_core';
import { type TiroTrackingService, TiroTrackingServiceToken } from 'tiro_tracking';

/** Tells what the customer sees of the belt, each part once while it is on screen, and every tap. */
export function useBeltTracking() {
  const service = useDependency(TiroTrackingServiceToken);
  // The initializer runs once per mounted component, so the set of seen labels outlives renders.
  // Creating it on each render would send the views again; a new mount starts afresh.
  const [tracking] = useState(() => beltTracking(service));
  return tracking;
}

function beltTracking(service: TiroTrackingService) {
  const viewed = new Set<string>();
  const view = (category: string, label: string, isOfDashboard = false) => {
    // The label alone is the key, without its category, so two views that should both be sent need
    // different labels.
    if (viewed.has(label)) return;
    viewed.add(label);
    void service.trackWithUser({
      action: 'view',
      category,
      label,
      event: isOfDashboard ? 'homeDashboardActionBeltView' : undefined,
    });
  };
  return {
    viewBelt() {
      view('action_belt_impression_dashboard', 'other_services_widget');
      view('home_dashboard', 'action_belt', true);
    },
    viewItem(actionId: string) {
      view('item_impression_dashboard', `other_services_${actionId}`);
      view('home_dashboard', `action_belt_${actionId}`, true);
    },
    clickItem(actionId: string) {
      const click = { action: 'click', category: 'user_action_dashboard' };
      void service.trackEvent({
        ...click,
        label: `other_services_${actionId}`,
        customDimensions: ['cd_isprod'],
      });
      void service.trackWithUser({
        action: 'click',
        category: 'home_dashboard',
        label: `action_belt_${actionId}`,
        event: 'homeDashboardActionBeltClick',
      });
    },
  };
}
