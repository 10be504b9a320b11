import { Linking, Platform } from 'react-native';
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { drawn } from './pictures.ts';

/** The customer has refused the camera for good, and only the settings can change that. */
export function CameraAccessDenied() {
  const l10n = useL10n(L10nTiroInnovatrics);
  const { close } = useEntry();
  return (
    <InfoScreen
      testID="__cameraAccessDenied__"
      appBarTitle={l10n.cameraAccess}
      leading="close"
      onClose={() => close()}
      customImage={drawn('camera_access', 148)}
      title={l10n.unableToAccessCameraTittle}
      subtitle={l10n.unableToAccessCameraSubtittle}
      // In the browser, they lie beside the address.
      primaryButtonText={Platform.OS === 'web' ? undefined : l10n.goToSettings}
      onPrimaryButtonPressed={() => void Linking.openSettings()}
    />
  );
}
