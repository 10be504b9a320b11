import { useFeatureFlag } from 'sarvo_shared_core';
import { SpotView } from 'sas_collector';
import { DailyDealDashboardBanner } from './DailyDealDashboardBanner.tsx';
import { SasHomeBanner } from './SasHomeBanner.tsx';

/** The banners at the top of home: what the marketing platform fills in, or the lender's own where its SDK is missing. */
export function HeroBanner() {
  const areSpotsOn = useFeatureFlag('f_54181_sas_hero_banner');
  return areSpotsOn && SpotView ? <SasHomeBanner SpotView={SpotView} /> : <DailyDealDashboardBanner />;
}
