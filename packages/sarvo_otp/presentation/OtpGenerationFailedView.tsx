/*
 * Fills the common `InfoScreen` with the texts and picture for a code that could not be sent. It
 * holds no state: both buttons call straight back to the caller.
 */
import { useL10n } from 'sarvo_l10n';
import { drawnFrom, picture } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nSarvoOtp } from '../l10n/L10nSarvoOtp.ts';

const drawn = drawnFrom({ error: picture('phone', { badge: 'alert', hasGround: true }) });

interface OtpGenerationFailedViewProps {
  readonly onGoHome: () => void;
  /**
   * May be undefined but not left out, so each caller has to decide. When undefined, the second
   * button gets neither text nor handler.
   */
  readonly onContactUs: (() => void) | undefined;
}

/** No code could be sent, and asking again would not help. */
export function OtpGenerationFailedView({ onGoHome, onContactUs }: OtpGenerationFailedViewProps) {
  const l10n = useL10n(L10nSarvoOtp);
  return (
    <InfoScreen
      testID="__otpGenerateFailedScreen__"
      appBarTitle={l10n.otpGenerateFailedTitle}
      title={l10n.otpGenerateFailedHeadingTitle}
      subtitle={l10n.otpGenerateFailedHeadingSubtitle}
      customImage={drawn('error', 136)}
      primaryButtonText={l10n.otpGenerateFailedPrimaryButton}
      onPrimaryButtonPressed={onGoHome}
      primaryButtonKey="__otpGenerateFailedToContactUsButton__"
      secondaryButtonText={onContactUs && l10n.otpGenerateFailedSecondaryButton}
      onSecondaryButtonPressed={onContactUs}
    />
  );
}
