/*
 * Binds the income banner to a given offer bloc and reports when it comes into view. The bloc
 * supplies the offer, the loading flag and whether a view is still to be tracked. Make the
 * component once per bloc, since each call gives React a new component type.
 */
import { useBloc } from 'sarvo_bloc';
import { useSarvoCore } from 'sarvo_core';
import { AppearAnimation, SarvoPadding, spacing } from 'sarvo_ui';
import { TiroVisibilityDetector } from 'tiro_tracking';
import type { OfferBannerBloc } from '../../application/OfferBannerBloc.ts';
import { IncomeBanner } from './IncomeBanner.tsx';
import { offerTracking } from './offerTracking.ts';

/** The income banner where it stands by itself: on home. */
export const incomeOfferOf = (bloc: OfferBannerBloc) =>
  function IncomeOffer() {
    const { di } = useSarvoCore();
    const { incomeOffer, isLoading, tracksIncomeOffer } = useBloc(bloc);
    // Without an offer nothing is drawn, not even the padding.
    if (incomeOffer === undefined) return null;
    const trackView = () => {
      if (!tracksIncomeOffer) return;
      offerTracking(di, 'homeDashboard').viewIncomeOffer();
      // Tells the bloc after reporting; the check above relies on its flag to keep repeated views
      // from being reported again.
      bloc.tracked('tracksIncomeOffer');
    };
    return (
      <AppearAnimation>
        <TiroVisibilityDetector onVisible={trackView}>
          <SarvoPadding value={spacing.m} bottom>
            <IncomeBanner offer={incomeOffer} trackingType="homeDashboard" isLoading={isLoading} />
          </SarvoPadding>
        </TiroVisibilityDetector>
      </AppearAnimation>
    );
  };
