import { useFeatureFlag } from 'sarvo_shared_core';
import { DailyDealDashboardBanner } from './DailyDealDashboardBanner.tsx';
import { SasHomeBanner } from './SasHomeBanner.tsx';

/** The banners at the top of home: the lender's own, or what the marketing platform fills in. */
export function HeroBanner() {
  return useFeatureFlag('f_54181_sas_hero_banner') ? <SasHomeBanner /> : <DailyDealDashboardBanner />;
}
