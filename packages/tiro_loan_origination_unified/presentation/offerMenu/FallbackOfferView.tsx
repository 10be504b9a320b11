/*
 * Tells the customer the amount of the new offer and the reason for the change. The main button
 * leaves the step and so goes on with the offer, while the close button only closes the screen.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { InfoScreen } from 'sarvo_ui_components';
import { leaveStep } from 'tiro_loan_shared/forms';
import type { FallbackOffer } from '../../domain/offerMenu/OfferMenu.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** The customer hears that the offer is another one now. */
export function FallbackOfferView(props: ElementProps<FallbackOffer>) {
  // A missing reason counts as expired. The reason is also the key of its text, so each possible
  // value needs a text of the same name.
  const { amount, reasonType = 'expired' } = props.element;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { close } = useEntry();
  return (
    <InfoScreen
      appBarTitle={l10n.updatedLoanOffer}
      leading="close"
      onClose={() => close()}
      image="star2"
      title={l10n.updatedLoanOfferText(CurrencyFormatter.formatCurrency(amount))}
      subtitle={l10n.updatedLoanOfferDescription(l10n[reasonType])}
      primaryButtonText={l10n.continueWithNewOffer}
      onPrimaryButtonPressed={() => leaveStep(props)}
    />
  );
}
