import type { ComponentType } from 'react';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { SarvoPadding, spacing } from 'sarvo_ui';
import type { OfferBannersProps } from '../../domain/IOfferBanners.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

const offersFlag = 'f_62872_offer_banner';

/** Invites the customer to enter an income. */
export function IncomeOfferBanner({ IncomeOffer }: { readonly IncomeOffer: ComponentType }) {
  return useFeatureFlag(offersFlag) && <IncomeOffer />;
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
