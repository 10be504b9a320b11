import { StyleSheet, View } from 'react-native';
import { AssetSvgImage, argb, asImage, RoundGauge, useColorTheme } from 'sarvo_ui';
import type { FinancialCardState } from '../../products/FinancialCardState.ts';
import { packageName, productPicture } from '../../products/pictures.ts';
import type { FinancialCardLook } from './FinancialCardLook.ts';

/** Red while less than a quarter is left, yellow up to the half, and green from there. */
function ringColors({ share, isDisabled }: NonNullable<FinancialCardLook['ring']>) {
  if (isDisabled) return [argb(0xffededed), argb(0xffededed)] as const;
  if (share < 0.25) return [argb(0xff7c0316), argb(0xffe11931)] as const;
  if (share < 0.5) return [argb(0xffff9b00), argb(0xffffdc50)] as const;
  return [argb(0xff05834e), argb(0xff14810a)] as const;
}

interface CardPictureProps {
  readonly card: FinancialCardState;
  readonly ring: FinancialCardLook['ring'];
}

/** The product, and around it how much of its limit is left. */
export function CardPicture({ card, ring }: CardPictureProps) {
  const { backgroundBlueLight } = useColorTheme();
  if (ring) {
    const path = productPicture(card.product, ring.isDisabled);
    return (
      <RoundGauge share={ring.isDisabled ? 1 : ring.share} colors={ringColors(ring)}>
        <AssetSvgImage package={packageName} name={path} width={36} height={36} />
      </RoundGauge>
    );
  }
  const isGoods = card.product === 'mobile';
  return (
    <View style={[styles.picture, isGoods && { backgroundColor: backgroundBlueLight }]}>
      {asImage(isGoods ? card.contract.productImageUrl : productPicture(card.product), {
        width: isGoods ? 40 : 56,
        height: isGoods ? 40 : 56,
        imagePackage: packageName,
        placeholder: productPicture(card.product),
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: 56,
    height: 56,
    margin: 4,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
