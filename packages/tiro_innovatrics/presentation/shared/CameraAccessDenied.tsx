import { IPermissionsService } from 'kub_platform';
import { Linking, Platform } from 'react-native';
import { useEntry, useSarvoCore, whenOnTop } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useLifecycle } from 'sarvo_shared';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { drawn } from './pictures.ts';

interface CameraAccessDeniedProps {
  /** The customer is back from the settings, where they have changed their mind. */
  readonly onAllowed: () => void;
}

/** The customer has refused the camera for good, and only the settings can change that. */
export function CameraAccessDenied({ onAllowed }: CameraAccessDeniedProps) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroInnovatrics);
  const { close, entry } = useEntry();
  useLifecycle({
    async onResumed() {
      if ((await di.get(IPermissionsService).getStatus('camera')) !== 'granted') return;
      // The app may have locked meanwhile.
      if (await whenOnTop(navigator, entry)) onAllowed();
    },
  });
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
