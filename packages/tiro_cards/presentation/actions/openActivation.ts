/*
 * Picks the screen where activation starts, by whether the card is virtual, renewed or out of
 * attempts.
 */
import type { SarvoCore } from 'sarvo_core';
import { isRenewed } from '../../domain/cardOffers.ts';
import { type CardArguments, CardsScreens as screens } from '../../domain/screens.ts';

/** Opens the activation that a card needs, or tells that its digits were guessed too often. */
export function openActivation({ navigator }: SarvoCore, { contractNumber, card }: CardArguments): void {
  // A virtual card doesn't count as renewed here, so it gets its own introduction below.
  const isNewPlastic = isRenewed(card) && !card.isVirtualCard;
  // Only plastic cards are stopped. The `return` keeps an introduction from opening as well.
  if (card.maxAttempts && !card.isVirtualCard) {
    void navigator.pushTyped(
      isNewPlastic
        ? screens.CardsActivationMaxAttemptCallServiceScreen
        : screens.CardsActivationNotAllowedScreen,
    );
    return;
  }
  const first = card.isVirtualCard
    ? screens.CardsVccActivationIntroScreen
    : screens.CardsActivationIntroScreen;
  void navigator.pushTyped(isNewPlastic ? screens.CardsActivationIntroRenewScreen : first, {
    arguments: { contractNumber, card },
  });
}
