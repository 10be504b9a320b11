/*
 * Shows an SVG of this package by its bare file name, so "shop" becomes "assets/svg/shop.svg", in
 * a square.
 */
import './pictures.ts';
import { AssetSvgImage } from 'sarvo_ui';

interface PosPictureProps {
  readonly name: string;
  readonly size?: number;
}

export const PosPicture = ({ name, size = 32 }: PosPictureProps) => (
  <AssetSvgImage package="tiro_loan_shared" name={`assets/svg/${name}.svg`} width={size} height={size} />
);
