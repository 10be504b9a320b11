import type { SarvoCore } from 'sarvo_core';
import { OtpScreenArguments, OtpScreenType } from 'sarvo_otp';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import type { CardProof } from '../../infrastructure/CardRepository.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { showCardNotice } from './showCardFailure.ts';

/** What a card's one-time code can be for. */
type Purpose =
  | 'cardActivation'
  | 'cardReplacement'
  | 'cardUnblock'
  | 'cardOnEcommerce'
  | 'cardPinChange'
  | 'cardPanView'
  | 'cardRedeemReward'
  | 'setCardLimit';

/** Has the customer enter a one-time code. Gives nothing where they left, or have no phone number: they read that. */
export async function proveCustomer(
  { di, navigator }: Pick<SarvoCore, 'di' | 'navigator'>,
  purpose: Purpose,
): Promise<CardProof | undefined> {
  const recipient = await phoneNumberOf({ di });
  if (!recipient) {
    await showCardNotice(navigator, texts.tiroCardsUnexpectedError);
    return undefined;
  }
  const signedToken = await navigator.pushTyped(OtpScreenType, {
    arguments: OtpScreenArguments(recipient, purpose),
  });
  return signedToken ? { signedToken, recipient } : undefined;
}

export async function phoneNumberOf({ di }: Pick<SarvoCore, 'di'>): Promise<string | undefined> {
  const user = await di.get(ICurrentUserRepository).getUser();
  return user.isOk() ? user.value.phoneNumber : undefined;
}
