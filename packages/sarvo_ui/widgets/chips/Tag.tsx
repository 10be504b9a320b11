/*
 * Draws a coloured box around a short text, with padding and corner left to the caller.
 */
import { View } from 'react-native';
import type { Color } from '../../themes/colors.ts';
import { SarvoText } from '../text/SarvoText.tsx';

interface TagProps {
  readonly text: string;
  readonly textColor: Color;
  readonly backgroundColor: Color;
  readonly padding: number;
  readonly corner: number;
  readonly testID?: string | undefined;
}

/** A few words on a coloured ground, one line of small text high. */
export function Tag({ text, textColor, backgroundColor, padding, corner, testID }: TagProps) {
  // As `minWidth` equals `minHeight`, a single digit does not shrink the box to a sliver.
  // `alignSelf` keeps it from stretching, and `maxWidth` holds long text within the parent.
  const box = {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 16,
    minWidth: 16,
    maxWidth: '100%',
    paddingHorizontal: padding,
    borderRadius: corner,
    backgroundColor,
  } as const;
  return (
    <View style={box} testID={testID}>
      <SarvoText.caption1 color={textColor} textAlign="center">
        {text}
      </SarvoText.caption1>
    </View>
  );
}
