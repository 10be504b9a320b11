/*
 * Gives the promotions carousel its callbacks for views, page changes and taps, and turns them
 * into analytics events. Refs remember the current page and what has been reported, so they
 * outlast renders without causing any, and start afresh when the component is mounted again.
 */
import { useRef } from 'react';
import { useDependency } from 'sarvo_core';
import { TiroTrackingServiceToken, useTracking } from 'tiro_tracking';
import type { ContentBanner } from '../../domain/ContentBanner.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';

/** What analytics hear of the promotions: each is seen and swiped to once, its impressions count every time. */
export function useDealTracking(banners: readonly ContentBanner[]) {
  const service = useDependency(TiroTrackingServiceToken);
  const { track } = useTracking(dashboardEvents);
  // Views and swipes are remembered apart, so having seen a banner does not suppress its first
  // swipe.
  const told = useRef({ view: new Set<string>(), swipe: new Set<string>() });
  const page = useRef(0);

  // Counts from one: index 0 with id 7 gives "1_7". The position is part of it, so a banner that
  // moves to another place is reported anew.
  const place = (index: number) => `${index + 1}_${banners[index]?.id}`;
  const sendOnce = (action: 'view' | 'swipe', index: number) => {
    const places = told.current[action];
    const banner = place(index);
    if (places.has(banner)) return;
    places.add(banner);
    track(events[action], { banner });
    if (action === 'swipe') trackImpression(index);
  };
  const trackImpression = (index: number) =>
    service.trackViewEvent({
      category: 'item_impression_dashboard',
      label: impressionLabel(banners[index]),
    });
  return {
    // Becoming visible says nothing about which page shows, so the page comes from the last
    // change, or is the first one before that.
    view: () => sendOnce('view', page.current),
    changePage(index: number) {
      page.current = index;
      sendOnce('swipe', index);
      trackImpression(index);
    },
    click(index: number) {
      track('homeDashboardPromotionBannerClick', { banner: place(index) });
      service.trackClickEvent({ category: 'user_action_dashboard', label: 'deals_page' });
      service.trackClickEvent({ category: 'user_action_dashboard', label: impressionLabel(banners[index]) });
      service.trackClickEvent({ category: 'banner_click', label: 'banner_cta' });
    },
  };
}

const events = {
  view: 'homeDashboardPromotionBannerView',
  swipe: 'homeDashboardPromotionBannerSwipe',
} as const;
/**
 * An id of 12 with image 34 gives "banner_12_34". Impressions and clicks share this label, which
 * lets them be matched.
 */
const impressionLabel = (banner: ContentBanner | undefined) => `banner_${banner?.id}_${banner?.imageId}`;
