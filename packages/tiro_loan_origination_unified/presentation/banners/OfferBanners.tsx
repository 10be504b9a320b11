/*
 * Draws the loan offers together with the income banner and reports their views and clicks. Offers
 * come from the props if a link brought them, otherwise from the bloc, and both are brought into
 * one `source` so that the drawing below needs no second path. Make the component once per bloc,
 * since each call gives React a new component type.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing } from 'sarvo_ui';
import { BrokenBlock } from 'sarvo_ui_components';
import type { LoanOfferModel } from 'tiro_domain';
import type { OfferBannersProps } from 'tiro_home_core';
import { TiroVisibilityDetector } from 'tiro_tracking';
import type { OfferBannerBloc } from '../../application/OfferBannerBloc.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { IncomeBanner } from './IncomeBanner.tsx';
import { LoadingOffer, LoanOfferList } from './LoanOfferList.tsx';
import { offerTracking } from './offerTracking.ts';
import { openOffer } from './openOffer.ts';
import { usePayLaterOffer } from './usePayLaterOffer.ts';

/** Loans that the customer can apply for: those of the back-end, or those that a link brought. */
export const offerBannersOf = (bloc: OfferBannerBloc) =>
  function OfferBanners(props: OfferBannersProps) {
    const { hasTitle, horizontal, trackingType, placeholder = null, loanOffers = [] } = props;
    const { loanOffersBannerTitle } = useL10n(L10nTiroLoanOriginationUnified);
    const core = useSarvoCore();
    const state = useBloc(bloc);
    // Hooks must run on every drawing, so this is asked for even where `includeCountrySpecific` is
    // off and the result goes unused.
    const payLater = usePayLaterOffer();
    // One linked offer of either kind is enough: the bloc's offers are then left out entirely, not
    // mixed in.
    const isLinked = props.incomeOffer !== undefined || loanOffers.length > 0;
    // Linked offers are already here, so they count as neither loading nor failed, whatever the
    // bloc is doing.
    const source = isLinked ? { ...props, loanOffers, isLoading: false, isError: false } : state;
    const offers = [...source.loanOffers, ...(props.includeCountrySpecific ? payLater : [])];
    const incomeOffer = props.showIncomeBanner ? source.incomeOffer : undefined;
    // Loading and errors matter only while there is nothing to show. Offers already at hand stay
    // visible during a reload or after a failed one.
    if (offers.length === 0 && incomeOffer === undefined) {
      if (source.isLoading) return <LoadingOffer />;
      // The block with a retry appears only where the caller gave a placeholder. Elsewhere a
      // failure leaves the place empty.
      return source.isError && placeholder ? <BrokenBlock onRetry={() => bloc.retry()} /> : placeholder;
    }

    const tracking = offerTracking(core.di, trackingType);
    const trackView = () => {
      // For the bloc's offers, its flag decides whether a view is still to be reported. Linked
      // offers don't ask the flag.
      if (offers.length === 0 || (!isLinked && !state.tracksOffers)) return;
      tracking.view(offers, incomeOffer);
      bloc.tracked('tracksOffers');
    };
    // The click is tracked before the offer opens, and the bloc is told as after a view, since who
    // taps an offer has seen it.
    const select = (offer: LoanOfferModel) => {
      tracking.click(offer);
      bloc.tracked('tracksOffers');
      openOffer(core, offer);
    };
    return (
      <TiroVisibilityDetector onVisible={trackView}>
        <View style={styles.banners} testID="__loanOffersBanner__">
          {hasTitle && offers.length > 0 && (
            <SarvoText.subtitle1 role="heading" aria-level={2} style={styles.title}>
              {loanOffersBannerTitle}
            </SarvoText.subtitle1>
          )}
          {incomeOffer && <IncomeBanner offer={incomeOffer} trackingType={trackingType} isLoading={false} />}
          <LoanOfferList offers={offers} horizontal={horizontal} onSelect={select} />
        </View>
      </TiroVisibilityDetector>
    );
  };

const styles = StyleSheet.create({
  banners: { gap: spacing.s },
  title: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
});
