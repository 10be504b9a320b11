import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { argb } from '../themes/colors.ts';
import { spacing } from '../themes/layout.ts';
import { type ChipTheme, SimpleChip } from '../widgets/chips/SimpleChip.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { rowStyles } from './rowStyles.ts';

interface RowValueProps {
  /** A text, or what stands in one. */
  readonly value?: ReactNode;
  readonly chipText?: string | undefined;
  /** Green when left out. */
  readonly chipTheme?: ChipTheme | undefined;
}

/** The end of a row: an amount and its status. */
export function RowValue({ value, chipText, chipTheme }: RowValueProps) {
  const { textSuccess } = useColorTheme();
  const theme = chipTheme ?? { textColor: textSuccess, backgroundColor: argb(0xffd1efe3) };
  return (
    <View style={[rowStyles.end, { gap: spacing.xs }]}>
      {value ? <SarvoText.subtitle2 textAlign="right">{value}</SarvoText.subtitle2> : null}
      {chipText ? (
        <View>
          <SimpleChip theme={theme} label={chipText} />
        </View>
      ) : null}
    </View>
  );
}
