/*
 * Shows the gateway's page at `url` inside a screen and waits until it comes back to
 * `returnAddress`. What comes back is read for its `answer`, and the screen closes with that text
 * for whoever opened it.
 */
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PartnerPage, readReturn, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { GatewayPageRouteArguments } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { drawn } from './pictures.ts';

/** The customer pays on the gateway's page. Leaving it leaves open whether they have. */
export function GatewayPageScreen({ url, returnAddress }: GatewayPageRouteArguments) {
  const l10n = useL10n(L10nTiroSelfService);
  // A return that carries no `answer` still closes the screen, with an empty text in its place.
  const { close } = useEntry();
  return (
    <SarvoScaffold
      testID="__gatewayPageScreen__"
      appBar={<SarvoAppBar title={l10n.Payment} />}
      body={
        <PartnerPage
          url={url}
          read={readReturn(returnAddress)}
          onAnswer={(answer) => close(answer.get('answer') ?? '')}
          meanwhile={{
            customImage: drawn('gateway', 96),
            title: l10n.continueOnPaymentPageTitle,
            subtitle: l10n.continueOnPaymentPageText,
            button: l10n.openPaymentPage,
          }}
        />
      }
    />
  );
}
