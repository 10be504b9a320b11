/*
 * Switches the resend button between a working one and a disabled countdown, depending on the lock
 * time in the latest response. The caller supplies the drawing, so the same logic serves buttons
 * of different looks.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { epochMilliseconds } from 'sarvo_shared_core';
import { Countdown, formatByHours, formatByMinutes } from 'sarvo_ui_components';
import { type OtpState, responseOf } from '../application/OtpState.ts';
import { L10nSarvoOtp } from '../l10n/L10nSarvoOtp.ts';

interface ResendControlProps {
  readonly state: OtpState;
  readonly onResend: () => void;
  readonly onWaited: () => void;
  /** Draws the button; without an action it is disabled. */
  readonly button: (text: string, onPressed: (() => void) | undefined) => ReactElement;
}

const hour = 3_600_000;

/** Has a new code sent, or tells how long the customer waits for one. */
export function ResendControl({ state, onResend, onWaited, button }: ResendControlProps) {
  const l10n = useL10n(L10nSarvoOtp);
  // The lock can come with a refusal or with a success, so either outcome is read.
  const lockedUntil = responseOf(state.failureOrSuccess)?.lockedUntil;
  if (!lockedUntil || !state.shouldShowResendTimer) return button(l10n.otpPhoneResendButton, onResend);
  // Also the countdown's key: a different lock time mounts a fresh Countdown with a new duration.
  const end = epochMilliseconds(lockedUntil);
  return (
    <Countdown
      key={end}
      duration={end - Date.now()}
      onFinish={onWaited}
      builder={(timeLeft) => {
        // Exactly one hour still counts by hours; 180,000 ms is shown as 03:00.
        const time = timeLeft < hour ? formatByMinutes(timeLeft) : formatByHours(timeLeft);
        return (
          <View style={styles.countdown} testID="__countdownResend__">
            {button(l10n.otpPhoneResendInButton(time), undefined)}
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({ countdown: { alignSelf: 'stretch', alignItems: 'center' } });
