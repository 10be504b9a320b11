/*
 * Tells the customer that a document failed and offers the way to the main screen. With an empty
 * `error`, `||` picks the general text, which `??` would not do.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoBody } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';

/** Stands in for a document that can't be shown. */
export function PdfError({ error }: { readonly error: string }) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const navigator = useNavigator();
  return (
    <InfoBody
      image="star1"
      title={l10n.somethingWentWrong}
      subtitle={error || l10n.itsUsTryAgain}
      primaryButtonText={l10n.goToHome}
      onPrimaryButtonPressed={() => navigator.toMainScreen()}
    />
  );
}
