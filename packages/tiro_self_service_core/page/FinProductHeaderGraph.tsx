/*
 * Draws a round gauge filled to the given share, with the product's picture on a disc in its
 * middle. Disabling changes both the ring's colour and the picture. Loading swaps only the picture
 * for a spinner, so the ring goes on showing the share it is given.
 */
import { StyleSheet, View } from 'react-native';
import {
  AssetSvgImage,
  argb,
  RoundGauge,
  SarvoProgressIndicator,
  useColorTheme,
  withOpacity,
} from 'sarvo_ui';
import type { FinancialCardState } from '../products/FinancialCardState.ts';
import { packageName, productPicture } from '../products/pictures.ts';

interface FinProductHeaderGraphProps {
  readonly product: FinancialCardState['product'];
  /** How much of the limit is left, from 0 to 1. */
  readonly share: number;
  readonly isDisabled?: boolean;
  readonly isLoading?: boolean;
}

/**
 * Fixed here rather than taken from the theme, unlike the colour of a disabled product.
 */
const green = argb(0xff0e8200);

/** A product's picture in a ring that shows how much of its limit is left. */
export function FinProductHeaderGraph({
  product,
  share,
  isDisabled = false,
  isLoading = false,
}: FinProductHeaderGraphProps) {
  const { textSecondary, backgroundBlueLight } = useColorTheme();
  const color = isDisabled ? textSecondary : green;
  return (
    <RoundGauge share={share} colors={[withOpacity(color, 0.98), color]} trackColor={argb(0xffc4c4c4)}>
      <View style={[styles.disc, { backgroundColor: backgroundBlueLight }]}>
        {isLoading ? (
          <SarvoProgressIndicator width={32} height={32} />
        ) : (
          <AssetSvgImage package={packageName} name={productPicture(product, isDisabled)} height={32} />
        )}
      </View>
    </RoundGauge>
  );
}

/**
 * The radius is half of 46, which makes the disc a circle. The 32 by 32 spinner has a diagonal of
 * about 45.3 and just fits inside.
 */
const styles = StyleSheet.create({
  disc: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
});
