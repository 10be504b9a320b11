/*
 * Shows a full-screen error with a button to try again, worded differently when the connection is
 * lost. The bare import of pictures.ts is needed for its side effect: it registers the repair
 * picture that is looked up by name below.
 */
import { InfoScreen } from 'sarvo_ui_components';
import './pictures.ts';
import { useState } from 'react';
import { hasLostConnection } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { L10nTiroPersonal } from 'tiro_personal_core/texts';

/** Stands in for the customer's data. It can be left, also when trying again doesn't help. */
export function TechnicalError({ onRetry }: { readonly onRetry: () => void }) {
  const l10n = useL10n(L10nTiroPersonal);
  const { seemsOffline, checkYourInternet } = useL10n(L10nSarvoUi);
  // hasLostConnection is passed as the initializer, so it is asked once, on mount. The wording
  // then stays put while the screen is open, even if the connection returns.
  const [isOffline] = useState(hasLostConnection);
  return (
    <InfoScreen
      testID="__TechnicalErrorScreen__"
      appBarTitle={isOffline ? undefined : l10n.tiroPersonalProfileMenuTechnicalErrorTitle}
      leading="goBack"
      customImage={
        <AssetSvgImage package="tiro_personal" name="assets/icons/repair.svg" width={136} height={136} />
      }
      title={isOffline ? seemsOffline : l10n.tiroPersonalProfileMenuTechnicalErrorHeader}
      subtitle={isOffline ? checkYourInternet : l10n.tiroPersonalProfileMenuTechnicalErrorBody}
      primaryButtonText={l10n.tiroPersonalProfileMenuTechnicalErrorTryAgain}
      onPrimaryButtonPressed={onRetry}
    />
  );
}
