/*
 * Shows the bought vouchers under two tabs, valid and expired, each grouped by day of purchase.
 * The loaded list is first completed with the voucher that the caller may have just sold, then
 * split by isExpired, and byDay turns each half into headings and rows. An empty list makes the
 * screen give way to the one that says there are no vouchers. A tap on a row opens the voucher
 * with its code.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import { Alert, GrowingList, ListDivider, ListItemRow, ListTextDivider, useIsLowWindow } from 'sarvo_ui';
import {
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  TabbedPages,
  useLoaded,
} from 'sarvo_ui_components';
import type { EVoucherPurchased } from '../../domain/EVoucher.ts';
import { type EVoucherMyVoucherRouteArgs, VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { Thumbnail } from '../catalogue/VoucherRow.tsx';
import { useGiveWay } from '../useGiveWay.ts';
import { useSayOutOfOrder } from '../useSayOutOfOrder.ts';
import { useVouchers } from '../useVouchers.ts';

/** What the customer has bought, by the day of its purchase. */
export function EVoucherMyVoucherScreen({ bought }: EVoucherMyVoucherRouteArgs) {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  const giveWay = useGiveWay();
  const sayOutOfOrder = useSayOutOfOrder();
  // Failures stay in the answer that is returned, so LoadedView still gets them; sayOutOfOrder
  // comes on top.
  const purchased = useLoaded(async () => {
    const answer = await vouchers.retrievePurchasedVoucherTransactions();
    // The case 'unexpected' is left to LoadedView alone.
    if (answer.isErr() && answer.error.case !== 'unexpected') sayOutOfOrder();
    // The lender may not list a fresh purchase yet. If the id of bought is missing, it goes in
    // front: [] becomes [bought]. If the id is there, the list stays as it is, so the voucher
    // never shows twice.
    return answer.map((listed) =>
      bought && !listed.some(({ id }) => id === bought.id) ? [bought, ...listed] : listed,
    );
  });
  // While loading or after a failure the value is undefined, which is not 0, so neither counts as
  // having no vouchers. With bought given, a loaded list is never empty.
  const hasNone = purchased.value?.length === 0;
  // An effect event sees the current giveWay without being a dependency, so the effect runs when
  // hasNone changes and not on each render.
  const sayThatNone = useEffectEvent(() => giveWay(VoucherScreens.EVoucherNoVoucherScreen));
  useEffect(() => {
    if (hasNone) sayThatNone();
  }, [hasNone]);

  // On a low window no heading sticks, since it would take room from the few rows that fit.
  const isLow = useIsLowWindow();
  // Builds one tab. Both tabs share the loading state and the reload, so a pull on either
  // refreshes both. Inside flatMap, bought means the vouchers of that day, not the argument of the
  // screen.
  const page = (title: string, shown: readonly EVoucherPurchased[]) => {
    // The alert is child 0 of the scroll view and each day adds two children, its heading and its
    // list. Headings therefore sit at 1 + 2 * index: two days give 1 and 3. Another child before
    // or between them would make the wrong ones stick.
    const days = byDay(shown);
    return {
      title,
      count: shown.length,
      content: (
        <StickyFooterShadow
          refresh={{ isLoading: purchased.isLoading, onRefresh: purchased.reload }}
          list={
            <ScrollView tabIndex={0} stickyHeaderIndices={isLow ? [] : days.map((_, index) => 1 + 2 * index)}>
              <Alert
                type="info"
                text={l10n.tiroEvoucherMyVoucherOnlyKeep30Days}
                hasPadding
                allCornersRounded
              />
              {days.flatMap(([day, bought]) => [
                <ListTextDivider key={day} value={day} />,
                <GrowingList key={`of ${day}`} items={bought} keyOf={keyOf} renderItem={drawPurchased} />,
              ])}
            </ScrollView>
          }
        />
      ),
    };
  };
  return (
    <SarvoScaffold
      testID="__myVouchers__"
      appBar={<SarvoAppBar title={l10n.tiroEvoucherMyVoucherScreenTitle} />}
      body={
        <LoadedView content={purchased} screenName="evoucher_my_voucher">
          {(all) =>
            !hasNone && (
              <TabbedPages
                pages={[
                  page(
                    l10n.tiroEvoucherMyVoucherValid,
                    all.filter(({ isExpired }) => !isExpired),
                  ),
                  page(
                    l10n.tiroEvoucherMyVoucherExpired,
                    all.filter(({ isExpired }) => isExpired),
                  ),
                ]}
              />
            )
          }
        </LoadedView>
      }
    />
  );
}

const keyOf = ({ id }: EVoucherPurchased) => id;

/** The vouchers of each day, in their order. */
function byDay(vouchers: readonly EVoucherPurchased[]) {
  // A Map keeps the order in which its keys were first set, so the days come out in the order of
  // the vouchers; nothing is sorted here.
  const days = new Map<string, EVoucherPurchased[]>();
  for (const voucher of vouchers) {
    // The formatted date is both the key and the heading, so purchases at different hours of one
    // day fall together.
    const day = mediumDate(voucher.purchasedAt);
    days.set(day, [...(days.get(day) ?? []), voucher]);
  }
  return [...days];
}

/**
 * The first row of a day has no previous one and gets no line, as the heading already parts it
 * from the day before.
 */
const drawPurchased = (purchased: EVoucherPurchased, _: number, previous: EVoucherPurchased | undefined) => (
  <>
    {previous && <ListDivider />}
    <EVoucherMyVoucherItem purchased={purchased} />
  </>
);

/**
 * Opens the summary with isNew false, which lets the customer go back to this list. The subtitle
 * holds the merchant and the validity on separate lines, and the third line leaves room for one to
 * wrap.
 */
function EVoucherMyVoucherItem({ purchased }: { readonly purchased: EVoucherPurchased }) {
  const l10n = useL10n(L10nTiroEvoucher);
  const navigator = useNavigator();
  const { product, validTo } = purchased;
  return (
    <ListItemRow
      title={product.name}
      titleMaxLines={2}
      subtitle={`${product.merchant.name}\n${l10n.tiroEvoucherValidUntil(mediumDate(validTo))}`}
      subtitleMaxLines={3}
      leading={<Thumbnail imageUrl={product.imageUrl} />}
      showArrow
      onTap={() =>
        void navigator.pushTyped(VoucherScreens.EVoucherPaymentSummaryScreen, {
          arguments: { purchased, isNew: false },
        })
      }
      testID={`__purchased_${purchased.id}__`}
    />
  );
}
