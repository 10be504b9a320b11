import type { ReactElement } from 'react';
import { InfoTile } from './InfoTile.tsx';

interface NonSelectableInfoBlockSmallSimpleProps {
  /** An `AssetSvgImage`. */
  readonly icon: ReactElement;
  readonly title: string;
  readonly description: string;
}

/** One line of a block, with a picture that came with the app. */
export function NonSelectableInfoBlockSmallSimple({
  icon,
  title,
  description,
}: NonSelectableInfoBlockSmallSimpleProps) {
  return <InfoTile picture={icon} title={title} description={description} />;
}
