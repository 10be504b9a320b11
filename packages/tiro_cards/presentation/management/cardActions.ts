/*
 * Builds the table that turns an offer or a next step into what happens on a tap: tracking, then a
 * screen, a sheet, a notice or a change. The functions close over the card they were built with,
 * so the table has to be built anew for another card. Changes to the card go through the given
 * change function, mostly after a confirmation, and number and CVV go through the secrets control.
 * Results of a change are not handled here.
 */
import type { SarvoCore } from 'sarvo_core';
import { trackingOf } from 'tiro_tracking';
import type { CardChange } from '../../application/changeCard.ts';
import { cardStateOf, isAllowed, switchableEcommerceOf } from '../../domain/CardInfo.ts';
import { type CardOffer, type CardStep, isRenewed } from '../../domain/cardOffers.ts';
import { type CardArguments, CardsScreens as screens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { callCustomerService } from '../actions/callCustomerService.ts';
import { openActivation } from '../actions/openActivation.ts';
import { showCardFailure, showCardNotice } from '../actions/showCardFailure.ts';
import { confirmChange } from './confirmChange.ts';
import { showEcommerceProblem } from './showEcommerceProblem.ts';
import type { CardSecretsControl } from './useCardSecrets.ts';

interface CardControl {
  readonly secrets: CardSecretsControl;
  readonly change: (wished: CardChange) => Promise<void>;
}

/** What each offer and each next step does. */
export function cardActions(
  core: SarvoCore,
  { contractNumber, card }: CardArguments,
  { secrets, change }: CardControl,
): Readonly<Record<CardOffer | CardStep, () => unknown>> {
  const { di, navigator } = core;
  const { track } = trackingOf(di, cardEvents, { cd_contract_number: contractNumber });
  // A second tracker without the contract number, used for the screen events.
  const { trackScreen } = trackingOf(di, cardEvents);
  const options = { arguments: { contractNumber, card } };
  // Nothing is sent unless the customer confirms; a declined sheet ends here quietly.
  const confirm = async (wished: CardChange) => {
    if (await confirmChange(navigator, card, wished)) await change(wished);
  };
  return {
    useAbroad() {
      track('creditCardEnableInternationalCardUsage');
      void navigator.pushTyped(screens.KycIntroScreen, options);
    },
    async reveal() {
      track('creditCardManageCardClickViewPanCvv');
      // One offer serves both ways: a tap while the secrets are shown hides them, without a new
      // code or a check of the card's state.
      if (secrets.shown) return secrets.hide();
      if (cardStateOf(card) !== 'active') return showCardNotice(navigator, texts.tiroCardsNotAbleToShowPan);
      const failure = await secrets.reveal(card.pcid);
      // No failure means either that the secrets are shown or that the customer gave no code.
      // Neither is an error to track or tell.
      if (!failure) return;
      track('creditCardManageCardViewPanCvvError');
      await showCardFailure(navigator, failure, 'reveal');
    },
    changePin() {
      track('creditCardManageCardClickChangePin');
      trackScreen('credit_card_pin_change_set_up');
      void navigator.pushTyped(screens.CardsActivationPinScreen, options);
    },
    async switchEcommerce() {
      const state = switchableEcommerceOf(card);
      if (state === 'on') {
        track('creditCardManageCardClickDisableEcom');
        return confirm('turnOffEcommerce');
      }
      if (state === 'off') {
        track('creditCardManageCardClickEnableEcom');
        return confirm('turnOnEcommerce');
      }
      // What remains is a failed attempt, an unknown state, or undefined for a card that can't be
      // switched, which does nothing. The question already asks whether to try again, so its
      // answer goes straight to change without a second confirmation.
      const wished = state && (await showEcommerceProblem(core, state));
      if (wished) await change(wished);
    },
    block() {
      track('creditCardManageCardClickBlockCard');
      return confirm('block');
    },
    unblock() {
      track('creditCardManageCardClickUnblockCard');
      const cardState = cardStateOf(card);
      // Only a block set by the customer can be lifted here. Other states lead to a dead-end
      // screen, which gets the state to explain itself.
      if (cardState === 'customerBlock') return confirm('unblock');
      return navigator.pushTyped(screens.CardBlockedDeadEndScreen, { arguments: { cardState } });
    },
    setLimits: () => navigator.pushTyped(screens.CardsSpendingLimitIntroScreen, options),
    replace() {
      const { PhysicalCardIssuanceScreen, CRChooseCancelOptionScreen } = screens;
      track(
        card.isVirtualCard
          ? 'creditCardManageCardClickIssuePhysicalCard'
          : 'creditCardManageCardClickCardReplacement',
      );
      return isAllowed(card, 'CardReplacement')
        ? navigator.pushTyped(
            card.isVirtualCard ? PhysicalCardIssuanceScreen : CRChooseCancelOptionScreen,
            options,
          )
        : showCardNotice(navigator, texts.tiroCardsCardInReplacementProgress);
    },
    activate() {
      // A renewed plastic card opens activation with no events from here. A plastic card that
      // isn't renewed tracks the click, and the intro screen too if maxAttempts is missing or 0. A
      // virtual card tracks both.
      if (card.isVirtualCard || !isRenewed(card)) {
        track('creditCardManageCardClickActivateCard');
        if (card.isVirtualCard || !card.maxAttempts) trackScreen('credit_card_activation_intro');
      }
      openActivation(core, options.arguments);
    },
    trackDelivery() {
      track('creditCardManageCardClickCardDelivery');
      void navigator.pushTyped(screens.CardsDeliveryTrackingScreen, options);
    },
    callService: () => callCustomerService(core),
  };
}
