/*
 * Runs loanTracking against a recorder and compares what is sent, then checks which global
 * properties naming a journey changes.
 */
import { ServiceLocator } from 'sarvo_core';
import { GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test } from 'vitest';
import { loanTracking } from './loanTracking.ts';

test('events and screens name what the customer chose, where one is known', () => {
  const di = new ServiceLocator();
  const sent = recordTracking(di);
  // Registered before loanTracking is called, since that looks the properties up as soon as it is
  // created.
  di.registerSingleton(GlobalTrackingProperties, { userType: 'existing_user' });
  const tracking = loanTracking(di);
  tracking.track('loanOriginationHousingSelect', 'Own House');
  tracking.track('loanOriginationOfferMenuViewDetailsClick');
  tracking.track('loanOriginationOfferMenuViewDetailsClick', 'Cash Loan');
  tracking.track('loanOriginationVasNotSelect', 'ppi_name');
  tracking.track('loanOriginationLoanDashboardOfferBannerImpression', 'Cash');
  // The offer text joins name and user type with "_", so an empty name gives "_existing_user", and
  // the label ends up with two underscores in a row.
  tracking.track('loanOriginationLoanDashboardOfferBannerClick', '');
  // Sends two entries: the view event, which does not carry the product, and then the screen,
  // which does.
  tracking.trackScreen('product_display', 'Credit Card');
  tracking.trackScreen('no_offers');

  // Joining the values puts events and screens in one list, so their order is checked too: an
  // event shows as category, action and label, a screen as its name.
  expect(sent.map(({ properties }) => Object.values(properties).join(' '))).toEqual([
    'loan_origination_housing_info click housing_own_house',
    'loan_origination_offer_menu click view_details',
    'loan_origination_offer_menu click view_details_cash_loan',
    'loan_origination_ppi_name select vas_not_selected',
    'home_dashboard view special_loan_offer_cash_existing_user',
    'home_dashboard click special_loan_offer__existing_user',
    'screen_view view loan_origination_product_display',
    'loan_origination_product_display_credit_card',
    'loan_origination_no_offers',
  ]);
});

test('what follows an offer is told of its product, and of no earlier one', () => {
  const di = new ServiceLocator();
  recordTracking(di);
  // The test keeps a reference to the very object that nameJourney changes.
  const properties: GlobalTrackingProperties = {};
  di.registerSingleton(GlobalTrackingProperties, properties);
  // Can be taken off the object, as it uses the enclosing variables and not "this".
  const { nameJourney } = loanTracking(di);
  nameJourney('JL', '17');
  expect(properties).toMatchObject({ journeyType: 'JL', loanType: 'CEL', offerId: '17' });
  nameJourney('ACL');
  // The loan type of the joint loan is overwritten with undefined, while the offer, not given this
  // time, stays 17.
  expect(properties).toMatchObject({ journeyType: 'ACL', loanType: undefined, offerId: '17' });
});
