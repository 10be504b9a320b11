import { Platform } from 'react-native';
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { goHome } from '../shell/goHome.ts';

/** Where a link or a message leads that speaks of what this version of the app doesn't have. */
export function UnknownScreen() {
  const l10n = useL10n(L10nTiroApp);
  const { close } = useEntry();
  const navigator = useNavigator();
  const canGoBack = navigator.canPop();
  return (
    <InfoScreen
      image="star3"
      title={l10n.unknownPageTitle}
      subtitle={Platform.OS === 'web' ? l10n.unknownPageTextBrowser : l10n.unknownPageText}
      primaryButtonText={canGoBack ? l10n.goBack : l10n.goOn}
      onPrimaryButtonPressed={() => (canGoBack ? close() : goHome(navigator))}
    />
  );
}
