/*
 * Puts the details of one transaction on a page of their own, below a heading that says whether
 * points were earned or redeemed. It loads nothing: `TransactionTile` hands over the whole
 * transaction as a route argument, so the page shows what the list held when the row was tapped.
 */
import { useL10n } from 'sarvo_l10n';
import { MainHeading, SectionDivider } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { CardTransaction } from '../../domain/CardTransaction.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { TransactionDetails } from './TransactionDetails.tsx';

export function TransactionDetailsScreen({ transaction }: { readonly transaction: CardTransaction }) {
  const l10n = useL10n(L10nTiroCards);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroCardsTransactionDetails} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <MainHeading
                title={
                  transaction.kind === 'earning'
                    ? l10n.tiroCardsLoyaltyEarnedPoints
                    : l10n.tiroCardsLoyaltyRedeemedPoints
                }
              />
              <SectionDivider />
              <TransactionDetails transaction={transaction} />
            </>
          }
        />
      }
    />
  );
}
