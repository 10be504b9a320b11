/*
 * Draws a banner whose colours and usual icon follow from its `type`. `themeOf` turns the kind
 * into two colours and an icon name, and `Alert` sets them out as a row of icon, text and optional
 * close icon, with an optional button below. Nothing here remembers whether the banner was closed:
 * `onClose` only tells the caller, who has to stop rendering it. Errors get the role `alert`,
 * which screen readers announce at once, and the other kinds the politer `status`.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useErrorPlace } from '../../inputs/forms/ErrorGuide.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { ColorThemeData } from '../../themes/ColorThemeData.ts';
import { argb, type Color } from '../../themes/colors.ts';
import { radius, spacing } from '../../themes/layout.ts';
import { useControlNames } from '../../utils/useControlNames.ts';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import type { SarvoIconName } from '../icons/SarvoIcons.ts';
import { TappableIcon } from '../icons/TappableIcon.tsx';
import { SarvoText } from '../text/SarvoText.tsx';

export type BannerType = 'error' | 'info' | 'success' | 'warning';

interface AlertTheme {
  readonly foregroundColor: Color;
  readonly backgroundColor: Color;
  readonly icon: SarvoIconName;
}

/**
 * The switch has a case for every `BannerType` and no default. A kind added without a case then
 * fails the type check, because the function could end without returning an `AlertTheme`.
 */
function themeOf(type: BannerType, colors: ColorThemeData): AlertTheme {
  switch (type) {
    case 'error':
      return {
        foregroundColor: colors.error,
        backgroundColor: colors.primaryTint,
        icon: 'alert_circle_outline',
      };
    case 'info':
      return {
        foregroundColor: colors.textInfo,
        backgroundColor: colors.backgroundBlue,
        icon: 'information_circle_outline',
      };
    case 'success':
      return {
        foregroundColor: colors.textSuccess,
        backgroundColor: argb(0xffecf8ea),
        icon: 'checkmark_circle_outline',
      };
    // Both colours are fixed here, so a change of the colour theme doesn't reach this kind; of
    // `success` only the background is fixed. The icon is the same as that of `info`, which leaves
    // the colours to tell the two apart.
    case 'warning':
      return {
        foregroundColor: argb(0xffa94800),
        backgroundColor: argb(0xfffff3e0),
        icon: 'information_circle_outline',
      };
  }
}

interface AlertProps {
  readonly text: string;
  readonly type: BannerType;
  /** Replaces the icon of its kind. */
  readonly icon?: SarvoIconName | undefined;
  /** Puts a close icon at the right. */
  readonly onClose?: (() => void) | undefined;
  /** A `PrimaryButton` under the text. */
  readonly button?: ReactElement | undefined;
  /** Leaves room around the box. */
  readonly hasPadding?: boolean;
  /** Otherwise the box hangs from what is above it. */
  readonly allCornersRounded?: boolean;
  readonly testID?: string | undefined;
}

/** A coloured banner inside a screen. */
export function Alert({
  text,
  type,
  icon,
  onClose,
  button,
  hasPadding = false,
  allCornersRounded = false,
  testID,
}: AlertProps) {
  const theme = themeOf(type, useColorTheme());
  const names = useControlNames();
  // Hooks have to run in the same order on every render, so this one is called for every kind and
  // learns from its argument whether the banner is an error.
  const place = useErrorPlace(type === 'error');
  // Only the top corners vary. The bottom ones are rounded in `styles.box` whatever the props say.
  const top = allCornersRounded ? radius.m : 0;
  // What depends on props stands apart from the static styles and is merged over them. A banner
  // with a button gets the wider padding `spacing.m`, one without it `spacing.s`.
  const box = {
    margin: hasPadding ? spacing.m : 0,
    padding: button ? spacing.m : spacing.s,
    backgroundColor: theme.backgroundColor,
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
  };
  return (
    <View {...place} role={type === 'error' ? 'alert' : 'status'} style={[styles.box, box]} testID={testID}>
      <View style={styles.row}>
        <View style={styles.icon}>
          <SarvoIcon name={icon ?? theme.icon} size={20} color={theme.foregroundColor} />
        </View>
        <SarvoText.caption1 color={theme.foregroundColor} style={styles.text}>
          {text}
        </SarvoText.caption1>
        {onClose && (
          <View style={styles.close}>
            <TappableIcon
              name="close_outline"
              color={theme.foregroundColor}
              label={names.close}
              onPress={onClose}
            />
          </View>
        )}
      </View>
      {button && <View style={styles.button}>{button}</View>}
    </View>
  );
}

/**
 * The icon of 20 is centred in a cell of 24, which leaves 2 above and below it. As the row aligns
 * its items to the top, the icon stays at the first lines when a long text wraps, while a text
 * lower than its neighbours is centred beside them.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', borderBottomLeftRadius: radius.m, borderBottomRightRadius: radius.m },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  icon: { height: 24, justifyContent: 'center', marginRight: spacing.s },
  text: { flex: 1, alignSelf: 'center' },
  close: { marginLeft: spacing.m },
  button: { marginTop: spacing.m },
});
