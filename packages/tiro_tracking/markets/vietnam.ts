/*
 * Puts the tracking settings of the Vietnamese market together from the lender's configuration.
 * The channels are chosen once, when the module loads: a browser gets Firebase alone, other
 * platforms get all five.
 */
import { Platform } from 'react-native';
import { hosts, lender } from 'tiro_config';
import type { TiroTrackingSettings } from '../domain/TiroTrackingSettings.ts';

/**
 * Both SAS environments below share this endpoint and differ only in name and tenant.
 */
const { url: endpoint, tenant, testTenant } = lender.marketing;

/**
 * Google Analytics knows a dimension by its number, so renumbering one would mix its values with
 * another's. The numbers jump from 20 to 53, so counting entries does not give the next one.
 */
export const vietnamTracking: TiroTrackingSettings = {
  enabledChannels:
    Platform.OS === 'web'
      ? ['firebase']
      : ['firebase', 'crashlytics', 'googleAnalytics360', 'sas360', 'appsflyer'],
  browserAnalyticsUrl: hosts.analyticsUrl,
  ga360: {
    trackingId: lender.analyticsId,
    dimensions: {
      Prop_clientid: 1,
      Prop_userid: 2,
      Prop_journey_type: 3,
      Prop_property_type: 4,
      Prop_epoch_timestamp: 5,
      Prop_user_type: 6,
      cd_loan_type: 7,
      cd_contract_number: 8,
      cd_transaction_number: 9,
      cd_sas: 10,
      cd_eload_category: 11,
      cd_ebill_category: 12,
      cd_abtest: 13,
      cd_user_insider: 14,
      cd_user_internal_id: 15,
      utm_campaign: 16,
      utm_medium: 17,
      utm_source: 18,
      cd_session_id: 19,
      cd_previous_screen: 20,
      cd_neg_feedback_text: 53,
      cd_feedback_id: 56,
      cd_feature_feedback_text: 57,
      cd_external_message_id: 58,
    },
  },
  sas360: {
    production: { name: 'KUB_PROD', id: tenant, endpoint },
    test: { name: 'KUB_TEST', id: testTenant, endpoint },
    skippedScreens: ['repayment_for_own_main_screen', 'repayment_for_own_transaction_success'],
  },
};

/** By what the install-attribution service knows the app. */
export const vietnamAttributionKey = lender.attributionKey;
