/*
 * Asks for the camera and returns at once when it is granted; otherwise it shows a notice and,
 * after a permanent refusal, opens the settings. It returns nothing, so callers go on alike
 * whatever the customer chose.
 */
import type { IPermissionsService } from 'kub_platform';
import { Linking, Platform } from 'react-native';
import type { SarvoNavigator } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import { L10nTiroHome } from 'tiro_home_core/texts';

interface AskForCameraOptions {
  readonly permissions: IPermissionsService;
  readonly navigator: SarvoNavigator;
}

/** Explains to a customer who refuses the camera where to allow it. */
export async function askForCamera({ permissions, navigator }: AskForCameraOptions): Promise<void> {
  const status = await permissions.request('camera');
  if (status === 'granted') return;
  const { okGotIt, allowCameraPermissionsToContinueAndroid, allowCameraPermissionsToContinueIos } =
    L10nTiroHome;
  await showNotice(navigator, {
    text:
      Platform.OS === 'android'
        ? allowCameraPermissionsToContinueAndroid
        : allowCameraPermissionsToContinueIos,
    button: okGotIt,
  });
  // After a permanent refusal the system no longer asks, which leaves the settings as the way to
  // allow it.
  if (status === 'permanentlyDenied' && Platform.OS !== 'web') await Linking.openSettings();
}
