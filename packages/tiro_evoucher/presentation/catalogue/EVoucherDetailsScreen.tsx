/*
 * Shows one voucher with its picture, price, merchant, terms and related vouchers, and starts its
 * purchase. The voucher is loaded by id, and two kinds of failure get an action of their own
 * besides what LoadedView makes of the error. Once loaded, the same voucher object goes to the
 * three parts of the scroll view and to the checkout. A voucher may turn out to be unavailable
 * while loading or at the end of the checkout, and both paths lead to the same screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, useFeatureFlag } from 'sarvo_shared_core';
import {
  asImage,
  chipThemes,
  Figure,
  FooterButton,
  ListDivider,
  SarvoIconButton,
  SarvoText,
  Section,
  SectionDivider,
  SectionHeading,
  SimpleChip,
  spacing,
  TertiaryButton,
  UnorderedList,
  useColorTheme,
  useControlNames,
  usePageWidth,
} from 'sarvo_ui';
import {
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  shareText,
  useLoaded,
} from 'sarvo_ui_components';
import { IDeeplinkService } from 'tiro_domain';
import { discountOf, type EVoucherDetail } from '../../domain/EVoucher.ts';
import { type EVoucherDetailsRouteArgs, VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { useGiveWay } from '../useGiveWay.ts';
import { useSayOutOfOrder } from '../useSayOutOfOrder.ts';
import { useVouchers } from '../useVouchers.ts';
import { MerchantRow, VoucherRow } from './VoucherRow.tsx';

export function EVoucherDetailsScreen({ voucherId }: EVoucherDetailsRouteArgs) {
  const l10n = useL10n(L10nTiroEvoucher);
  const { navigator } = useSarvoCore();
  const vouchers = useVouchers();
  const giveWay = useGiveWay();
  const sayOutOfOrder = useSayOutOfOrder();
  const detail = useLoaded(async () => {
    const answer = await vouchers.retrieveVoucherDetail(voucherId);
    // False when the answer is good, so neither comparison below can match.
    const failure = answer.isErr() && answer.error.case;
    if (failure === 'notAvailable') giveWay(VoucherScreens.EVoucherNotAvailableScreen);
    if (failure === 'serviceFailed') sayOutOfOrder();
    // Returned after a failure too, because LoadedView draws from the result whatever else has
    // been started above.
    return answer;
  });
  // Passes on the voucher as loaded, so the checkout starts with what the buyer has just seen. The
  // await lasts until the checkout hands back its result, and any result other than 'notAvailable'
  // leaves the buyer on this screen.
  const buy = async (voucher: EVoucherDetail) => {
    const end = await navigator.pushTyped(VoucherScreens.EVoucherCheckoutScreen, { arguments: { voucher } });
    if (end === 'notAvailable') giveWay(VoucherScreens.EVoucherNotAvailableScreen);
  };
  // stickyHeaderIndices counts the children of the ScrollView from zero, so 1 means
  // EVoucherDetailStickySection. A child put in before it would make the wrong part stick unless
  // the index moves too.
  return (
    <SarvoScaffold
      testID="__evoucherDetailsScaffold__"
      appBar={<SarvoAppBar title={l10n.tiroEvoucherDetailsScreenTitle} testID="__evoucherDetailsAppBar__" />}
      body={
        <LoadedView content={detail} screenName="evoucher_details">
          {(voucher) => (
            <StickyFooterShadow
              list={
                <ScrollView tabIndex={0} stickyHeaderIndices={[1]}>
                  <Picture imageUrl={voucher.imageUrl} />
                  <EVoucherDetailStickySection voucher={voucher} />
                  <Details voucher={voucher} />
                </ScrollView>
              }
              footer={
                <FooterButton
                  text={l10n.tiroEvoucherDetailsPurchaseVoucherButton}
                  onPressed={() => void buy(voucher)}
                  testID="__purchaseVoucherButton__"
                />
              }
            />
          )}
        </LoadedView>
      }
    />
  );
}

/**
 * Takes its height from the page width at 16 to 9, so a page 320 wide gives a picture 180 high.
 * The space is thus fixed before the image has loaded.
 */
function Picture({ imageUrl }: { readonly imageUrl: string }) {
  const width = usePageWidth();
  return asImage(imageUrl, { width, height: (width * 9) / 16, fit: 'cover', showShimmer: true });
}

/** Stays in sight: what it is, and what it costs. */
function EVoucherDetailStickySection({ voucher }: { readonly voucher: EVoucherDetail }) {
  const l10n = useL10n(L10nTiroEvoucher);
  const { white, textSecondary } = useColorTheme();
  const names = useControlNames();
  const { di } = useSarvoCore();
  // Decides whether the share button is drawn at all. The hook itself runs on every render, as
  // hooks must.
  const canShare = useFeatureFlag('us_88974_share_voucher_detail_icon');
  const { name, price, value } = voucher;
  // The crossed-out value and the green chip appear together, and only with a value and a discount
  // above zero. At a discount of 0 the price stands alone.
  const discount = discountOf(voucher);
  // The link is made on each press and not while drawing. It is asked for with 'vouchers' and no
  // id, so the name on the first line is what tells the reader which voucher is meant.
  const share = async () => {
    const link = await di.get(IDeeplinkService).createDynamicLink('vouchers');
    await shareText(`${name}\n${link}`);
  };
  // The background has to be opaque, since the details scroll beneath this section once it sticks.
  return (
    <View style={{ backgroundColor: white }}>
      <View style={styles.strip}>
        <View style={styles.facts}>
          <SarvoText.subtitle1 role="heading" aria-level={2} maxLines={2}>
            {name}
          </SarvoText.subtitle1>
          <View style={styles.prices}>
            <Figure size="header6">{CurrencyFormatter.formatCurrency(price)}</Figure>
            {value && discount > 0 && (
              <>
                <SarvoText.body3LineThrough color={textSecondary}>
                  {CurrencyFormatter.formatCurrency(value)}
                </SarvoText.body3LineThrough>
                <SimpleChip
                  theme={chipThemes.green}
                  label={l10n.tiroEvoucherFormattedDiscountRate(`${discount}%`)}
                />
              </>
            )}
          </View>
        </View>
        {canShare && (
          <SarvoIconButton icon="share_social_outline" label={names.share} onPressed={() => void share()} />
        )}
      </View>
      <ListDivider />
    </View>
  );
}

function Details({ voucher }: { readonly voucher: EVoucherDetail }) {
  const l10n = useL10n(L10nTiroEvoucher);
  const { textSecondary } = useColorTheme();
  const { navigator } = useSarvoCore();
  // Two of these can leave a gap. Without validDays its line is dropped, but 0 would still be
  // shown because the test is for undefined. With no related vouchers the divider and heading go
  // too, so no empty section is left.
  const { id, merchant, description, terms, validDays, related } = voucher;
  return (
    <>
      <SectionHeading title={l10n.tiroEvoucherDetailsMerchantDetails} />
      <MerchantRow merchant={merchant} />
      <TertiaryButton
        text={l10n.tiroEvoucherDetailsViewParticipatingBranchesButton}
        alignment="centerLeft"
        onPressed={() =>
          void navigator.pushTyped(VoucherScreens.EVoucherRedemptionPlaceScreen, {
            arguments: { voucherId: id },
          })
        }
      />
      <SectionDivider />
      <SectionHeading title={l10n.tiroEvoucherDetailsVoucherDetails} />
      <View style={styles.texts}>
        <SarvoText.body2>{description}</SarvoText.body2>
        {validDays !== undefined && (
          <SarvoText.body2 color={textSecondary}>
            {l10n.tiroEvoucherFormattedExpiredDate(String(validDays))}
          </SarvoText.body2>
        )}
        <UnorderedList items={terms} />
      </View>
      {related.length > 0 && (
        <>
          <SectionDivider />
          <Section heading={<SectionHeading title={l10n.tiroEvoucherDetailsVoucherRelatedProduct} />}>
            {related.map((it) => (
              <VoucherRow key={it.id} voucher={it} />
            ))}
          </Section>
        </>
      )}
    </>
  );
}

/**
 * In the strip, facts takes the width the share button leaves over, so a long name wraps within
 * its column and does not push the button out. The prices wrap as well, which lets the chip drop
 * to a second row on a narrow page.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  facts: { flex: 1, gap: spacing.xs },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s },
  texts: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
