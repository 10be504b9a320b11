import '../assets/pictures.ts';
import { AssetSvgImage } from 'sarvo_ui';

interface MascotProps {
  /** With a number, it stands under so many stars. */
  readonly pose: '1star' | '4star' | '4star_card' | '5star' | 'cheer' | 'idle' | 'search_fail';
  readonly size: number;
}

/** The app's figure. */
export const Mascot = ({ pose, size }: MascotProps) => (
  <AssetSvgImage
    package="sarvo_ui_components"
    name={`assets/mascot/mascot_${pose}.svg`}
    width={size}
    height={size}
  />
);
