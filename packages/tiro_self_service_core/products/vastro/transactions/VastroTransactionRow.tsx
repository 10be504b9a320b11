/*
 * Draws one transaction and opens its detail screen on a tap. The day serves only as subtitle: it
 * is split from the other props, so that the route arguments hold just what the detail screen
 * takes.
 */
import { useNavigator } from 'sarvo_core';
import type { VastroTransactionsDetailRouteArguments } from '../../../domain/screens.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { TransactionRow } from '../../../transactions/TransactionRow.tsx';

/** Opens the page of the transaction. */
export function VastroTransactionRow({
  day,
  ...shown
}: VastroTransactionsDetailRouteArguments & { readonly day?: string }) {
  const navigator = useNavigator();
  const open = () =>
    void navigator.pushTyped(SelfServiceScreens.VastroTransactionsDetailScreen, { arguments: shown });
  return <TransactionRow transaction={shown.transaction} subtitle={day} onTap={open} />;
}
