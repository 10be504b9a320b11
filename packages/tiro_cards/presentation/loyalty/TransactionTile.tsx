/*
 * Draws one transaction as a row with its title, its day and its signed points. A tap pushes the
 * details page and gives it the transaction itself, so nothing has to be looked up there.
 */
import { useNavigator } from 'sarvo_core';
import { longDate } from 'sarvo_shared_core';
import { ListItemRow } from 'sarvo_ui';
import type { CardTransaction } from '../../domain/CardTransaction.ts';
import { CardsScreens } from '../../domain/screens.ts';
import { formatPoints, Points } from './Points.tsx';
import { titleOf } from './transactionTexts.ts';

/** What earned or spent points, among others. It opens its own page. */
export function TransactionTile({ transaction }: { readonly transaction: CardTransaction }) {
  const navigator = useNavigator();
  const { points, at } = transaction;
  // Goes by the points and not by the kind, so that a charge back among the earnings gets a minus.
  // The number is formatted without its sign, as a space stands between the two.
  const sign = points > 0 ? '+' : '-';
  return (
    <ListItemRow
      title={titleOf(transaction)}
      subtitle={longDate(at)}
      subtitleMaxLines={2}
      value={<Points>{`${sign} ${formatPoints(Math.abs(points))}`}</Points>}
      showArrow
      onTap={() =>
        void navigator.pushTyped(CardsScreens.TransactionDetailsScreen, { arguments: { transaction } })
      }
      testID="__pointsTransaction__"
    />
  );
}
