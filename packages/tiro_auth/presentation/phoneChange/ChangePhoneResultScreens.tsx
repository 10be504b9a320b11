/*
 * Shows how a change of phone number ended, on one screen for success and one for failure. Both
 * fill an InfoScreen and leave through the functions for a journey's end. After a success the
 * button and the way back do the same; after a failure the main button leads to contact and the
 * second one finishes the journey.
 */
import { useBackGuard, useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { maskRecipient } from 'sarvo_otp/screen';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { InfoScreen } from 'sarvo_ui_components';
import type { ChangePhoneSuccessScreenArguments } from '../../domain/recovery/screens.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onContactUs, onSupportiveProcessFinished } from '../../navigation/journeyEnds.ts';

export function ChangePhoneSuccessScreen({ phoneNumber }: ChangePhoneSuccessScreenArguments) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  // The prefix may be missing. The empty default and the trim below then leave just the masked
  // number, without a space in front.
  const { phoneNumberPrefix = '' } = core.di.get(PhoneNumberConfig);
  const finish = () => onSupportiveProcessFinished(core);
  // The journey below is over.
  useBackGuard(() => {
    // Finishing already leads away, so the guard returns false to keep the usual step back from
    // happening as well.
    finish();
    return false;
  });
  return (
    <InfoScreen
      testID="change_phone_result__success"
      appBarTitle={l10n.changePhoneSelfieSuccessScreenTitle}
      image="star5"
      title={l10n.changePhoneSelfieSuccessHeadingTitle}
      subtitle={l10n.changePhoneSelfieSuccessHeadingSubtitle(
        `${phoneNumberPrefix} ${maskRecipient(phoneNumber)}`.trim(),
      )}
      primaryButtonText={l10n.continueString}
      primaryButtonKey="success_primary_button"
      onPrimaryButtonPressed={finish}
    />
  );
}

/**
 * Reached when the back-end's reply to the code was false, which means that the number has not
 * been changed. Unlike the success screen, it sets no back guard.
 */
export function ChangePhoneFailScreen() {
  const core = useSarvoCore();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroAuth);
  return (
    <InfoScreen
      testID="change_phone_result__failure"
      appBarTitle={l10n.changePhoneSelfieUnsuccessScreenTitle}
      image="star1"
      title={l10n.changePhoneSelfieUnsuccessHeadingTitle}
      subtitle={l10n.changePhoneSelfieUnsuccessHeadingSubtitle}
      primaryButtonText={l10n.contactTarvel}
      primaryButtonKey="failure_primary_button"
      onPrimaryButtonPressed={() => onContactUs(core, entry)}
      secondaryButtonText={l10n.continueString}
      onSecondaryButtonPressed={() => onSupportiveProcessFinished(core)}
    />
  );
}
