/*
 * Turns the next steps of a card into one or two buttons, in the order in which they come. Every
 * press goes to the single `onStep` with the step it stands for, so the caller decides what
 * happens.
 */
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, SecondaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { type CardStep, isRenewed } from '../../domain/cardOffers.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

interface CardStepsProps {
  readonly card: CardInfo;
  /** Two at most; the first is the more likely. */
  readonly steps: readonly CardStep[];
  readonly onStep: (step: CardStep) => void;
}

/** The buttons for what comes next with a card. */
export function CardSteps({ card, steps: [first, second], onStep }: CardStepsProps) {
  const l10n = useL10n(L10nTiroCards);
  // Typed by `CardStep`, so a new step does not compile until it has a text here.
  const texts: Readonly<Record<CardStep, string>> = {
    activate: isRenewed(card) ? l10n.tiroCardsActivateNewCard : l10n.tiroCardsActivateNow,
    trackDelivery: l10n.tiroCardsTrackCreditCardDelivery,
    callService: l10n.tiroCardsCallCustomerService,
  };
  const buttonOf = (step: CardStep) => ({
    text: texts[step],
    onPressed: () => onStep(step),
    testID: `__card_${step}__`,
  });
  // An empty list draws nothing at all, and a single step leaves out the second button.
  return first ? (
    <VerticalButtonsLayout
      primaryButton={<PrimaryButton {...buttonOf(first)} />}
      secondaryButton={second && <SecondaryButton {...buttonOf(second)} />}
    />
  ) : null;
}
