import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { MessageView } from '../presentation/MessageView.tsx';
import { goHome } from '../shell/goHome.ts';

function ComingScreen() {
  const l10n = useL10n(L10nTiroApp);
  const { entry, close } = useEntry();
  const navigator = useNavigator();
  const goBack = { label: l10n.comingBack, onPress: () => close() };
  const goOn = { label: l10n.comingGoOn, onPress: () => goHome(navigator) };
  // One of the main screen's tabs.
  const isPartOfHome = entry.content.name === 'home_screen';
  return (
    <MessageView
      title={l10n.comingTitle}
      text={l10n.comingText}
      action={isPartOfHome ? undefined : navigator.canPop() ? goBack : goOn}
    />
  );
}

export const comingScreen = () => <ComingScreen />;
