import { View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SectionHeading, spacing } from 'sarvo_ui';
import type { LoansScreenArguments } from 'tiro_domain';
import { IOfferBanners } from '../../domain/IOfferBanners.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { useLoaded } from '../useLoaded.ts';
import { LoansPlaceholder } from './LoansPlaceholder.tsx';

/** What the customer can apply for: what a link brought, or else what the back-end offers. */
export function Offers(offers: Partial<LoansScreenArguments>) {
  const l10n = useL10n(L10nTiroHome);
  const source = useSarvoCore().di.getIfRegistered(IOfferBanners);
  const banners = useLoaded(source && (() => source.loadBanners()));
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
      {source === undefined && placeholder}
      {banners && (
        <banners.OfferBanners
          {...offers}
          horizontal={false}
          trackingType="loanDashboard"
          showIncomeBanner
          includeCountrySpecific
          placeholder={placeholder}
        />
      )}
    </View>
  );
}
