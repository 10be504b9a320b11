/*
 * Shows a square SVG of this package by its bare name; the import runs pictures.ts first.
 */
import './pictures.ts';
import { AssetSvgImage } from 'sarvo_ui';

interface DrawingProps {
  readonly name: string;
  readonly size: number;
}

/** One of this package's pictures. */
export const Drawing = ({ name, size }: DrawingProps) => (
  <AssetSvgImage package="tiro_innovatrics" name={`assets/svg/${name}.svg`} width={size} height={size} />
);
