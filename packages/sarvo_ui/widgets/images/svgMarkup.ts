import type { Color } from '../../themes/colors.ts';

/** Paints every filled or drawn part in one colour. */
export function tint(markup: string, color: Color): string {
  return markup.replace(/\b(fill|stroke|stop-color)="(?!none)[^"]*"/g, `$1="${color}"`);
}

interface Size {
  readonly width?: number | undefined;
  readonly height?: number | undefined;
}

/** A side that is left out follows from the other one and the picture's own shape. */
export function sizeOf(markup: string, { width, height }: Size): Required<Size> {
  const [, ownWidth = 24, ownHeight = 24] =
    markup.match(/viewBox="0 0 ([\d.]+) ([\d.]+)"/)?.map(Number) ?? [];
  return {
    width: width ?? (height === undefined ? ownWidth : (height * ownWidth) / ownHeight),
    height: height ?? (width === undefined ? ownHeight : (width * ownHeight) / ownWidth),
  };
}
