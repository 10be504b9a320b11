import { useNavigator } from 'sarvo_core';
import { Screens, type VastroTransactionsDetailRouteArguments } from 'tiro_domain';
import { TransactionRow } from '../../../transactions/TransactionRow.tsx';

/** Opens the page of the transaction. */
export function VastroTransactionRow({
  day,
  ...shown
}: VastroTransactionsDetailRouteArguments & { readonly day?: string }) {
  const navigator = useNavigator();
  const open = () => void navigator.pushTyped(Screens.VastroTransactionsDetailScreen, { arguments: shown });
  return <TransactionRow transaction={shown.transaction} subtitle={day} onTap={open} />;
}
