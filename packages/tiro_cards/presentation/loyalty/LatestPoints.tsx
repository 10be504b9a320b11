/*
 * Draws one section of the points overview, for earned or for spent points. The heading changes
 * with three cases: rows with a button to see all, an empty list with a note and no button, and a
 * failed load with a hint and a button to try again.
 */
import { useL10n } from 'sarvo_l10n';
import { HeadingButton, Section, SectionHeading } from 'sarvo_ui';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import type { CardTransaction, PointsKind } from '../../domain/CardTransaction.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { TransactionTile } from './TransactionTile.tsx';

interface LatestPointsProps {
  readonly kind: PointsKind;
  /** Nothing where they could not be had. */
  readonly transactions: readonly CardTransaction[] | undefined;
  readonly onAll: () => void;
  readonly onRetry: () => void;
}

/** What earned points last, or what spent them. */
export function LatestPoints({ kind, transactions, onAll, onRetry }: LatestPointsProps) {
  const l10n = useL10n(L10nTiroCards);
  const shared = useL10n(L10nSarvoUiComponents);
  const [title, none] =
    kind === 'earning'
      ? [l10n.tiroCardsLoyaltyEarnedPoints, l10n.tiroCardsLoyaltyEarnedPointsNoTransaction]
      : [l10n.tiroCardsLoyaltyRedeemedPoints, l10n.tiroCardsLoyaltyRedeemedPointsNoTransaction];
  // Only shown when there are no rows; an undefined list means a failed load, not an empty one.
  const hint = transactions ? none : shared.errorCheckInternetConnection;
  // One button slot serves both cases, so retrying and viewing all never stand side by side.
  const way = transactions
    ? { text: l10n.tiroCardsViewAll, onPressed: onAll, testID: `__all_${kind}__` }
    : { text: shared.tryAgain, onPressed: onRetry };
  // An undefined list gives false here, which keeps the retry button on screen after a failed
  // load.
  const isEmpty = transactions?.length === 0;
  return (
    <Section
      heading={
        <SectionHeading
          title={title}
          subtitle={transactions && !isEmpty ? undefined : hint}
          button={isEmpty ? undefined : <HeadingButton {...way} />}
        />
      }
    >
      {transactions?.map((transaction) => (
        <TransactionTile key={transaction.place} transaction={transaction} />
      ))}
    </Section>
  );
}
