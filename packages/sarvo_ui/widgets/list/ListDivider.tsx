/*
 * Draws a line one unit high in the theme's `grey7`, kept off both edges by `spacing.m`.
 */
import { View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';

/** A thin line between rows. */
export function ListDivider() {
  const { grey7 } = useColorTheme();
  return <View style={{ height: 1, marginHorizontal: spacing.m, backgroundColor: grey7 }} />;
}
