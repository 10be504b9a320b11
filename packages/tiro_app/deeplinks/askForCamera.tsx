/*
 * Asks for the camera and, unless it is granted, shows an overlay with an explanation and one
 * button that closes it. The settings follow after a permanent refusal, once the awaited overlay
 * is done. The result isn't passed on, so a caller continues in either case.
 */
import type { IPermissionsService } from 'kub_platform';
import { Linking, Platform } from 'react-native';
import type { SarvoNavigator } from 'sarvo_core';
import { PrimaryButton, SarvoText, showSarvoOverlay, useColorTheme } from 'sarvo_ui';
import { L10nTiroHome } from 'tiro_home_core/texts';

interface AskForCameraOptions {
  readonly permissions: IPermissionsService;
  readonly navigator: SarvoNavigator;
}

/** Explains to a customer who refuses the camera where to allow it. */
export async function askForCamera({ permissions, navigator }: AskForCameraOptions): Promise<void> {
  const status = await permissions.request('camera');
  if (status === 'granted') return;
  await showSarvoOverlay(
    navigator,
    (dialog) => <PrimaryButton text={L10nTiroHome.okGotIt} onPressed={() => dialog.close()} />,
    { body: <Explanation /> },
  );
  // A plain "denied" ends here, since the system may still ask another time.
  if (status === 'permanentlyDenied' && Platform.OS !== 'web') await Linking.openSettings();
}

function Explanation() {
  // The theme comes from a hook, which has to run inside a component.
  const { textPrimary } = useColorTheme();
  const { allowCameraPermissionsToContinueAndroid, allowCameraPermissionsToContinueIos } = L10nTiroHome;
  return (
    <SarvoText.body2 color={textPrimary} textAlign="center">
      {Platform.OS === 'android'
        ? allowCameraPermissionsToContinueAndroid
        : allowCameraPermissionsToContinueIos}
    </SarvoText.body2>
  );
}
