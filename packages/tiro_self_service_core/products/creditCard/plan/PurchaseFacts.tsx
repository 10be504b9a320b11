/*
 * Renders one card purchase as a fragment: a heading that gets the whole transaction, then a
 * section with its amount and day, formatted with the shared helpers. It loads nothing and keeps
 * no state, so the caller must already hold the transaction. The last divider sets these rows
 * apart from whatever the caller puts after them.
 */
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { TransactionHeading } from '../../../transactions/TransactionHeading.tsx';
import type { CreditCardTransaction } from '../CreditCardTransaction.ts';

/** What was bought. */
export function PurchaseFacts({ transaction }: { readonly transaction: CreditCardTransaction }) {
  const l10n = useL10n(L10nTiroSelfService);
  const { amount, currency, date } = transaction;
  return (
    <>
      <TransactionHeading {...transaction} />
      <SectionDivider />
      <Section heading={<SectionHeading title={l10n.transactionDetails} />}>
        <ExtendedInfoListItem title={l10n.transactionAmount} value={formatMoney(amount, currency)} />
        <ExtendedInfoListItem title={l10n.transactionDate} value={formatDay(date)} />
      </Section>
      <SectionDivider />
    </>
  );
}
