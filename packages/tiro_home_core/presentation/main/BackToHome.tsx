import { BackHandler, Platform } from 'react-native';
import { type SarvoNavigator, useBackGuard, useNavigator } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

interface BackToHomeProps {
  readonly selectedTab: number;
  readonly onGoHome: () => void;
}

/** Back leads from the other tabs to the home tab, and from there out of the app, once that is confirmed. */
export function BackToHome({ selectedTab, onGoHome }: BackToHomeProps) {
  const navigator = useNavigator();
  // Browsers leave a page without asking.
  if (selectedTab === 0 && Platform.OS === 'web') return null;
  return <Guard onBack={selectedTab === 0 ? () => void confirmExit(navigator) : onGoHome} />;
}

function Guard({ onBack }: { readonly onBack: () => void }) {
  useBackGuard(() => {
    onBack();
    return false;
  });
  return null;
}

async function confirmExit(navigator: SarvoNavigator): Promise<void> {
  const { tiroMainExitAppTitle, yes, no } = L10nTiroHome;
  const isConfirmed = await showQuestion(navigator, {
    title: tiroMainExitAppTitle,
    button: yes,
    otherButton: no,
    dismissible: false,
    buttonTestID: '__exitAppYesButton__',
    otherButtonTestID: '__exitAppNoButton__',
  });
  if (isConfirmed) BackHandler.exitApp();
}
