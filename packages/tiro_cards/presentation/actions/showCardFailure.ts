/*
 * Gives notices about cards one common form: a single button, and `dismissible` turned off so that
 * the customer has to answer with it.
 */
import type { SarvoNavigator } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import type { CardFailure } from '../../domain/CardFailure.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { type CardAction, cardFailureText } from './cardFailureText.ts';

/** Tells the customer one thing about a card. */
export const showCardNotice = (navigator: SarvoNavigator, text: string) =>
  showNotice(navigator, {
    text,
    button: texts.tiroCardsGotIt,
    dismissible: false,
    testID: '__cardValidationPopup__',
    buttonTestID: '__cardValidationConfirmButton__',
  });

/**
 * The action matters to the wording: `validationError` reads differently for "turnOnEcommerce"
 * than for "block".
 */
export const showCardFailure = (navigator: SarvoNavigator, failure: CardFailure, action: CardAction) =>
  showCardNotice(navigator, cardFailureText(failure, action));
