import type { SarvoCore } from 'sarvo_core';
import { askForCode, type OtpRequestType } from 'sarvo_otp';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { showCardNotice } from './showCardFailure.ts';

/** Has the customer enter a one-time code for a card. Gives nothing where they left, or have no phone number. */
export const proveCustomer = (core: Pick<SarvoCore, 'di' | 'navigator'>, purpose: OtpRequestType) =>
  askForCode(core, purpose, {
    showNoPhoneNumber: (navigator) => showCardNotice(navigator, texts.tiroCardsUnexpectedError),
  });
