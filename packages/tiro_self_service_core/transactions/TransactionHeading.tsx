import type { Decimal } from 'decimal.js';
import { drawnFrom, picture, SectionHeading } from 'sarvo_ui';
import { formatMoney } from '../page/formatFact.ts';

const drawn = drawnFrom({ atm: picture('atm'), shop: picture('shop') });

/** What the pages of transactions show where the back-end gave nothing. */
export const none = '-';

interface TransactionHeadingProps {
  readonly amount: Decimal | undefined;
  readonly currency: string | undefined;
  readonly title?: string | undefined;
  /** "ATM" for cash; all else counts as bought in a shop. */
  readonly sourceTransactionType?: string | undefined;
}

/** Heads the page of one transaction. */
export const TransactionHeading = ({
  amount,
  currency,
  title,
  sourceTransactionType,
}: TransactionHeadingProps) => (
  <SectionHeading
    title={amount ? formatMoney(amount, currency) : none}
    subtitle={title}
    avatar={drawn(sourceTransactionType?.toUpperCase() === 'ATM' ? 'atm' : 'shop', 32)}
  />
);
