import { useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { useFeatureFlag } from 'sarvo_shared_core';
import { hosts } from 'tiro_config';

/** The chat goes on where the customer left it: whoever only holds the locked app is not led there. */
export function useHasChat(): boolean {
  const { di } = useSarvoCore();
  const isWanted = useFeatureFlag('f_44528_chatbot');
  return isWanted && hosts.chatUrl !== '' && !di.getIfRegistered(IAppLock)?.state.locked;
}
