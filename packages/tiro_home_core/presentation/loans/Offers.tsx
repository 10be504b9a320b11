/*
 * Draws the offers under their heading. The banners come from a source that need not be
 * registered, and one placeholder serves both cases: it is drawn directly without a source, and
 * handed to the banners otherwise.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { lazyWidget, SectionHeading, spacing } from 'sarvo_ui';
import type { LoansScreenArguments } from 'tiro_domain';
import { IOfferBanners } from '../../domain/IOfferBanners.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { LoansPlaceholder } from './LoansPlaceholder.tsx';

/** What the customer can apply for: what a link brought, or else what the back-end offers. */
export function Offers(offers: Partial<LoansScreenArguments>) {
  const l10n = useL10n(L10nTiroHome);
  const source = useSarvoCore().di.getIfRegistered(IOfferBanners);
  // Made once, in the state's initializer. A lazy component created on each render would be a new
  // type to React, which would unmount the banners and load them again. Without a source this
  // stays undefined.
  const [OfferBanners] = useState(
    () => source && lazyWidget(async () => (await source.loadBanners()).OfferBanners),
  );
  const placeholder = (
    <View style={{ paddingHorizontal: 40, paddingBottom: spacing.l }}>
      <LoansPlaceholder
        picture="search_failed"
        title={l10n.tiroMainEmptyOffersTitle}
        subtitle={l10n.tiroMainEmptyOffersSubtitle}
      />
    </View>
  );
  return (
    <View style={{ marginTop: spacing.l }}>
      <SectionHeading title={l10n.tiroMainOffers} />
      {OfferBanners ? (
        <OfferBanners
          {...offers}
          horizontal={false}
          trackingType="loanDashboard"
          showIncomeBanner
          includeCountrySpecific
          placeholder={placeholder}
        />
      ) : (
        placeholder
      )}
    </View>
  );
}
