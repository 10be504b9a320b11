/*
 * Leaves the shrinking to the native Text, which scales the letters down until they fit on one
 * line.
 */
import { Text, type TextProps } from 'react-native';

interface FittedTextProps extends Pick<TextProps, 'style' | 'testID'> {
  readonly fontSize: number;
  readonly minFontSize: number;
  readonly children: string;
}

/** One line whose letters shrink until it fits. */
export function FittedText({ fontSize, minFontSize, style, ...text }: FittedTextProps) {
  // The lower limit is a share of the full size: 12 of 24 gives 0.5. `fontSize` comes after
  // `style` and wins over a size set there.
  return (
    <Text
      allowFontScaling={false}
      {...text}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={minFontSize / fontSize}
      style={[style, { fontSize }]}
    />
  );
}
