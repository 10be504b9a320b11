/*
 * Builds the app's default colours, each turned by argb from a number into a colour string. The
 * type of a colour theme is taken from what the function returns, so the names are kept in one
 * place. Every call makes a new object, which a caller may spread and override in part.
 */
import { argb, type Color } from './colors.ts';

/** A colour and its ten shades, lightest first. */
interface Swatch {
  readonly primary: Color;
  readonly shades: Readonly<Record<50 | 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900, Color>>;
}

/** The colours of the whole app, by what they are for. */
export function getDefaultColorThemeData() {
  // The shades share this red and differ in opacity, so what lies behind them shows through. Shade
  // 50 has alpha 0x19, which is 25 of 255 or about a tenth, and comes out as #E1193119; shade 900
  // is the opaque colour itself.
  const brand = argb(0xffe11931);
  return {
    primarySwatch: {
      primary: brand,
      shades: {
        50: argb(0x19e11931),
        100: argb(0x33e11931),
        200: argb(0x4ce11931),
        300: argb(0x66e11931),
        400: argb(0x7fe11931),
        500: argb(0x99e11931),
        600: argb(0xb2e11931),
        700: argb(0xcce11931),
        800: argb(0xe5e11931),
        900: brand,
      },
    } satisfies Swatch,
    primaryDarkest: argb(0xff7c0316),
    primaryDark: argb(0xff9e071f),
    primary: brand,
    primaryLight: argb(0xffe2304d),
    secondary: argb(0xff404040),
    success: argb(0xff35b520),
    error: argb(0xffbd0811),
    info: argb(0xff0077c8),
    warning: argb(0xfffed43d),
    highlight: argb(0xfffff2f3),
    grey1: argb(0xff383838),
    grey2: argb(0xff666666),
    grey3: argb(0xff7d7d7d),
    grey4: argb(0xff949494),
    grey5: argb(0xffb3b3b3),
    grey6: argb(0xffd1d1d1),
    grey7: argb(0xffededed),
    white: argb(0xffffffff),
    background: argb(0xffffffff),
    surface: argb(0xffffffff),
    backgroundGrey: argb(0xfff2f2f2),
    backgroundGreyDark: argb(0xffededed),
    backgroundGreyLight: argb(0xfff6f6f6),
    backgroundBlueLight: argb(0xfff0f7fc),
    backgroundBlue: argb(0xffe5f3fb),
    textBrand: brand,
    textInfo: argb(0xff006fc2),
    textSuccess: argb(0xff14810a),
    textError: argb(0xffae060c),
    textPrimary: argb(0xff383838),
    textSecondary: argb(0xff666666),
    textInverse: argb(0xffffffff),
    surfaceInverse: argb(0xff535353),
    primaryTint: argb(0xffffeaec),
    primaryTintStrong: argb(0xfff08c98),
    errorAlt: argb(0xffbd0811),
  } as const;
}

/**
 * A colour added above becomes required in every theme passed to ColorTheme.
 */
export type ColorThemeData = Readonly<ReturnType<typeof getDefaultColorThemeData>>;
