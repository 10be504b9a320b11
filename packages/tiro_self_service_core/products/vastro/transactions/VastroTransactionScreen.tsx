/*
 * Shows one transaction entirely from the route arguments, without a request of its own, so
 * whoever opens it has to pass the whole transaction. Optional facts fall back to a placeholder
 * instead of dropping their row; only the pending status comes and goes, with the authorization
 * type.
 */
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ListDetailAmount, ListDivider, SectionDivider, SectionHeading } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { VastroTransactionsDetailRouteArguments } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay } from '../../../page/formatFact.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { none, TransactionHeading } from '../../../transactions/TransactionHeading.tsx';

/** What was bought from a credit line. */
export function VastroTransactionScreen({
  accountNumber,
  transaction,
}: VastroTransactionsDetailRouteArguments) {
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('vastro', accountNumber);
  useOnOpened(() => track('vastroTransactionDetailView'));
  // These defaults stand in for undefined only. A merchant is put in brackets behind the title:
  // Coffee and Kiosk give "Coffee (Kiosk)", while a missing title gives "(Kiosk)", as trim removes
  // the leading space. The result is set after the spread, so it replaces the title of the
  // transaction in the heading.
  const { title = '', merchant, date, postingDate, sourceTransactionType = none } = transaction;
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.details} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <TransactionHeading
                {...transaction}
                title={merchant ? `${title} (${merchant})`.trim() : title}
              />
              <SectionDivider />
              <SectionHeading title={l10n.transactionDetails} />
              <ListDetailAmount label={l10n.transactionDate} value={formatDay(date)} />
              <ListDivider />
              <ListDetailAmount
                label={l10n.transactionPostingDate}
                value={postingDate ? formatDay(postingDate) : none}
              />
              <ListDivider />
              <ListDetailAmount label={l10n.transactionType} value={sourceTransactionType} />
              {transaction.transactionType === 'authorization' && (
                <>
                  <SectionDivider />
                  <ListDetailAmount label={l10n.status} value={l10n.pending} />
                </>
              )}
            </>
          }
        />
      }
    />
  );
}
