/*
 * Draws a heading band between groups of rows, or hands over to `ListDivider` when there is no
 * text, so a list can put it above each row.
 */
import { type TextStyle, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoText } from '../text/SarvoText.tsx';
import { ListDivider } from './ListDivider.tsx';

interface ListTextDividerProps {
  /** Heads the rows below it. Without one there is only a line. */
  readonly value?: string | undefined;
  readonly textAlign?: TextStyle['textAlign'];
  readonly width?: number;
  readonly testID?: string;
}

export function ListTextDivider({ value, textAlign = 'center', width, testID }: ListTextDividerProps) {
  const colors = useColorTheme();
  // Only `undefined` gives the line, an empty text still draws a band. The line takes no `width`,
  // `textAlign` or `testID`.
  if (value === undefined) return <ListDivider />;
  const band = {
    width,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    backgroundColor: colors.backgroundGreyLight,
  };
  return (
    <View style={band} testID={testID}>
      <SarvoText.caption1 role="heading" aria-level={2} color={colors.textSecondary} textAlign={textAlign}>
        {value}
      </SarvoText.caption1>
    </View>
  );
}
