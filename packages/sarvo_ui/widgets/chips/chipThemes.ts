/*
 * Holds ready colour pairs for `SimpleChip`.
 */
import { argb } from '../../themes/colors.ts';
import type { ChipTheme } from './SimpleChip.tsx';

/**
 * Text colour first, ground second, each as eight hex digits with the opacity in front: 0xff is
 * fully opaque.
 */
const theme = (textColor: number, backgroundColor: number): ChipTheme => ({
  textColor: argb(textColor),
  backgroundColor: argb(backgroundColor),
});

/** The colours of chips that tell how something stands. */
export const chipThemes = {
  red: theme(0xffbd0811, 0xfffff2f3),
  green: theme(0xff14810a, 0xffecf8ea),
  orange: theme(0xffa94800, 0xfffff3e0),
  blue: theme(0xff006fc2, 0xffe5f3fb),
  grey: theme(0xff666666, 0xffededed),
} as const;
