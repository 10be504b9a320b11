/*
 * Centres a tick on a round disc. The tick has the theme's canvas colour, so it looks cut out
 * where that same colour lies behind the disc.
 */
import { View } from 'react-native';
import type { Color } from '../../themes/colors.ts';
import { ownColors } from '../../themes/ownColors.ts';
import { usePlatformTheme } from '../../themes/PlatformTheme.tsx';
import { SarvoIcon } from './SarvoIcon.tsx';

interface CheckmarkProps {
  readonly size: number;
  readonly color: Color;
}

/** A tick cut out of a coloured disc. */
export function Checkmark({ size, color }: CheckmarkProps) {
  const { canvasColor } = usePlatformTheme();
  // Everything scales with `size`: 24 gives a corner radius of 12 and a tick of 18.
  const disc = {
    ...ownColors,
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: color,
  } as const;
  return (
    <View style={disc}>
      <SarvoIcon name="checkmark_outline" size={0.75 * size} color={canvasColor} />
    </View>
  );
}
