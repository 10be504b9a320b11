import { useRef } from 'react';
import { useDependency } from 'sarvo_core';
import type { SarvoEvent } from 'sarvo_shared_core';
import type { ContentBanner } from 'tiro_domain';
import { TiroTrackingServiceToken, useTrack } from 'tiro_tracking';

/** What analytics hear of the promotions: each is seen and swiped to once, its impressions count every time. */
export function useDealTracking(banners: readonly ContentBanner[]) {
  const service = useDependency(TiroTrackingServiceToken);
  const track = useTrack('home_dashboard');
  const told = useRef({ view: new Set<string>(), swipe: new Set<string>() });
  const page = useRef(0);

  const send = (action: string, index: number, event: SarvoEvent) =>
    track(event, promotionLabel(banners, index), action);
  const sendOnce = (action: 'view' | 'swipe', index: number, event: SarvoEvent) => {
    const labels = told.current[action];
    const label = promotionLabel(banners, index);
    if (labels.has(label)) return;
    labels.add(label);
    send(action, index, event);
    if (action === 'swipe') trackImpression(index);
  };
  const trackImpression = (index: number) =>
    service.trackViewEvent({
      category: 'item_impression_dashboard',
      label: impressionLabel(banners[index]),
    });
  return {
    view: () => sendOnce('view', page.current, 'homeDashboardPromotionBannerView'),
    changePage(index: number) {
      page.current = index;
      sendOnce('swipe', index, 'homeDashboardPromotionBannerSwipe');
      trackImpression(index);
    },
    click(index: number) {
      send('click', index, 'homeDashboardPromotionBannerClick');
      service.trackClickEvent({ category: 'user_action_dashboard', label: 'deals_page' });
      service.trackClickEvent({ category: 'user_action_dashboard', label: impressionLabel(banners[index]) });
      service.trackClickEvent({ category: 'banner_click', label: 'banner_cta' });
    },
  };
}

const promotionLabel = (banners: readonly ContentBanner[], index: number) =>
  `promotion_banner_${index + 1}_${banners[index]?.id}`;
const impressionLabel = (banner: ContentBanner | undefined) => `banner_${banner?.id}_${banner?.imageId}`;
