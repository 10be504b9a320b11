/*
 * Ends a failed start with an overlay that cannot be dismissed, so that its button, which calls
 * closeApp, is the way on. The problem picks both texts: the title at the moment of the call, the
 * explanation when the overlay renders.
 */
import type { SarvoNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoShared } from 'sarvo_shared/texts';
import { PrimaryButton, SarvoText, showSarvoOverlay, useColorTheme } from 'sarvo_ui';
import { closeApp } from '../shell/closeApp';

export type StartProblem = 'unsupportedServices' | 'initializationFailed';

/** The app can't go on: all that is left is to close it. */
export function showStartProblem(navigator: SarvoNavigator, problem: StartProblem): void {
  // Read directly, as hooks work only while a component renders. The caller in redirects.ts awaits
  // Messages.ready() first.
  const { googleServicesNotSupported, error, okGotIt } = L10nSarvoShared;
  void showSarvoOverlay(navigator, () => <PrimaryButton text={okGotIt} onPressed={closeApp} />, {
    title: problem === 'unsupportedServices' ? googleServicesNotSupported : error,
    body: <Explanation problem={problem} />,
    dismissible: false,
  });
}

function Explanation({ problem }: { readonly problem: StartProblem }) {
  const l10n = useL10n(L10nSarvoShared);
  const { textPrimary } = useColorTheme();
  return (
    <SarvoText.body2 color={textPrimary} textAlign="center">
      {problem === 'unsupportedServices'
        ? l10n.googleServicesNotSupportedDescription
        : l10n.errorInitialization}
    </SarvoText.body2>
  );
}
