import { KubPlatform } from 'kub_platform';
import { waitForLinks } from 'kub_platform/waitingTab';
import { useEffect, useEffectEvent } from 'react';
import { useL10n } from 'sarvo_l10n';
import { asImage } from 'sarvo_ui';
import { InfoBody } from 'sarvo_ui_components';
import { providers } from '../../domain/payment/providers.ts';
import { readReturnLink } from '../../domain/payment/returnLinks.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { methodPicture, packageName } from '../pictures.ts';
import type { ProviderPageProps } from './ProviderPageProps.ts';

/** Providers refuse to be a page inside another: theirs gets a tab, which comes back with the answer. */
export function ProviderPage({ method, url, returnAddress, onAnswer }: ProviderPageProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const take = useEffectEvent((link: string) => {
    // It may come from an older payment, whose tab was still open.
    const answer = link.startsWith(returnAddress) ? readReturnLink(link)?.answer : undefined;
    if (answer) onAnswer(answer);
    return answer !== undefined;
  });
  // Where the browser refuses a tab that nobody asked for, the button opens it.
  const open = useEffectEvent(() => void KubPlatform.launchUrl(url));
  useEffect(() => {
    open();
    return waitForLinks((link) => take(link));
  }, []);
  return (
    <InfoBody
      customImage={asImage(methodPicture(method), { width: 96, height: 96, imagePackage: packageName })}
      title={providers[method].name}
      subtitle={l10n.repaymentGatewayIsOpening}
      primaryButtonText={l10n.continuePayment}
      onPrimaryButtonPressed={() => void KubPlatform.launchUrl(url)}
      primaryButtonKey="__openProviderButton__"
    />
  );
}
