import { useEffect, useEffectEvent } from 'react';
import { useEntry, useNavigator } from 'sarvo_core';
import { type CardInfo, switchableEcommerceOf } from '../../domain/CardInfo.ts';

/** The customer has stopped at a card, and doesn't only turn past it. */
const rest = 600;

/** Tells when a card comes to the front whose payments on the internet are not as its holder wished them. */
export function useEcommerceProblem(card: CardInfo | undefined, onProblem: () => void): void {
  const { entry } = useEntry();
  const { stack } = useNavigator();
  const ecommerce = card && switchableEcommerceOf(card);
  const hasProblem = ecommerce && ecommerce !== 'on' && ecommerce !== 'off';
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
