/*
 * Draws a rounded white bar in place of a line of text, its height looked up by text size and its
 * width either fixed or derived from the page.
 */
import { View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { usePageWidth } from '../../utils/usePageWidth.ts';

const heights = { header6: 20, body1: 14, header4: 32, thin: 8, unknown: 16 } as const;

type ShimmerTypographySize = keyof typeof heights;

/**
 * The union lets a caller give `width` or `margin`, not both. On a page 360 wide, a margin of 100
 * gives a bar of 260.
 */
type ShimmerTypographyProps = { readonly size: ShimmerTypographySize } & (
  | { readonly width: number; readonly margin?: undefined }
  /** As wide as the page without this. */
  | { readonly width?: undefined; readonly margin: number }
);

/** Stands for a line of text inside a shimmer. */
export function ShimmerTypography({ size, width, margin = 0 }: ShimmerTypographyProps) {
  const { white } = useColorTheme();
  const pageWidth = usePageWidth();
  const line = {
    width: width ?? pageWidth - margin,
    maxWidth: '100%',
    height: heights[size],
    marginBottom: spacing.s,
    borderRadius: 15,
    backgroundColor: white,
  } as const;
  return <View style={line} />;
}
