/*
 * Frames the provider's page and ties both ways out to closing this entry. An answer is passed to
 * `close` as the result; the back button closes without one, which `openProviderPage` turns into
 * `{ says: 'left' }`.
 */
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { ProviderPageRouteArgs } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { ProviderPage } from './ProviderPage.tsx';

/** The customer pays with the provider. Closes with what that says, or with nothing when the customer leaves. */
export function ProviderPageScreen(page: ProviderPageRouteArgs) {
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const leave = () => {
    // Only `onepay` has a click event for going back; the other methods close untracked.
    if (page.method === 'onepay') track('repaymentOwnAtmCardProcessingClickBack');
    close();
  };
  return (
    <SarvoScaffold
      testID="__providerPageScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentContractRepayment} onGoBack={leave} />}
      body={<ProviderPage {...page} onAnswer={close} />}
    />
  );
}
