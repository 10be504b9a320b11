/*
 * Draws a vertical gradient from clear at the top to the page's grey at 30% of the height, and
 * solid below: at a height of 56, the lowest 39 or so.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useColorTheme } from 'sarvo_ui';

/** Fades content out behind the main navigation bar. */
export function QRBackground({ height }: { readonly height: number }) {
  const { backgroundGrey } = useColorTheme();
  // Gradients are looked up by id across the page, so each needs its own.
  const id = useId();
  return (
    <Svg width="100%" height={height} aria-hidden>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={backgroundGrey} stopOpacity={0} />
          <Stop offset="0.3" stopColor={backgroundGrey} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
