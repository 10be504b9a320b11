/*
 * Measures how well the default colours stand out by turning each into a luminance and comparing
 * two of them. Chip texts need a ratio of 4.5, field outlines 3 against white.
 */
import { expect, test } from 'vitest';
import { inputColors } from '../inputs/decoration/inputColors.ts';
import { chipThemes } from '../widgets/chips/chipThemes.ts';
import { getDefaultColorThemeData } from './ColorThemeData.ts';
import type { Color } from './colors.ts';

const colors = getDefaultColorThemeData();

/** By WCAG 2.2. */
function contrast(...pair: readonly [Color, Color]): number {
  // Sorted, so the order of the pair doesn't matter. Black and white give 1.05 / 0.05 = 21, equal
  // colours 1.
  const [darker = 0, lighter = 0] = pair.map(luminance).sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

function luminance(color: Color): number {
  // Reads the three colour channels and skips any opacity digits, so the ratio holds for opaque
  // colours.
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((index) => {
    const channel = Number.parseInt(color.slice(index, index + 2), 16) / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

test.each(Object.entries(chipThemes))('a %s chip can be read', (_, { textColor, backgroundColor }) => {
  expect(contrast(textColor, backgroundColor)).toBeGreaterThanOrEqual(4.5);
});

test.each([{}, { isError: true }, { isVerified: true }, { hasFocus: true }])(
  'the outline of a field with %o can be seen',
  (state) => {
    // The state comes last, so its own hasFocus wins over the false.
    const { borderColor } = inputColors(colors, { hasFocus: false, ...state });
    expect(contrast(borderColor, colors.white)).toBeGreaterThanOrEqual(3);
  },
);
