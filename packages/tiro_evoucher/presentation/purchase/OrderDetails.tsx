/*
 * Draws the order as a heading, a product row and its price. Checkout shows it before the payment
 * and the summary after it, so a change here alters both.
 */
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, usePhoneNumber } from 'sarvo_shared_core';
import { ExtendedInfoListItem, ListItemRow, SectionHeading } from 'sarvo_ui';
import type { EVoucherProduct } from '../../domain/EVoucher.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { Thumbnail } from '../catalogue/VoucherRow.tsx';

/** What is bought, for how much and for whom. */
export function OrderDetails({ product }: { readonly product: EVoucherProduct }) {
  const l10n = useL10n(L10nTiroEvoucher);
  // May be undefined; the row for the number is then left out instead of standing empty.
  const phoneNumber = usePhoneNumber();
  // The price comes from the product given, so the summary shows that of the purchased product.
  const { name, merchant, imageUrl, price } = product;
  return (
    <>
      <SectionHeading title={l10n.tiroEvoucherPaymentSummaryOrderDetails} />
      <ListItemRow
        title={name}
        subtitle={merchant.name}
        leading={<Thumbnail imageUrl={imageUrl} />}
        showArrow={false}
      />
      <ExtendedInfoListItem
        title={l10n.tiroEvoucherPrice}
        value={CurrencyFormatter.formatCurrency(price)}
        boldValue
      />
      {phoneNumber !== undefined && (
        <ExtendedInfoListItem title={l10n.tiroEvoucherPaymentSummaryMobileNumber} value={phoneNumber} />
      )}
    </>
  );
}
