import { useEntry, useOnOpened, useSarvoCore, whenOnTop } from 'sarvo_core';
import { SarvoScaffold } from 'sarvo_ui_components';
import { showNewLoan } from 'tiro_loan_shared';

/** Home, where the new loan and what is left to do for it appear. */
export function CompletionRedirect() {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  useOnOpened(async () => {
    showNewLoan(di);
    // They may still read that the application has moved on without what they sent last.
    if (await whenOnTop(navigator, entry)) void navigator.toMainScreen();
  });
  return <SarvoScaffold />;
}
