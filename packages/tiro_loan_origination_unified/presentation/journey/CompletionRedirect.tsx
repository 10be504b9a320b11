import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { PendingActionsBlocToken, PendingActionsEvent } from 'sarvo_shared';
import { SarvoScaffold } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';

/** Home, where the new loan and what is left to do for it appear. */
export function CompletionRedirect() {
  const { di, navigator } = useSarvoCore();
  useOnOpened(() => {
    di.get(PendingActionsBlocToken).add(PendingActionsEvent.load());
    di.get(ProductChangesToken).underWay.next('account');
    void navigator.toMainScreen();
  });
  return <SarvoScaffold />;
}
