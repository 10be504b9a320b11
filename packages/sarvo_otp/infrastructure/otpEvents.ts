/*
 * Lists the events of the code screen for `trackingOf`, which `otpServices` calls to make the
 * tracking of each `OtpBloc`. An entry is either a pair, such as "enter" and "enter_otp", or a
 * single text, such as "go_back".
 */
import { type EventOf, eventTable } from 'tiro_tracking';

/** The screen's name tells what the code is for. */
export const otpEvents = eventTable({
  '{screen}': {
    otpOnLastInputEnter: ['enter', 'enter_otp'],
    otpAutofillEnter: ['enter', 'autofill_otp'],
    otpOnGoBackClick: 'go_back',
    otpOnNoErrorResentClick: 'error_resent_otp',
    otpOnErrorMaxAttempsGoToHomepageClick: 'error_max_attemps_go_to_homepage',
    otpOnErrorUnavailableNetworkTryAgainClick: 'error_unavailable_network_try_again',
    otpOnErrorOtpExpiredOkClick: 'error_otp_expired_ok',
    otpErrorIncorrectView: ['view', 'otp_error_incorrect'],
    otpErrorMaxAttempsView: ['view', 'otp_error_max_attemps'],
    otpErrorUnavailableNetworkView: ['view', 'otp_error_unavailable_network'],
    otpErrorExpiredView: ['view', 'otp_error_expired'],
    otpErrorWaitForOneMinuteView: ['view', 'otp_error_wait_for_one_minute'],
    otpErrorReachMaxDailyAttemptView: ['view', 'otp_error_reach_max_daily_attempt'],
    otpErrorUnidentifiedError: ['view', 'otp_error_unidentified_error'],
  },
});
/**
 * Derived from the table, so that the names of events are kept in one place.
 */
export type OtpTrackingEvent = EventOf<typeof otpEvents>;
