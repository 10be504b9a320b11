import type { Decimal } from 'decimal.js';
import { AssetSvgImage, picture, registerPictures, SectionHeading } from 'sarvo_ui';
import { formatMoney } from '../page/formatFact.ts';
import { packageName } from '../products/pictures.ts';

const atm = 'assets/images/atm_withdrawal.svg';
const shop = 'assets/images/shop_generic.svg';
registerPictures(packageName, { [atm]: picture('atm'), [shop]: picture('shop') });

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
    title={formatMoney(amount, currency)}
    subtitle={title}
    avatar={
      <AssetSvgImage
        package={packageName}
        name={sourceTransactionType?.toUpperCase() === 'ATM' ? atm : shop}
        width={32}
        height={32}
      />
    }
  />
);
