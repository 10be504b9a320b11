import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoOtp } from 'sarvo_otp/screen';
import { FeatureFlagWidget } from 'sarvo_shared_core';
import { TertiaryButton } from 'sarvo_ui';
import { SubmissionCubit } from '../../application/SubmissionCubit.ts';
import { RecoveryScreens } from '../../domain/recovery/screens.ts';
import { changePhoneRepository } from '../../infrastructure/recovery/recoveryServices.ts';
import { authTracking } from '../../infrastructure/TiroAuthTrackingService.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';

interface ChangePhoneButtonProps {
  /** Names the screen that the button stands on. */
  readonly trackingCategory: string;
}

/** For customers whom no code can reach any more: leads to a new phone number. */
export function ChangePhoneButton(props: ChangePhoneButtonProps) {
  return (
    <FeatureFlagWidget featureFlag="f_27967_change_phone">
      <NoAccessButton {...props} />
    </FeatureFlagWidget>
  );
}

function NoAccessButton({ trackingCategory }: ChangePhoneButtonProps) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nSarvoOtp);
  const session = useOwnBloc(() => new SubmissionCubit(() => changePhoneRepository(di).initSession()));
  const { isLoading } = useBloc(session);

  useBlocListener(session, (previous, { result }) => {
    if (result === undefined || result === previous.result) return;
    if (result.isErr()) return void showAuthDialog(core, 'unexpectedError');
    const { sessionId = '', result: nextStep } = result.value;
    if (nextStep === 'login') {
      void navigator.pushTyped(RecoveryScreens.ChangePhoneEntryScreen, { arguments: { sessionId } });
    } else {
      void navigator.pushTyped(RecoveryScreens.ChangePhoneNewPhoneScreen, {
        arguments: { sessionId, showSuccessScreen: true },
      });
    }
  });

  return (
    <TertiaryButton
      text={l10n.otpPhoneNoAccess}
      testID="__noAccessToPhoneNumberButton__"
      isLoading={isLoading}
      onPressed={() => {
        authTracking(di).trackOnNoAccessToPhoneClick(trackingCategory);
        void session.submit();
      }}
    />
  );
}
