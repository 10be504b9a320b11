import type { ReactNode } from 'react';
import { View } from 'react-native';
import { spacing } from '../themes/layout.ts';
import { chipThemes } from '../widgets/chips/chipThemes.ts';
import { type ChipTheme, SimpleChip } from '../widgets/chips/SimpleChip.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { rowStyles } from './rowStyles.ts';

interface RowValueProps {
  /** A text, or what stands in one. */
  readonly value?: ReactNode;
  /** It is no longer due. */
  readonly strikeThrough?: boolean | undefined;
  readonly chipText?: string | undefined;
  /** Green when left out. */
  readonly chipTheme?: ChipTheme | undefined;
}

/** The end of a row: an amount and its status. */
export function RowValue({ value, strikeThrough, chipText, chipTheme }: RowValueProps) {
  return (
    <View style={[rowStyles.end, { gap: spacing.xs }]}>
      {value ? (
        <SarvoText.subtitle2
          textAlign="right"
          style={strikeThrough && { textDecorationLine: 'line-through' }}
        >
          {value}
        </SarvoText.subtitle2>
      ) : null}
      {chipText ? (
        <View>
          <SimpleChip theme={chipTheme ?? chipThemes.green} label={chipText} />
        </View>
      ) : null}
    </View>
  );
}
