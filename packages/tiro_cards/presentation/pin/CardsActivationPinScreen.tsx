import type { PinArguments } from '../../domain/screens.ts';
import { NewPin } from './NewPin.tsx';
import { RepeatedPin } from './RepeatedPin.tsx';

/** A card's PIN, its first or another. It opens itself for the second time that the PIN is typed. */
export function CardsActivationPinScreen({ firstPin, ...opened }: PinArguments) {
  return firstPin ? <RepeatedPin {...opened} firstPin={firstPin} /> : <NewPin {...opened} />;
}
