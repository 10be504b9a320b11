/*
 * Shows a provider's page and looks for the payment's answer in the links it passes through.
 * `PartnerPage` is given `read`, which turns a link into an answer or `undefined`, and `onAnswer`,
 * which takes the answer. Picture, name and button are there for the meantime. How a link is read
 * depends on the platform.
 */
import { KubPlatform } from 'kub_platform';
import { useL10n } from 'sarvo_l10n';
import { capitalizeFirstLetter } from 'sarvo_shared_core';
import { asImage } from 'sarvo_ui';
import { PartnerPage } from 'sarvo_ui_components';
import type { PaymentAnswer } from '../../domain/payment/PaymentAnswer.ts';
import { providers } from '../../domain/payment/providers.ts';
import { readReturnLink, readReturnPage } from '../../domain/payment/returnLinks.ts';
import type { ProviderPageRouteArgs } from '../../domain/screens.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { methodPicture, packageName } from '../pictures.ts';

interface ProviderPageProps extends ProviderPageRouteArgs {
  readonly onAnswer: (answer: PaymentAnswer) => void;
}

export function ProviderPage({ method, url, returnAddress, onAnswer }: ProviderPageProps) {
  const l10n = useL10n(L10nTiroRepayment);
  // Phones see each page on the way. A browser's link may come from an older payment, whose tab was still open.
  const read = (link: string) => {
    if (KubPlatform.os !== 'web') return readReturnPage(method, link, returnAddress);
    // A link that does not begin with this payment's return address gives `undefined`, as does one
    // in which no answer can be read.
    return link.startsWith(returnAddress) ? readReturnLink(link)?.answer : undefined;
  };
  return (
    <PartnerPage
      {...{ url, read, onAnswer }}
      usesCamera
      meanwhile={{
        customImage: asImage(methodPicture(method), { width: 96, height: 96, imagePackage: packageName }),
        title: providers[method].name,
        subtitle: capitalizeFirstLetter(l10n.repaymentGatewayIsOpening),
        button: l10n.continuePayment,
      }}
    />
  );
}
