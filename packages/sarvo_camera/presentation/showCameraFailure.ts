import { Linking, Platform } from 'react-native';
import type { SarvoNavigator } from 'sarvo_core';
import { showNotice, showQuestion } from 'sarvo_ui';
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
  const title = titles[failure];
  // In the browser, they lie beside the address.
  if (failure !== 'permissionNotGranted' || Platform.OS === 'web') {
    await showNotice(navigator, {
      title,
      // A chat app's browser may refuse it without asking, and has no settings.
      text: failure === 'permissionNotGranted' ? l10n.openInOtherBrowser : undefined,
      button: l10n.ok.toUpperCase(),
      dismissible: false,
      buttonTestID: '__button_error_ok__',
    });
    return false;
  }
  const opensSettings = await showQuestion(navigator, {
    title,
    button: l10n.goToSettings.toUpperCase(),
    otherButton: l10n.cancel.toUpperCase(),
    dismissible: false,
    buttonTestID: '__button_permission_settings__',
    otherButtonTestID: '__button_permission_cancel__',
  });
  if (opensSettings) await Linking.openSettings();
  return opensSettings === true;
}
