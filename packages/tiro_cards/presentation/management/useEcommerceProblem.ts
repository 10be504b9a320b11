import { useEffect, useEffectEvent } from 'react';
import { useEntry, useNavigator } from 'sarvo_core';
import { type CardInfo, cardStateOf, ecommerceStateOf } from '../../domain/CardInfo.ts';

/** The customer has stopped at a card, and doesn't only turn past it. */
const rest = 600;

/** Tells when a card comes to the front whose payments on the internet are not as its holder wished them. */
export function useEcommerceProblem(card: CardInfo | undefined, onProblem: () => void): void {
  const { entry } = useEntry();
  const { stack } = useNavigator();
  const hasProblem =
    card && cardStateOf(card) === 'active' && !['on', 'off'].includes(ecommerceStateOf(card));
  const problem = hasProblem && card.pcid + card.ecommerceChip;
  const tell = useEffectEvent(() => {
    if (stack.top === entry) onProblem();
  });
  useEffect(() => {
    if (!problem) return;
    const timer = setTimeout(() => tell(), rest);
    return () => clearTimeout(timer);
  }, [problem]);
}
