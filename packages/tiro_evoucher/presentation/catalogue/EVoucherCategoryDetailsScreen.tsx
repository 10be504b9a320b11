/*
 * Lists vouchers page by page, narrowed by category group or merchant, with a row of chips that
 * choose the order. The chosen sort and the paged list are both held by the screen. A tap on a
 * chip changes the sort and hands the list a new page loader in the same step. PagedView is
 * remounted for each order, but the vouchers live in the list outside it and so outlast the
 * remount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SelectableChip, spacing } from 'sarvo_ui';
import { PagedView, SarvoAppBar, SarvoScaffold, usePaged } from 'sarvo_ui_components';
import type { EVoucherSortByOption } from '../../domain/EVoucher.ts';
import type { EVoucherCategoryDetailsRouteArgs } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { EVoucherNoSearchResult } from '../deadEnds.tsx';
import { SearchAction } from '../search/SearchAction.tsx';
import { useVouchers } from '../useVouchers.ts';
import { drawVoucher } from './VoucherRow.tsx';

/**
 * Maps each order sent to the service to the key of its label. The chips appear in the order of
 * these entries.
 */
const sorts = {
  newest: 'tiroEvoucherNewest',
  discountAmount: 'tiroEvoucherDiscountHighestToLowest',
} as const;

/** All vouchers of a category or a merchant. */
export function EVoucherCategoryDetailsScreen({
  title,
  categoryGroupId,
  merchantId,
}: EVoucherCategoryDetailsRouteArgs) {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  const [sort, setSort] = useState<EVoucherSortByOption>('newest');
  // Binds an order and returns the loader that usePaged calls with a page number.
  const sortedBy = (option: EVoucherSortByOption) => (page: number) =>
    vouchers.retrieveVoucherProducts({ categoryGroupId, merchantId, sort: option }, page);
  const list = usePaged(sortedBy(sort));
  const choose = (option: EVoucherSortByOption) => {
    // A tap on the chip already selected must not load the list again.
    if (option === sort) return;
    setSort(option);
    // Built from option and not from sort, which still holds the old order until the next render.
    void list.reorder(sortedBy(option));
  };
  return (
    <SarvoScaffold
      appBar={
        <SarvoAppBar
          title={title}
          actions={[
            <SearchAction
              key="search"
              flag={merchantId ? 'us_81571_search_merchant_detail' : 'us_78556_search_category_detail'}
            />,
          ]}
        />
      }
      body={
        <>
          <View role="group" aria-label={l10n.tiroEvoucherSortBy} style={styles.sorts}>
            {(Object.keys(sorts) as EVoucherSortByOption[]).map((option) => (
              <SelectableChip
                key={option}
                label={l10n[sorts[option]]}
                isSelected={option === sort}
                onTap={() => choose(option)}
                testID={`__sort_${option}__`}
              />
            ))}
          </View>
          <View style={styles.list}>
            <PagedView
              // Another order is read from its top.
              key={sort}
              list={list}
              renderItem={drawVoucher}
              screenName="evoucher_category_details"
              empty={<EVoucherNoSearchResult />}
            />
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  sorts: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, padding: spacing.m, paddingBottom: 0 },
  list: { flex: 1 },
});
