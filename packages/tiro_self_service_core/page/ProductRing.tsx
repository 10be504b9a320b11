import { AssetSvgImage, argb, RoundGauge } from 'sarvo_ui';
import type { Product } from '../products/FinancialCardState.ts';
import { packageName, productPicture } from '../products/pictures.ts';

interface ProductRingProps {
  readonly product: Product;
  /** How much of the limit is left, from 0 to 1. */
  readonly share: number;
  /** It can't be used now. */
  readonly isDisabled: boolean;
  /** For the page that it heads alone. */
  readonly isLarge?: boolean;
  readonly testID?: string;
}

/** A product's picture in a ring that shows how much of its limit is left. */
export const ProductRing = ({ product, share, isDisabled, isLarge = false, testID }: ProductRingProps) => (
  <RoundGauge
    share={isDisabled ? 1 : share}
    colors={isDisabled ? grey : colorsOf(share)}
    {...(isLarge && { size: 146, lineWidth: 15 })}
    testID={testID}
  >
    <AssetSvgImage
      package={packageName}
      name={productPicture(product, isDisabled)}
      width={isLarge ? 72 : 36}
      height={isLarge ? 72 : 36}
    />
  </RoundGauge>
);

const grey = [argb(0xffededed), argb(0xffededed)] as const;

/** Red while less than a quarter is left, yellow up to the half, and green from there. */
function colorsOf(share: number) {
  if (share < 0.25) return [argb(0xff7c0316), argb(0xffe11931)] as const;
  if (share < 0.5) return [argb(0xffff9b00), argb(0xffffdc50)] as const;
  return [argb(0xff05834e), argb(0xff14810a)] as const;
}
