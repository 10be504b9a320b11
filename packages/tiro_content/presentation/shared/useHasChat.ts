import { useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Screens } from 'tiro_domain';

/** The chat goes on where the customer left it: whoever only holds the locked app is not led there. */
export function useHasChat(): boolean {
  const { di, navigator } = useSarvoCore();
  const isWanted = useFeatureFlag('f_44528_chatbot');
  return (
    isWanted && navigator.hasScreen(Screens.ChatbotScreen) && !di.getIfRegistered(IAppLock)?.state.locked
  );
}
