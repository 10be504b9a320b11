/*
 * Draws SVG markup on phones and hides it from screen readers when it has no label.
 */
import { SvgXml } from 'react-native-svg';
import type { ImageFit } from './ImageFit.ts';

interface SvgPictureProps {
  readonly markup: string;
  readonly width: number;
  readonly height: number;
  readonly fit: ImageFit;
  readonly label?: string | undefined;
  readonly testID?: string | undefined;
}

/**
 * A drawing of 40 by 20 in a box of 30 by 30 becomes 30 by 15 with `meet`, and 60 by 30 with its
 * sides cut off by `slice`.
 */
const aspectRatios: Record<ImageFit, string> = {
  contain: 'xMidYMid meet',
  cover: 'xMidYMid slice',
  fill: 'none',
  scaleDown: 'xMidYMid meet',
};

export function SvgPicture({ markup, width, height, fit, label, testID }: SvgPictureProps) {
  return (
    <SvgXml
      xml={markup}
      width={width}
      height={height}
      preserveAspectRatio={aspectRatios[fit]}
      accessible={label !== undefined}
      accessibilityRole="image"
      accessibilityLabel={label}
      testID={testID}
    />
  );
}
