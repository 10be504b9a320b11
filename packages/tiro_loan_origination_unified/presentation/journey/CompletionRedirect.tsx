import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { SarvoScaffold } from 'sarvo_ui_components';
import { showNewLoan } from 'tiro_loan_shared';

/** Home, where the new loan and what is left to do for it appear. */
export function CompletionRedirect() {
  const { di, navigator } = useSarvoCore();
  useOnOpened(() => {
    showNewLoan(di);
    void navigator.toMainScreen();
  });
  return <SarvoScaffold />;
}
