/*
 * Asks the customer what to do about internet payments that are in an unknown state or failed to
 * switch, and returns the change to try again, if there is one.
 */
import type { SarvoCore } from 'sarvo_core';
import { showQuestion } from 'sarvo_ui';
import type { CardChange } from '../../application/changeCard.ts';
import type { SwitchableEcommerce } from '../../domain/CardInfo.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { callCustomerService } from '../actions/callCustomerService.ts';

type EcommerceProblem = Exclude<SwitchableEcommerce, 'on' | 'off'>;

/**
 * The retry repeats the direction that failed: turningOnFailed leads to turnOnEcommerce, never to
 * its opposite.
 */
const attempts = {
  turningOnFailed: {
    text: 'tiroCardsRequestTurnOnEcommerceErrorContent',
    button: 'tiroCardsECommerceTurnOnPopup',
    change: 'turnOnEcommerce',
  },
  turningOffFailed: {
    text: 'tiroCardsRequestTurnOffEcommerceErrorContent',
    button: 'tiroCardsECommerceTurnOffPopup',
    change: 'turnOffEcommerce',
  },
} as const;

/** Tells what went wrong with a card's payments on the internet. Gives what the customer wants to try once more. */
export async function showEcommerceProblem(
  core: SarvoCore,
  problem: EcommerceProblem,
): Promise<CardChange | undefined> {
  const title = texts.tiroCardsErrorEncountered;
  const hotline = texts.tiroCardsECommercePopupCallHotline;
  // With the state unknown there is no direction to retry, so calling the hotline is the one thing
  // on offer.
  if (problem === 'unknown') {
    const text = texts.tiroCardsECommercePopupErrorContent;
    if (await showQuestion(core.navigator, { title, text, button: hotline })) callCustomerService(core);
    return undefined;
  }
  const { text, button, change } = attempts[problem];
  const triesAgain = await showQuestion(core.navigator, {
    title,
    text: texts[text],
    button: texts[button],
    otherButton: hotline,
  });
  // Compared with false on purpose: that is the answer of the other button. Another falsy answer,
  // such as undefined, places no call and retries nothing.
  if (triesAgain === false) callCustomerService(core);
  return triesAgain ? change : undefined;
}
