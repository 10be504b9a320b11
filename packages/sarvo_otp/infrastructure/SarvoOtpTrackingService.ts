/*
 * Reports what happens on the code screen as analytics events. `track` looks up the action and
 * label of an event in a fixed table and sends them with the caller's category, through the method
 * inherited from `SarvoTrackingService`.
 */
import { type EventTrackingService, SarvoTrackingService } from 'sarvo_shared_core';

/** What each event is called beside its name: action and label. */
const events = {
  otpOnLastInputEnter: ['enter', 'enter_otp'],
  otpOnGoBackClick: ['click', 'go_back'],
  otpOnNoErrorResentClick: ['click', 'error_resent_otp'],
  otpOnErrorMaxAttempsGoToHomepageClick: ['click', 'error_max_attemps_go_to_homepage'],
  otpOnErrorUnavailableNetworkTryAgainClick: ['click', 'error_unavailable_network_try_again'],
  otpOnErrorOtpExpiredOkClick: ['click', 'error_otp_expired_ok'],
  otpErrorIncorrectView: ['view', 'otp_error_incorrect'],
  otpErrorMaxAttempsView: ['view', 'otp_error_max_attemps'],
  otpErrorUnavailableNetworkView: ['view', 'otp_error_unavailable_network'],
  otpErrorExpiredView: ['view', 'otp_error_expired'],
  otpErrorWaitForOneMinuteView: ['view', 'otp_error_wait_for_one_minute'],
  otpErrorReachMaxDailyAttemptView: ['view', 'otp_error_reach_max_daily_attempt'],
  otpErrorUnidentifiedError: ['view', 'otp_error_unidentified_error'],
  otpAutofillEnter: ['enter', 'autofill_otp'],
} as const;

/**
 * Taken from the table's keys, so an event without an action and label does not compile.
 */
export type OtpTrackingEvent = keyof typeof events;

export class SarvoOtpTrackingService extends SarvoTrackingService {
  constructor(channels: EventTrackingService) {
    super(channels, {
      Prop_clientid: '',
      Prop_userid: '',
      Prop_journey_type: 'TIRO',
      Prop_property_type: 'app_tiro',
    });
  }

  /** The category tells what the code is for. */
  track(event: OtpTrackingEvent, category: string): void {
    // For `otpOnGoBackClick` this gives "click" and "go_back". The key itself goes out as the
    // event's name, so renaming a key, even to mend its spelling, changes what is reported.
    const [action, label] = events[event];
    this.trackAnalyticsEvent({ action, category, label, event });
  }
}
