import type { TextStyle } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import { FittedText } from './FittedText';

interface FigureProps {
  readonly size: 'header4' | 'header5' | 'header6';
  /** The main text colour when left out. */
  readonly color?: Color | undefined;
  readonly textAlign?: TextStyle['textAlign'];
  readonly testID?: string | undefined;
  readonly children: string;
}

/** A large amount, whole on one line: its letters get smaller where there is little room. */
export function Figure({ size, color, textAlign, testID, children }: FigureProps) {
  const { textPrimary } = useColorTheme();
  const { fontSize = 24, ...style } = useTextStyleTheme()[size];
  return (
    <FittedText
      fontSize={fontSize}
      minFontSize={12}
      style={[style, { color: color ?? textPrimary, textAlign }]}
      testID={testID}
    >
      {children}
    </FittedText>
  );
}
