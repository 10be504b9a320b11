/*
 * Shows a placeholder whose button depends on where it stands: none in a tab of the main screen,
 * back where a screen lies below, home otherwise.
 */
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { goHome } from '../shell/goHome.ts';

export function ComingScreen() {
  const l10n = useL10n(L10nTiroApp);
  const { entry, close } = useEntry();
  const navigator = useNavigator();
  // Read once for both label and action, so that the button does what it says.
  const canGoBack = navigator.canPop();
  // One of the main screen's tabs.
  const isPartOfHome = entry.content.name === 'home_screen';
  return (
    <InfoScreen
      image="star3"
      title={l10n.comingTitle}
      subtitle={l10n.comingText}
      {...(!isPartOfHome && {
        primaryButtonText: canGoBack ? l10n.comingBack : l10n.comingGoOn,
        onPrimaryButtonPressed: () => (canGoBack ? close() : goHome(navigator)),
      })}
    />
  );
}
