import type { SarvoCore } from 'sarvo_core';
import { trackingOf } from 'tiro_tracking';
import { isRenewed } from '../../domain/cardOffers.ts';
import { type CardArguments, CardsScreens as screens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';

/** Opens the activation that a card needs, or tells that its digits were guessed too often. */
export function openActivation({ di, navigator }: SarvoCore, { contractNumber, card }: CardArguments): void {
  const isNewPlastic = isRenewed(card) && !card.isVirtualCard;
  if (card.maxAttempts && !card.isVirtualCard) {
    void navigator.pushTyped(
      isNewPlastic
        ? screens.CardsActivationMaxAttemptCallServiceScreen
        : screens.CardsActivationNotAllowedScreen,
    );
    return;
  }
  if (!isNewPlastic) trackingOf(di, cardEvents).trackScreen('credit_card_activation_intro');
  const first = card.isVirtualCard
    ? screens.CardsVccActivationIntroScreen
    : screens.CardsActivationIntroScreen;
  void navigator.pushTyped(isNewPlastic ? screens.CardsActivationIntroRenewScreen : first, {
    arguments: { contractNumber, card },
  });
}
