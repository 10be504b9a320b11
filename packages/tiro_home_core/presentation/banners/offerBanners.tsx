import type { ComponentType } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { AppearAnimation, SarvoPadding, spacing } from 'sarvo_ui';
import { TiroTrackingServiceToken, TiroVisibilityDetector } from 'tiro_tracking';
import type { IncomeBannerProps, IOfferBanners, OfferBannersProps } from '../../domain/IOfferBanners.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

const offersFlag = 'f_62872_offer_banner';

interface IncomeOfferBannerProps extends Pick<IOfferBanners, 'bloc'> {
  readonly IncomeBanner: ComponentType<IncomeBannerProps>;
}

/** Invites the customer to enter an income. */
export function IncomeOfferBanner({ bloc, IncomeBanner }: IncomeOfferBannerProps) {
  const { incomeOffer, phoneNumber, isLoading, trackEvents } = useBloc(bloc);
  const tracking = useDependency(TiroTrackingServiceToken);
  if (!useFeatureFlag(offersFlag) || incomeOffer === undefined) return null;
  const onVisible = () => {
    if (!trackEvents) return;
    const label = 'income_banner';
    void tracking.trackHomeDashboardEvent({ event: 'homeDashboardIncomeBannerView', action: 'view', label });
  };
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
