/*
 * Feeds the shared Overview with first-generation cards: for a card it is given, drawCard asks for
 * a look in the current context and draws it. A product without such a look yields null.
 */
import type { ProductCardsProps } from 'tiro_home_core';
import { Overview } from '../../overview/Overview.tsx';
import { describeFinancialCard } from '../productFacts.ts';
import { useCardContext } from '../useCardContext.ts';
import { FinancialCard } from './FinancialCard.tsx';

/** The customer's products in cards of the first generation. */
export function InstallmentsOverview(props: ProductCardsProps & { readonly showFinished?: boolean }) {
  const context = useCardContext();
  return (
    <Overview
      {...props}
      drawCard={(card) => {
        const look = describeFinancialCard(card, context);
        return look ? <FinancialCard card={card} look={look} /> : null;
      }}
    />
  );
}
