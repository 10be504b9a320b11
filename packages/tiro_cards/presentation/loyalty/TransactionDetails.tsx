/*
 * Lists the facts of one transaction as rows under the heading that `headingOf` makes. The kind
 * decides on the rows: an earning tells its event type, a spending the money it gave, and points
 * and date are there for both.
 */
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, longDate } from 'sarvo_shared_core';
import { ExtendedInfoListItem, Section, SectionHeading } from 'sarvo_ui';
import type { CardTransaction } from '../../domain/CardTransaction.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { formatPoints, Points } from './Points.tsx';
import { eventTypeOf, headingOf } from './transactionTexts.ts';

/** What is known of points that were earned or spent. */
export function TransactionDetails({ transaction }: { readonly transaction: CardTransaction }) {
  const l10n = useL10n(L10nTiroCards);
  const { kind, points, eventAmount, at } = transaction;
  // Earned points keep their sign, since a charge back is an earning of, say, -5 and has to read
  // as a loss. Spent points are held as negatives, such as -100000, and lose the sign because the
  // label already says that they were redeemed.
  const isEarned = kind === 'earning';
  return (
    <Section heading={<SectionHeading title={headingOf(transaction)} />}>
      <ExtendedInfoListItem
        title={isEarned ? l10n.tiroCardsLoyaltyEarnedPoints : l10n.tiroCardsLoyaltyRedeemedPoints}
        value={<Points>{formatPoints(isEarned ? points : Math.abs(points))}</Points>}
      />
      {kind === 'spending' && (
        <ExtendedInfoListItem
          title={l10n.tiroCardsTransactionCashbackAmount}
          value={CurrencyFormatter.formatCurrency(eventAmount)}
        />
      )}
      {isEarned && (
        <ExtendedInfoListItem title={l10n.tiroCardsTransactionType} value={eventTypeOf(transaction)} />
      )}
      <ExtendedInfoListItem title={l10n.tiroCardsTransactionDate} value={longDate(at)} />
    </Section>
  );
}
