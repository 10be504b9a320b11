/*
 * Two banners that show a component from the caller, and only while the feature flag they share is
 * on.
 */
import type { ComponentType } from 'react';
import { useFeatureFlag } from 'sarvo_shared_core';
import { SarvoPadding, spacing } from 'sarvo_ui';
import type { OfferBannersProps } from '../../domain/IOfferBanners.ts';

const offersFlag = 'f_62872_offer_banner';

/** Invites the customer to enter an income. */
export function IncomeOfferBanner({ IncomeOffer }: { readonly IncomeOffer: ComponentType }) {
  // When the flag is off the expression is false, which React renders as nothing, so the component
  // is not mounted.
  return useFeatureFlag(offersFlag) && <IncomeOffer />;
}

/** Loans that the customer can apply for. */
export function LoanOffersBanner({
  OfferBanners,
}: {
  /**
   * Gets its title, its direction and its tracking type from here.
   */
  readonly OfferBanners: ComponentType<OfferBannersProps>;
}) {
  return (
    useFeatureFlag(offersFlag) && (
      <SarvoPadding value={spacing.m} bottom>
        <OfferBanners hasTitle horizontal trackingType="homeDashboard" />
      </SarvoPadding>
    )
  );
}
