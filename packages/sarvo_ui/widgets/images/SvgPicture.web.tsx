import type { ImageFit } from './ImageFit.ts';

interface SvgPictureProps {
  readonly markup: string;
  readonly width: number;
  readonly height: number;
  readonly fit: ImageFit;
  readonly label?: string | undefined;
  readonly testID?: string | undefined;
}

/** One element in place of one for each stroke, and names inside the drawing can't meet those of another. */
export function SvgPicture({ markup, width, height, fit, label = '', testID }: SvgPictureProps) {
  return (
    <img
      src={`data:image/svg+xml,${encodeURIComponent(markup)}`}
      width={width}
      height={height}
      alt={label}
      draggable={false}
      data-testid={testID}
      style={{ objectFit: fit === 'scaleDown' ? 'scale-down' : fit, maxWidth: '100%', flexShrink: 0 }}
    />
  );
}
