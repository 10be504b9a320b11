import { useL10n } from 'sarvo_l10n';
import { chipThemes } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { TransactionRow } from '../../../transactions/TransactionRow.tsx';
import type { EmiHistoryItem } from '../EmiAccount.ts';

interface PellorTransactionRowProps {
  readonly transaction: EmiHistoryItem;
  readonly day?: string;
  /** Left out where there is no more to tell. */
  readonly onTap: (() => void) | undefined;
  readonly testID?: string;
}

export function PellorTransactionRow({ transaction, day, onTap, testID }: PellorTransactionRowProps) {
  const { emiYourPurchase } = useL10n(L10nTiroSelfService);
  const { title = emiYourPurchase, isInInstalments, type } = transaction;
  const isBoughtInInstalments = isInInstalments && type !== 'repayment';
  return (
    <TransactionRow
      transaction={{ ...transaction, title }}
      subtitle={day}
      look={isBoughtInInstalments ? { text: 'activeInstallment', theme: chipThemes.green } : undefined}
      onTap={onTap}
      testID={testID ?? `__emiListItem_viewDetails__${transaction.id}`}
    />
  );
}
