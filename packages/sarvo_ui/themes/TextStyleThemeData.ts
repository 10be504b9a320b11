import type { TextStyle } from 'react-native';
import { fontStack } from './fontStack';

const semiBold = '600';
const regular = '400';

/** Size, weight, letter spacing, and line height as a multiple of the size. */
const scale = {
  header4: [32, semiBold, 0.25, 1.5],
  header5: [24, semiBold, 0, 1.5],
  header6: [20, semiBold, 0.15, 1.4],
  subtitle1: [16, semiBold, 0.15, 1.5],
  subtitle2: [14, semiBold, 0.1, 1.43],
  body1: [14, regular, 0.25, 1.43],
  body2: [14, regular, 0.25, 1.43],
  body3: [14, semiBold, 0.1, 1.43],
  caption1: [12, semiBold, 0.4, 1.34],
  caption2: [12, regular, 0.4, 1.34],
  caption4: [10, regular, 0.4, 1.4],
  button1: [14, semiBold, 0.15, 1.72],
  button2: [12, semiBold, 0.1, 1.7],
} as const;

export type TextStyleName = keyof typeof scale;

/** The thirteen styles that every text of the app uses. They have no colour: the text widget adds it. */
export type TextStyleThemeData = Readonly<Record<TextStyleName, Readonly<TextStyle>>>;

/** The typeface for a language: Lexend has no Devanagari. */
function getFontFamily(languageCode?: string): 'Lexend' | 'Poppins' {
  return languageCode === 'hi' ? 'Poppins' : 'Lexend';
}

export function getDefaultTextStyleThemeData(languageCode?: string): TextStyleThemeData {
  const fontFamily = fontStack(getFontFamily(languageCode));
  const style = (name: TextStyleName): TextStyle => {
    const [fontSize, fontWeight, letterSpacing, lineHeight] = scale[name];
    return { fontFamily, fontSize, fontWeight, letterSpacing, lineHeight: fontSize * lineHeight };
  };
  const names = Object.keys(scale) as TextStyleName[];
  return Object.fromEntries(names.map((name) => [name, style(name)])) as TextStyleThemeData;
}
