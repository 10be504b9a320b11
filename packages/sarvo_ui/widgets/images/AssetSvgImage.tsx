import '../../assets/pictures.ts';
import type { Color } from '../../themes/colors.ts';
import { findPicture } from './assets.ts';
import type { ImageFit } from './ImageFit.ts';
import { SvgPicture } from './SvgPicture';
import { sizeOf, tint } from './svgMarkup.ts';

interface AssetSvgImageProps {
  /** Path in the package: "assets/svg/coins.svg". */
  readonly name: string;
  readonly package: string;
  /** A side that is left out follows from the picture's shape. */
  readonly width?: number | undefined;
  readonly height?: number | undefined;
  readonly fit?: ImageFit | undefined;
  /** Replaces the picture's own colours. */
  readonly color?: Color | undefined;
  /** For screen readers. Without one the picture is decoration. */
  readonly label?: string | undefined;
  readonly testID?: string | undefined;
}

/** A picture that came with the app. Draws nothing when the package has none by that name. */
export function AssetSvgImage({
  name,
  package: packageName,
  width,
  height,
  fit = 'contain',
  color,
  label,
  testID,
}: AssetSvgImageProps) {
  const picture = findPicture(packageName, name);
  if (picture === undefined) return null;
  const markup = color === undefined ? picture : tint(picture, color);
  return (
    <SvgPicture
      markup={markup}
      {...sizeOf(picture, { width, height })}
      fit={fit}
      label={label}
      testID={testID}
    />
  );
}
