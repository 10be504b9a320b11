import './pictures.ts';
import { AssetSvgImage } from 'sarvo_ui';

/** The lender's name, as it stands at the top of the sign-in screens. */
export function TarvelLogoSmall() {
  return (
    <AssetSvgImage
      package="tiro_auth"
      name="assets/svg/tarvel_one_line.svg"
      width={80}
      height={34}
      label="Tarvel"
    />
  );
}
