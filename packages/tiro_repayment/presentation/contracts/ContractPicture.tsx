/*
 * Shows the contract's photograph with a drawing of its motif as placeholder, or the drawing alone
 * where there is no photograph.
 */
import { asImage, picture, SvgPicture } from 'sarvo_ui';
import type { ContractFacts } from './contractFacts.ts';

interface ContractPictureProps extends Pick<ContractFacts, 'imageUrl' | 'motif'> {
  readonly size: number;
}

export function ContractPicture({ imageUrl, motif, size }: ContractPictureProps) {
  const box = { width: size, height: size };
  const drawing = <SvgPicture markup={picture(motif)} {...box} fit="contain" />;
  return imageUrl ? asImage(imageUrl, { ...box, precachedPlaceholderImage: drawing }) : drawing;
}
