/*
 * Turns a camera failure into an overlay and waits for the customer's answer. The failure picks
 * the title, and for a missing permission the type of camera does too. Failure and platform
 * together decide whether the settings are offered beside a way to cancel, or just an OK. The
 * settings open only after the overlay has closed with true.
 */
import { Linking, Platform } from 'react-native';
import type { SarvoNavigator } from 'sarvo_core';
import { PrimaryButton, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import type { CameraFailure, CameraType } from '../domain/CameraType.ts';
import { L10nSarvoCamera } from '../l10n/L10nSarvoCamera.ts';

/** Says why there is no picture. Gives whether the customer went to the settings to allow the camera. */
export async function showCameraFailure(
  navigator: SarvoNavigator,
  failure: CameraFailure,
  type: CameraType,
): Promise<boolean> {
  const l10n = L10nSarvoCamera;
  const needed = {
    document: l10n.permissionDeniedDoc,
    selfie: l10n.selfieCameraPermissionDenyDialogMessage,
  };
  const titles: Readonly<Record<CameraFailure, string>> = {
    permissionNotGranted: needed[type],
    cameraNotFound: l10n.noCameraDialogMessage,
    unexpected: l10n.unexpectedErrorDialogMessage,
  };
  // In the browser, they lie beside the address.
  const hasSettings = failure === 'permissionNotGranted' && Platform.OS !== 'web';
  // It can't be dismissed, so the buttons give the answer: true from the settings button, false
  // from the others.
  const opensSettings = await showSarvoOverlay<boolean>(
    navigator,
    ({ close }) =>
      hasSettings ? (
        <PrimaryButton
          text={l10n.goToSettings}
          onPressed={() => close(true)}
          testID="__button_permission_settings__"
        />
      ) : (
        <PrimaryButton text={l10n.ok} onPressed={() => close(false)} testID="__button_error_ok__" />
      ),
    {
      title: titles[failure],
      dismissible: false,
      tertiaryButtonBuilder: hasSettings
        ? ({ close }) => (
            <TertiaryButton
              text={l10n.cancel}
              onPressed={() => close(false)}
              testID="__button_permission_cancel__"
            />
          )
        : undefined,
    },
  );
  if (opensSettings) await Linking.openSettings();
  // No answer at all counts as false. True means that the settings were opened, not that the
  // camera is allowed now.
  return opensSettings === true;
}
