/*
 * Lists the merchants page by page: the paged list asks for a page by its number, and drawMerchant
 * turns its items into rows that open the vouchers of a merchant. A list without merchants shows
 * the no-results body in their place.
 */
import { useL10n } from 'sarvo_l10n';
import { PagedView, SarvoAppBar, SarvoScaffold, usePaged } from 'sarvo_ui_components';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { EVoucherNoSearchResult } from '../deadEnds.tsx';
import { useVouchers } from '../useVouchers.ts';
import { drawMerchant } from './VoucherRow.tsx';

export function EvoucherMerchaintListScreen() {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  const list = usePaged((page) => vouchers.retrieveMerchants(undefined, page));
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroEvoucherCategoryDetailsShopByMerchant} />}
      body={
        <PagedView
          list={list}
          renderItem={drawMerchant}
          screenName="evoucher_merchant_list"
          empty={<EVoucherNoSearchResult />}
        />
      }
    />
  );
}
