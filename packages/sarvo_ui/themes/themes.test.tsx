/*
 * Checks the colour arithmetic on exact values, then renders texts to see which colour and
 * typeface reach them through the theme scopes and from a surrounding text.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { SarvoTextSpan } from '../widgets/text/SarvoTextSpan.tsx';
import { ColorTheme } from './ColorTheme.tsx';
import { getDefaultColorThemeData } from './ColorThemeData.ts';
import { argb, darken, withOpacity } from './colors.ts';
import { TextStyleTheme } from './TextStyleTheme.tsx';
import { getDefaultTextStyleThemeData } from './TextStyleThemeData.ts';

test('colours are read from numbers with the opacity first', () => {
  expect(argb(0xffe11931)).toBe('#E11931');
  expect(argb(0x407d7d7d)).toBe('#7D7D7D40');
  // Zero has a single hex digit, so this fails unless argb pads it to eight.
  expect(argb(0x00000000)).toBe('#00000000');
  // 0.25 × 255 is 63.75, which rounds to 64, or 0x40.
  expect(withOpacity('#7D7D7D', 0.25)).toBe('#7D7D7D40');
});

test.each([
  ['white becomes a light grey', 0xffffffff, 0xffcccccc],
  ['a dark colour becomes black and keeps its opacity', 0x80330000, 0x80000000],
  ['hue and saturation stay', 0xffff0000, 0xff990000],
  ['all channels move', 0xff0077c8, 0xff003a62],
])('darken: %s', (_, color, darker) => {
  expect(darken(argb(color))).toBe(argb(darker));
});

test('texts take colour and typeface from the scopes above them', () => {
  const colors = { ...getDefaultColorThemeData(), textPrimary: '#112233' };
  render(
    <ColorTheme data={colors}>
      <TextStyleTheme data={getDefaultTextStyleThemeData('hi')}>
        <SarvoText.body2>नमस्ते</SarvoText.body2>
      </TextStyleTheme>
    </ColorTheme>,
  );
  const style = getComputedStyle(screen.getByText('नमस्ते'));
  expect(style.color).toBe('rgba(17, 34, 51, 1.00)');
  expect(style.fontFamily).toContain('Poppins');
});

test('a run with a decoration and no colour takes the colour of its sentence', () => {
  render(
    <SarvoText.body2 color="#E11931">
      <SarvoTextSpan.body2 decoration="underline">terms</SarvoTextSpan.body2>
      <SarvoTextSpan.body2>plain</SarvoTextSpan.body2>
    </SarvoText.body2>,
  );
  expect(getComputedStyle(screen.getByText('terms')).color).toBe('rgba(225, 25, 49, 1.00)');
  // 56 is 0x38, from the default textPrimary: without a decoration the run keeps its own default
  // and not the red around it.
  expect(getComputedStyle(screen.getByText('plain')).color).toBe('rgba(56, 56, 56, 1.00)');
});
