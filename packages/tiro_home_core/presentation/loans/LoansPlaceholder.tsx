/*
 * Fills the place of an empty list with an 80 by 80 picture, a title and a text. The picture's
 * name picks the file: 'contract' becomes assets/images/contract.svg.
 */
import '../assets/pictures.ts';
import { AssetSvgImage } from 'sarvo_ui';
import { Placeholder } from 'sarvo_ui_components';

interface LoansPlaceholderProps {
  readonly picture: 'contract' | 'search_failed';
  readonly title: string;
  readonly subtitle: string;
}

/** Tells that there is nothing to list, and why. */
export function LoansPlaceholder({ picture, title, subtitle }: LoansPlaceholderProps) {
  const asset = { package: 'tiro_home_core', name: `assets/images/${picture}.svg` };
  return (
    <Placeholder image={<AssetSvgImage {...asset} width={80} height={80} />} title={title} text={subtitle} />
  );
}
