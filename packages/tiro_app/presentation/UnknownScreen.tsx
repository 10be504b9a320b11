import { Platform } from 'react-native';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { leadHome } from '../deeplinks/leadHome.ts';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { goHome } from '../shell/goHome.ts';

/** Where a link or a message leads that speaks of what this version of the app doesn't have. */
export function UnknownScreen({ isOnPhones }: { readonly isOnPhones?: boolean }) {
  const l10n = useL10n(L10nTiroApp);
  const { close } = useEntry();
  const core = useSarvoCore();
  const isInBrowser = Platform.OS === 'web';
  const page = { image: 'star3', title: l10n.unknownPageTitle } as const;
  // No newer version has it: neither an update nor loading the page anew would help.
  if (isOnPhones !== undefined) {
    return (
      <InfoScreen
        {...page}
        subtitle={isInBrowser && isOnPhones ? l10n.unknownPageTextPhones : undefined}
        primaryButtonText={l10n.goToHome}
        onPrimaryButtonPressed={() => void leadHome(core)}
      />
    );
  }
  const canGoBack = core.navigator.canPop();
  return (
    <InfoScreen
      {...page}
      subtitle={isInBrowser ? l10n.unknownPageTextBrowser : l10n.unknownPageText}
      primaryButtonText={canGoBack ? l10n.goBack : l10n.goOn}
      onPrimaryButtonPressed={() => (canGoBack ? close() : goHome(core.navigator))}
    />
  );
}
