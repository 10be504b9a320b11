/*
 * Draws the picture in the header of a first-generation card in one of two ways. With a ring in
 * the look, ProductRing draws the product and gets the ring's share and disabled state; without
 * one, a plain 56 by 56 circle holds an image. Both ways carry the same test ID, so whoever looks
 * for the picture needn't know which was drawn.
 */
import { StyleSheet, View } from 'react-native';
import { asImage, useColorTheme } from 'sarvo_ui';
import { ProductRing } from '../../page/ProductRing.tsx';
import type { FinancialCardState } from '../../products/FinancialCardState.ts';
import { packageName, productPicture } from '../../products/pictures.ts';
import { partKeyOf } from '../productFacts.ts';
import type { FinancialCardLook } from './FinancialCardLook.ts';

interface CardPictureProps {
  readonly card: FinancialCardState;
  readonly ring: FinancialCardLook['ring'];
}

/** The product, and around it how much of its limit is left. */
export function CardPicture({ card, ring }: CardPictureProps) {
  const { backgroundBlueLight } = useColorTheme();
  const testID = partKeyOf(card, 'HeaderImage__');
  if (ring) return <ProductRing product={card.product} {...ring} testID={testID} />;
  // Only 'mobile' takes its image from the contract, at 40 instead of 56 inside a tinted circle,
  // with the product's own picture as the placeholder.
  const isGoods = card.product === 'mobile';
  return (
    <View style={[styles.picture, isGoods && { backgroundColor: backgroundBlueLight }]} testID={testID}>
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
