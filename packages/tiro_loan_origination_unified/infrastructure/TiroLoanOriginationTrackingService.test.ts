/*
 * Checks the texts that the tracking service hands to its channels, with two recording functions
 * in place of the real ones.
 */
import type { EventTrackingService } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { TiroLoanOriginationTrackingService } from './TiroLoanOriginationTrackingService.ts';

test('events and screens name what the customer chose, where one is known', () => {
  const trackEvent = vi.fn<EventTrackingService['trackEvent']>();
  const trackScreenEvent = vi.fn<EventTrackingService['trackScreenEvent']>();
  // Just the two channel methods whose calls are compared below are supplied, hence the cast.
  const channels: Partial<EventTrackingService> = { trackEvent, trackScreenEvent };
  const tracking = new TiroLoanOriginationTrackingService(channels as EventTrackingService, {
    userType: 'existing_user',
  });
  tracking.track('loanOriginationHousingSelect', 'Own House');
  // The same event with and without a name: without one, the underscore before the placeholder has
  // to go as well, leaving "view_details".
  tracking.track('loanOriginationOfferMenuViewDetailsClick');
  tracking.track('loanOriginationOfferMenuViewDetailsClick', 'Cash Loan');
  // Here the name goes into the category and not into the label.
  tracking.track('loanOriginationVasNotSelect', 'ppi_name');
  tracking.track('loanOriginationLoanDashboardOfferBannerImpression', 'Cash');
  // One call is expected on both channels: a view event without the name, and a screen whose name
  // ends in "credit_card".
  tracking.trackScreen('product_display', 'Credit Card');
  tracking.trackScreen('no_offers');

  expect(trackEvent.mock.calls.map(([, { category, action, label1 }]) => [category, action, label1])).toEqual(
    [
      ['loan_origination_housing_info', 'click', 'housing_own_house'],
      ['loan_origination_offer_menu', 'click', 'view_details'],
      ['loan_origination_offer_menu', 'click', 'view_details_cash_loan'],
      ['loan_origination_ppi_name', 'select', 'vas_not_selected'],
      ['home_dashboard', 'view', 'special_loan_offer_cash_existing_user'],
      ['screen_view', 'view', 'loan_origination_product_display'],
    ],
  );
  // "no_offers" has no view event in the list above, so it appears as a screen alone.
  expect(trackScreenEvent.mock.calls.map(([name]) => name)).toEqual([
    'loan_origination_product_display_credit_card',
    'loan_origination_no_offers',
  ]);
});
