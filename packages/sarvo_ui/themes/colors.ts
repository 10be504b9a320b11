/** A colour as React Native and the browser write it: "#RRGGBB", or "#RRGGBBAA" when it is see-through. */
export type Color = string;

/** The colour of a 32-bit number 0xAARRGGBB, as designs state them. */
export function argb(value: number): Color {
  const digits = value.toString(16).toUpperCase().padStart(8, '0');
  const alpha = digits.slice(0, 2);
  return `#${digits.slice(2)}${alpha === 'FF' ? '' : alpha}`;
}

/** The same colour at another opacity, from 0 to 1. */
export function withOpacity(color: Color, opacity: number): Color {
  const { red, green, blue } = channels(color);
  return argb(toNumber(opacity * 255, red, green, blue));
}

const darkerBy = 0.2;

/** The same hue, saturation and opacity with the lightness lowered by a fifth of the scale. */
export function darken(color: Color): Color {
  const { alpha, red, green, blue } = channels(color);
  const max = Math.max(red, green, blue) / 255;
  const min = Math.min(red, green, blue) / 255;
  const lightness = (max + min) / 2;
  const saturation = max === min ? 0 : (max - min) / (1 - Math.abs(2 * lightness - 1));
  const darker = Math.max(0, lightness - darkerBy);
  const chroma = (1 - Math.abs(2 * darker - 1)) * saturation;
  const lowest = darker - chroma / 2;
  // Where each channel stood between the lowest and the highest is what makes the hue.
  const move = (channel: number) =>
    max === min ? darker * 255 : (lowest + (chroma * (channel / 255 - min)) / (max - min)) * 255;
  return argb(toNumber(alpha, move(red), move(green), move(blue)));
}

function channels(color: Color) {
  const at = (index: number) => Number.parseInt(color.slice(index, index + 2) || 'FF', 16);
  return { red: at(1), green: at(3), blue: at(5), alpha: at(7) };
}

function toNumber(...bytes: readonly number[]): number {
  return bytes.reduce((value, byte) => value * 256 + Math.round(byte), 0);
}
