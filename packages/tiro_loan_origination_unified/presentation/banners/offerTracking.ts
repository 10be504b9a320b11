/*
 * Turns what happens to offer banners into analytics events. Two tables, one for impressions and
 * one for clicks, map the place of the banners and the kind of offer to an event name, and
 * offerTracking fixes the place once for the functions it returns. Loan events go out through
 * loanTracking in both places, while the home dashboard events use a second service and are sent
 * only from the home dashboard.
 */
import type { ServiceLocator } from 'sarvo_core';
import type { IncomeOfferBannerData, LoanOfferModel } from 'tiro_domain';
import type { OfferBannersProps } from 'tiro_home_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { type OfferKind, startPointOf } from '../../domain/banners/journeyStartPoints.ts';
import type { LoanTrackingEvent } from '../../infrastructure/loanEvents.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';

type TrackingType = OfferBannersProps['trackingType'];
/**
 * Both keys are complete records, so a new place or offer kind does not compile until each table
 * names an event for it.
 */
type Events = Readonly<Record<TrackingType, Readonly<Record<OfferKind, LoanTrackingEvent>>>>;

/**
 * The bnpl event has the same name in both places, so unlike the others it does not tell where the
 * banner stood.
 */
const impressions: Events = {
  homeDashboard: {
    product: 'loanOriginationProductBannerImpression',
    anonymous: 'loanOriginationAnonymousBannerImpression',
    prospect: 'loanOriginationProspectBannerImpression',
    bnpl: 'loanOriginationHardcodedBnplBannerImpression',
  },
  loanDashboard: {
    product: 'loanOriginationLoanDashboardProductBannerImpression',
    anonymous: 'loanOriginationLoanDashboardAnonymousBannerImpression',
    prospect: 'loanOriginationLoanDashboardProspectBannerImpression',
    bnpl: 'loanOriginationHardcodedBnplBannerImpression',
  },
};

const clicks: Events = {
  homeDashboard: {
    product: 'loanOriginationProductBannerClick',
    anonymous: 'loanOriginationAnonymousBannerClick',
    prospect: 'loanOriginationProspectBannerClick',
    bnpl: 'loanOriginationHardcodedBnplBannerClick',
  },
  loanDashboard: {
    product: 'loanOriginationLoanDashboardProductBannerClick',
    anonymous: 'loanOriginationLoanDashboardAnonymousBannerClick',
    prospect: 'loanOriginationLoanDashboardProspectBannerClick',
    bnpl: 'loanOriginationHardcodedBnplBannerClick',
  },
};

/**
 * An income offer is not looked up by kind, so the place alone picks its event.
 */
const incomeImpressions = {
  homeDashboard: 'loanOriginationScoringBannerImpression',
  loanDashboard: 'loanOriginationLoanDashboardScoringBannerImpression',
} as const;

/** What analytics hear of offers in one place. */
export function offerTracking(di: ServiceLocator, place: TrackingType) {
  const loans = loanTracking(di);
  // The action is derived from the end of the event name: homeDashboardIncomeBannerView gives
  // view, homeDashboardLoanOffersBannerClick gives click.
  const trackHome = (
    event: `homeDashboard${'Income' | 'LoanOffers'}Banner${'View' | 'Click'}`,
    label: string,
  ) => {
    const action = event.endsWith('View') ? 'view' : 'click';
    // On the loan dashboard nothing is sent. The result is not awaited, so callers go on at once.
    if (place === 'homeDashboard')
      void di.get(TiroTrackingServiceToken).trackHomeDashboardEvent({ event, action, label });
  };
  const viewIncomeOffer = () => {
    trackHome('homeDashboardIncomeBannerView', 'income_banner');
    loans.track(incomeImpressions[place]);
  };
  return {
    viewIncomeOffer,
    // Two offers of known kinds on the home dashboard make four loan events and one home event,
    // and an income offer adds one of each. The home event for the list goes out once per call,
    // even for an empty list.
    view(offers: readonly LoanOfferModel[], incomeOffer: IncomeOfferBannerData | undefined) {
      for (const { productType, journeyStartPoint } of offers) {
        loans.track('loanOriginationLoanDashboardOfferBannerImpression', productType);
        // A start point that is not known has no kind, so for such an offer only the event with
        // its product type is tracked.
        const kind = startPointOf(journeyStartPoint)?.kind;
        if (kind) loans.track(impressions[place][kind]);
      }
      trackHome('homeDashboardLoanOffersBannerView', 'loan_offers_banner');
      if (incomeOffer) viewIncomeOffer();
    },
    click({ id, offerId, productType, journeyStartPoint }: LoanOfferModel) {
      loans.track('loanOriginationLoanDashboardOfferBannerClick', productType);
      // The label ends with the offer's id, not its offerId: an offer with the id bnpl gives
      // loan_offers_banner_bnpl.
      trackHome('homeDashboardLoanOffersBannerClick', `loan_offers_banner_${id}`);
      loans.nameJourney(productType, offerId);
      const kind = startPointOf(journeyStartPoint)?.kind;
      if (kind) loans.track(clicks[place][kind]);
    },
  };
}
