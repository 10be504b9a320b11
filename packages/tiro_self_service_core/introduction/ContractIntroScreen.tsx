/*
 * Shows the introduction that featuresOf holds for a product, inside an InfoScreen with a button
 * to go on. The result matters to useIntroduction, which opens this screen: on true it notes the
 * introduction as read, otherwise it closes the product's screen too.
 */
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import type { ContractIntroRouteArguments } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { featuresOf } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';

/** Tells new customers what their product is for. Closes with true once they want to go on. */
export function ContractIntroScreen({ type, contractNumber }: ContractIntroRouteArguments) {
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking(type, contractNumber);
  const { close } = useEntry();
  // A product may have no introduction; the title is then empty and the body blank, but the button
  // still works.
  const { introduction } = featuresOf(type);
  const finish = () => {
    track('relCelOnboaringScreenView');
    close(true);
  };
  return (
    <InfoScreen
      appBarTitle={introduction ? l10n[introduction.title] : ''}
      leading="goBack"
      primaryButtonText={l10n.continueWord}
      onPrimaryButtonPressed={finish}
    >
      {introduction && <introduction.Content />}
    </InfoScreen>
  );
}
