/*
 * Feeds the shared Overview with second-generation cards. Each card it hands to drawCard gets a
 * look and is drawn; there is no case without a look, as there is in the first generation.
 */
import type { ProductCardsProps } from 'tiro_home_core';
import { Overview } from '../../overview/Overview.tsx';
import { describeProductCard } from '../productFacts.ts';
import { useCardContext } from '../useCardContext.ts';
import { ProductCard } from './ProductCard.tsx';

/** The customer's products in cards of the second generation. */
export function InstallmentsOverviewNew(props: ProductCardsProps & { readonly showFinished?: boolean }) {
  const context = useCardContext();
  return (
    <Overview
      {...props}
      drawCard={(card) => <ProductCard card={card} look={describeProductCard(card, context)} />}
    />
  );
}
