/*
 * Stands in for onboarding with a message, whose button completes the app start and then goes
 * home.
 */
import { useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IAppStateRepository } from 'sarvo_shared_core';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { MessageView } from '../presentation/MessageView.tsx';
import { goHome } from '../shell/goHome.ts';

function ComingOnboarding() {
  const l10n = useL10n(L10nTiroApp);
  const navigator = useNavigator();
  const appState = useDependency(IAppStateRepository);
  const goOn = async () => {
    // Awaited before leaving, so that home doesn't open with the start still incomplete; if this
    // fails, the customer stays on the page.
    await appState.completeAppStart();
    goHome(navigator);
  };
  return (
    <MessageView
      title={l10n.comingTitle}
      text={l10n.comingText}
      action={{ label: l10n.comingGoOn, onPress: () => void goOn() }}
    />
  );
}

export const comingOnboarding = () => <ComingOnboarding />;
