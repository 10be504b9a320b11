/*
 * Draws vouchers and merchants as list rows with a picture in front. The draw functions are what a
 * list calls with an item and its index: they put the dividing line before a row, so that the row
 * components know nothing of their place. A tap pushes the next screen, with just the id for a
 * voucher and with the arguments from vouchersOf for a merchant.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { asImage, ListDivider, ListItemRow, radius } from 'sarvo_ui';
import { discountOf, type EVoucherMerchant, type EVoucherProduct } from '../../domain/EVoucher.ts';
import { VoucherScreens, vouchersOf } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';

/**
 * The chip appears only for a discount above zero: 20 hands "20%" to the translated text, while 0
 * leaves the chip undefined.
 */
export function VoucherRow({ voucher }: { readonly voucher: EVoucherProduct }) {
  const l10n = useL10n(L10nTiroEvoucher);
  const navigator = useNavigator();
  const { id, name, merchant, imageUrl, price } = voucher;
  const discount = discountOf(voucher);
  return (
    <ListItemRow
      title={name}
      titleMaxLines={3}
      subtitle={merchant.name}
      subtitleMaxLines={2}
      leading={<Thumbnail imageUrl={imageUrl} />}
      value={CurrencyFormatter.formatCurrency(price)}
      chipText={discount > 0 ? l10n.tiroEvoucherFormattedDiscountRate(`${discount}%`) : undefined}
      showArrow={false}
      onTap={() =>
        void navigator.pushTyped(VoucherScreens.EVoucherDetailsScreen, { arguments: { voucherId: id } })
      }
      testID={`__voucher_${id}__`}
    />
  );
}

export function MerchantRow({ merchant }: { readonly merchant: EVoucherMerchant }) {
  const navigator = useNavigator();
  return (
    <ListItemRow
      title={merchant.name}
      leading={<Thumbnail imageUrl={merchant.imageUrl} />}
      showArrow
      onTap={() =>
        void navigator.pushTyped(VoucherScreens.EVoucherCategoryDetailsScreen, {
          arguments: vouchersOf(merchant),
        })
      }
      testID={`__merchant_${merchant.id}__`}
    />
  );
}

/**
 * The picture and the box that clips it share this side length, so the picture fills its box
 * exactly.
 */
const size = 56;

/**
 * Screens outside the catalogue draw their product pictures with it too, so a change of size or
 * corners shows there as well.
 */
export const Thumbnail = ({ imageUrl }: { readonly imageUrl: string }) => (
  <View style={styles.thumbnail}>
    {asImage(imageUrl, { width: size, height: size, fit: 'cover', showShimmer: true })}
  </View>
);

/** For lists: rows with lines between them. */
export const drawVoucher = (voucher: EVoucherProduct, index: number) => (
  <>
    {index > 0 && <ListDivider />}
    <VoucherRow voucher={voucher} />
  </>
);

/**
 * Three merchants get two lines, before the indexes 1 and 2, and none above the first or below the
 * last.
 */
export const drawMerchant = (merchant: EVoucherMerchant, index: number) => (
  <>
    {index > 0 && <ListDivider />}
    <MerchantRow merchant={merchant} />
  </>
);

/**
 * Without the hidden overflow the square picture would cover the rounded corners.
 */
const styles = StyleSheet.create({
  thumbnail: { width: size, height: size, borderRadius: radius.m, overflow: 'hidden' },
});
