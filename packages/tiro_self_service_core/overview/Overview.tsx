import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { spacing } from 'sarvo_ui';
import type { ProductCardsProps } from 'tiro_home_core';
import { TiroVisibilityDetector } from 'tiro_tracking';
import type { FinancialCardState } from '../products/FinancialCardState.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import { CardsView } from './CardsView.tsx';
import { InstallmentOverviewBlocToken } from './InstallmentOverviewBloc.ts';

interface OverviewProps extends ProductCardsProps {
  /** The contracts that are over, in place of the others. */
  readonly showFinished?: boolean;
  /** Nothing for products that the generation of cards does not know. */
  readonly drawCard: (card: FinancialCardState) => ReactElement | null;
}

/** The customer's products. What is on screen stays while they load anew. */
export function Overview({
  direction,
  header,
  bottomPadding,
  placeholder = null,
  showFinished = false,
  drawCard,
}: OverviewProps) {
  const { loaded, errorLoad, isOffline, financialCards, finishedCards } = useBloc(
    useDependency(InstallmentOverviewBlocToken),
  );
  const [isSeen, setIsSeen] = useState(false);

  const known = showFinished ? finishedCards : financialCards;
  const cards = known.flatMap((card) => {
    const drawn = drawCard(card);
    if (!drawn) return [];
    return (
      <SeenCard key={card.contract.contractInfo.contractNumber} card={card} isSeen={isSeen && !showFinished}>
        {drawn}
      </SeenCard>
    );
  });
  const hasFailed = errorLoad?.case === 'unexpectedInstallmentFailure' && cards.length === 0;
  // Who has a product that can't be drawn here doesn't read that they have none.
  if (loaded && !hasFailed && cards.length === 0) return known.length === 0 ? placeholder : null;

  const failure = hasFailed && (isOffline ? 'offline' : 'failed');
  const status = failure || (loaded ? 'loaded' : 'loading');
  const content = (
    <View style={bottomPadding && { paddingBottom: spacing.m }} testID="__installmentsOverview__">
      {header}
      <CardsView direction={direction} status={status} cards={cards} />
    </View>
  );
  return <TiroVisibilityDetector onVisible={() => setIsSeen(true)}>{content}</TiroVisibilityDetector>;
}

interface SeenCardProps {
  readonly card: FinancialCardState;
  readonly isSeen: boolean;
  readonly children: ReactElement;
}

/** Analytics hear once of each card that the customer gets to see. */
function SeenCard({ card, isSeen, children }: SeenCardProps) {
  const { track } = useProductTracking(card.product, card.contract.contractInfo.contractNumber);
  const tell = useEffectEvent(() => track('financialCardView'));
  useEffect(() => {
    if (isSeen) tell();
  }, [isSeen]);
  return children;
}
