import type { ComponentType } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { AppearAnimation, SarvoPadding, spacing } from 'sarvo_ui';
import { TiroVisibilityDetector, useTracking } from 'tiro_tracking';
import type { IncomeBannerProps, IOfferBanners, OfferBannersProps } from '../../domain/IOfferBanners.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

const offersFlag = 'f_62872_offer_banner';

interface IncomeOfferBannerProps extends Pick<IOfferBanners, 'bloc'> {
  readonly IncomeBanner: ComponentType<IncomeBannerProps>;
}

/** Invites the customer to enter an income. */
export function IncomeOfferBanner({ bloc, IncomeBanner }: IncomeOfferBannerProps) {
  const { incomeOffer, phoneNumber, isLoading, trackEvents } = useBloc(bloc);
  const { track } = useTracking(dashboardEvents);
  if (!useFeatureFlag(offersFlag) || incomeOffer === undefined) return null;
  const onVisible = () => trackEvents && track('homeDashboardIncomeBannerView');
  return (
    <AppearAnimation>
      <TiroVisibilityDetector onVisible={onVisible}>
        <SarvoPadding value={spacing.m} bottom>
          <IncomeBanner
            offer={incomeOffer}
            phoneNumber={phoneNumber}
            trackingType="homeDashboard"
            isLoading={isLoading}
          />
        </SarvoPadding>
      </TiroVisibilityDetector>
    </AppearAnimation>
  );
}

/** Loans that the customer can apply for. */
export function LoanOffersBanner({
  OfferBanners,
}: {
  readonly OfferBanners: ComponentType<OfferBannersProps>;
}) {
  const { tiroMainOffers } = useL10n(L10nTiroHome);
  return (
    useFeatureFlag(offersFlag) && (
      <SarvoPadding value={spacing.m} bottom>
        <OfferBanners title={tiroMainOffers} horizontal trackingType="homeDashboard" />
      </SarvoPadding>
    )
  );
}
