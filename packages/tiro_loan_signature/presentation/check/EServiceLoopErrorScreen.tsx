/*
 * Asks the customer whether to go through the same step again, and hands a yes to whoever pushed
 * the screen. Only the retry button closes it with true; the home button and the way back both
 * lead to the main screen instead.
 */
import { useBackGuard, useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GenericError, SarvoScaffold } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';

/** The back-end wants the same step once more. */
export function EServiceLoopErrorScreen() {
  const { tryAgain, goToHome } = useL10n(L10nSarvoUiComponents);
  const { close } = useEntry();
  const navigator = useNavigator();
  const goHome = () => void navigator.toMainScreen();
  // Going back is treated like the home button, so it can't pass for a wish to try again.
  useBackGuard(() => {
    goHome();
    return false;
  });
  return (
    <SarvoScaffold
      body={
        <GenericError
          screenName="eservice_loop_error_screen"
          primaryButtonText={tryAgain}
          onPrimaryButtonPressed={() => close(true)}
          secondaryButtonText={goToHome}
          onSecondaryButtonPressed={goHome}
        />
      }
    />
  );
}
