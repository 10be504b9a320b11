/*
 * Draws one transaction of a card by preparing a title, a subtitle and a chip for the general
 * `TransactionRow`. With `hasLink` and something to open, the subtitle gains the words for viewing
 * details, after the day and a dot if there is a day; otherwise it is just the day.
 */
import { useL10n } from 'sarvo_l10n';
import { chipThemes, SarvoText, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { TransactionRow } from '../../../transactions/TransactionRow.tsx';
import type { EmiHistoryItem } from '../EmiAccount.ts';

interface PellorTransactionRowProps {
  readonly transaction: EmiHistoryItem;
  readonly day?: string;
  /** Left out where there is no more to tell. */
  readonly onTap: (() => void) | undefined;
  /** For a list in which only some rows lead on: says so of those. */
  readonly hasLink?: boolean;
  readonly testID?: string;
}

export function PellorTransactionRow(props: PellorTransactionRowProps) {
  const { transaction, day, onTap, hasLink = false, testID } = props;
  const { emiYourPurchase, viewDetails } = useL10n(L10nTiroSelfService);
  const { textInfo } = useColorTheme();
  // The filled-in title is put back after the spread below, so it replaces a missing one.
  const { title = emiYourPurchase, isInInstalments, type } = transaction;
  // A repayment may belong to an instalment plan too, but gets no chip, as it isn't a purchase.
  const isBoughtInInstalments = isInInstalments && type !== 'repayment';
  return (
    <TransactionRow
      transaction={{ ...transaction, title }}
      subtitle={
        hasLink && onTap ? (
          <>
            {day && `${day} · `}
            <SarvoText.body2 color={textInfo}>{viewDetails}</SarvoText.body2>
          </>
        ) : (
          day
        )
      }
      look={isBoughtInInstalments ? { text: 'activeInstallment', theme: chipThemes.green } : undefined}
      onTap={onTap}
      testID={testID ?? `__emiListItem_viewDetails__${transaction.id}`}
    />
  );
}
