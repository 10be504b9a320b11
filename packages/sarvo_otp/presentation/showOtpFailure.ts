import type { SarvoNavigator } from 'sarvo_core';
import { epochMilliseconds, midnight, now } from 'sarvo_shared_core';
import type { OtpFailure } from '../domain/OtpFailure.ts';
import type { OtpResponse } from '../domain/OtpResponse.ts';
import type { OtpTrackingEvent } from '../infrastructure/otpEvents.ts';
import { type OtpDialogName, showOtpDialog } from './otpDialogs.ts';

type Explanation = readonly [dialog: OtpDialogName, event?: OtpTrackingEvent];

/**
 * Explains to the customer why there is no code, or what was wrong with the typed one, until they have read it.
 * Gives whether they want the same to be tried again.
 */
export async function showOtpFailure(
  navigator: SarvoNavigator,
  failure: OtpFailure,
  track: (event: OtpTrackingEvent) => void,
): Promise<boolean> {
  const [dialog, event] = explain(failure);
  if (event) track(event);
  const isConfirmed = await showOtpDialog(navigator, dialog, track);
  return isConfirmed && (dialog === 'networkUnavailable' || dialog === 'unanswered');
}

function explain(failure: OtpFailure): Explanation {
  switch (failure.case) {
    case 'invalid':
      if ((failure.response.remainingAttempts ?? 0) > 0) return ['incorrect'];
      return isLockedUntilTomorrow(failure.response)
        ? ['tryAgainTomorrow', 'otpErrorReachMaxDailyAttemptView']
        : ['maxAttemptsReached', 'otpErrorMaxAttempsView'];
    case 'otpExpired':
      return ['validityExpired', 'otpErrorExpiredView'];
    case 'notAvailableYet':
      return isLockedUntilTomorrow(failure.response)
        ? ['tryAgainTomorrow']
        : ['temporarilyUnavailable', 'otpErrorWaitForOneMinuteView'];
    case 'unexpected':
      return ['unexpected', 'otpErrorUnidentifiedError'];
    case 'unanswered':
      return ['unanswered'];
    case 'notFound':
    case 'clientError':
    case 'noConnection':
      return ['networkUnavailable', 'otpErrorUnavailableNetworkView'];
  }
}

function isLockedUntilTomorrow({ lockedUntil }: OtpResponse): boolean {
  return lockedUntil !== undefined && epochMilliseconds(lockedUntil) > epochMilliseconds(midnight(now()));
}
