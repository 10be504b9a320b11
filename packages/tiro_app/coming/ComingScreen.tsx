import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { MessageView } from '../presentation/MessageView.tsx';
import { goHome } from '../shell/goHome.ts';

export function ComingScreen({ isHome = false }: { readonly isHome?: boolean }) {
  const l10n = useL10n(L10nTiroApp);
  const entry = useEntry();
  const navigator = useNavigator();
  const goBack = { label: l10n.comingBack, onPress: () => entry.close() };
  const goOn = isHome ? undefined : { label: l10n.comingGoOn, onPress: () => goHome(navigator) };
  return (
    <MessageView
      title={l10n.comingTitle}
      text={l10n.comingText}
      action={navigator.canPop() ? goBack : goOn}
    />
  );
}

export const comingScreen = () => <ComingScreen />;
