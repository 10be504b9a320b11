/*
 * Draws a motif in a square, 32 a side unless `size` says otherwise.
 */
import { type Motif, picture, SvgPicture } from 'sarvo_ui';

interface VasPictureProps {
  readonly motif: Motif;
  readonly size?: number;
}

export const VasPicture = ({ motif, size = 32 }: VasPictureProps) => (
  <SvgPicture markup={picture(motif)} width={size} height={size} fit="contain" />
);
