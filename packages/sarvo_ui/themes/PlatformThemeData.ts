import type { TextStyle } from 'react-native';
import type { ColorThemeData } from './ColorThemeData.ts';
import { type Color, withOpacity } from './colors.ts';
import type { TextStyleThemeData } from './TextStyleThemeData.ts';

/** How plain controls look: what the kit draws where a widget states no colour of its own. */
export interface PlatformThemeData {
  readonly primaryColor: Color;
  /** The ground of screens and of controls that have none. */
  readonly canvasColor: Color;
  readonly dividerColor: Color;
  readonly disabledColor: Color;
  /** A tick box, radio button or switch that is off, and one that is on. */
  readonly unselectedWidgetColor: Color;
  readonly selectedWidgetColor: Color;
  readonly appBar: { readonly iconColor: Color; readonly titleStyle: TextStyle };
  readonly tabBar: {
    readonly indicatorColor: Color;
    readonly labelStyle: TextStyle;
    readonly unselectedLabelStyle: TextStyle;
  };
}

export function getDefaultThemeData(colors: ColorThemeData, texts: TextStyleThemeData): PlatformThemeData {
  return {
    primaryColor: colors.primary,
    canvasColor: colors.white,
    dividerColor: colors.backgroundGrey,
    disabledColor: colors.grey6,
    unselectedWidgetColor: colors.grey4,
    selectedWidgetColor: colors.info,
    appBar: { iconColor: colors.primary, titleStyle: { ...texts.header6, color: colors.textBrand } },
    tabBar: {
      indicatorColor: colors.primary,
      labelStyle: { ...texts.subtitle2, color: colors.textPrimary },
      unselectedLabelStyle: { ...texts.subtitle2, color: withOpacity(colors.textPrimary, 0.7) },
    },
  };
}

/** Still a light theme: a darker brand colour on a grey ground. */
export function getDarkThemeData(colors: ColorThemeData, texts: TextStyleThemeData): PlatformThemeData {
  return {
    ...getDefaultThemeData(colors, texts),
    primaryColor: colors.primaryDark,
    canvasColor: colors.grey6,
  };
}
