import type { CardArguments } from '../../domain/screens.ts';
import { CardIntroduction } from '../introduction/CardIntroduction.tsx';
import { introductions } from './introductions.tsx';
import { useActivation } from './useActivation.ts';

/** A virtual card has nothing to be typed: one code activates it. */
export function CardsVccActivationIntroScreen(card: CardArguments) {
  const { activate, isLoading } = useActivation(card);
  return (
    <CardIntroduction introduction={introductions.virtual} onContinue={activate} isLoading={isLoading} />
  );
}
