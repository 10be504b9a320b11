import { useEffect, useEffectEvent } from 'react';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import { Alert, DayDivider, GrowingList, ListItemRow } from 'sarvo_ui';
import {
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  TabbedPages,
  useLoaded,
} from 'sarvo_ui_components';
import type { EVoucherPurchased } from '../../domain/EVoucher.ts';
import { VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { Thumbnail } from '../catalogue/VoucherRow.tsx';
import { useGiveWay } from '../useGiveWay.ts';
import { useSayOutOfOrder } from '../useSayOutOfOrder.ts';
import { useVouchers } from '../useVouchers.ts';

/** What the customer has bought. */
export function EVoucherMyVoucherScreen() {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  const giveWay = useGiveWay();
  const sayOutOfOrder = useSayOutOfOrder();
  const purchased = useLoaded(async () => {
    const answer = await vouchers.retrievePurchasedVoucherTransactions();
    if (answer.isErr() && answer.error.case !== 'unexpected') sayOutOfOrder();
    return answer;
  });
  const hasNone = purchased.value?.length === 0;
  const sayThatNone = useEffectEvent(() => giveWay(VoucherScreens.EVoucherNoVoucherScreen));
  useEffect(() => {
    if (hasNone) sayThatNone();
  }, [hasNone]);

  const page = (title: string, shown: readonly EVoucherPurchased[]) => ({
    title,
    count: shown.length,
    content: (
      <StickyFooterShadow
        refresh={{ isLoading: purchased.isLoading, onRefresh: purchased.reload }}
        content={<EVoucherMyVoucherList vouchers={shown} />}
      />
    ),
  });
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

/** By the day of their purchase, the latest first. */
function EVoucherMyVoucherList({ vouchers }: { readonly vouchers: readonly EVoucherPurchased[] }) {
  const l10n = useL10n(L10nTiroEvoucher);
  return (
    <>
      <Alert type="info" text={l10n.tiroEvoucherMyVoucherOnlyKeep30Days} hasPadding allCornersRounded />
      <GrowingList items={vouchers} keyOf={keyOf} renderItem={drawPurchased} />
    </>
  );
}

const drawPurchased = (purchased: EVoucherPurchased, _: number, previous: EVoucherPurchased | undefined) => (
  <>
    <DayDivider date={purchased.purchasedAt} previous={previous?.purchasedAt} />
    <EVoucherMyVoucherItem purchased={purchased} />
  </>
);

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
