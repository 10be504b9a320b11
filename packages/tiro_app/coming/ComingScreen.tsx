import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { MessageView } from '../presentation/MessageView.tsx';

function ComingScreen() {
  const l10n = useL10n(L10nTiroApp);
  const entry = useEntry();
  const canLeave = useNavigator().canPop();
  return (
    <MessageView
      title={l10n.comingTitle}
      text={l10n.comingText}
      action={canLeave ? { label: l10n.comingBack, onPress: () => entry.close() } : undefined}
    />
  );
}

export const comingScreen = () => <ComingScreen />;
