/*
 * Lays a slanted "Insider" ribbon over the top left corner of its children, or gives them back
 * untouched when it isn't to show.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { argb, SarvoText, useColorTheme } from 'sarvo_ui';

interface InsiderBannerProps {
  readonly show: boolean;
  readonly children: ReactNode;
}

/** Marks a screen with a ribbon for the lender's own staff. */
export function InsiderBanner({ show, children }: InsiderBannerProps) {
  const { white } = useColorTheme();
  // The children have no wrapper here, so switching show while they are mounted moves them in the
  // tree, and React mounts them anew with their state lost.
  if (!show) return children;
  return (
    <View style={styles.area}>
      {children}
      <View style={styles.corner}>
        <View style={styles.ribbon}>
          <SarvoText.caption4 color={white}>Insider</SarvoText.caption4>
        </View>
      </View>
    </View>
  );
}

/**
 * Side of the square that cuts the ribbon off. The ribbon is 80 wide and starts at -22, so before
 * it is turned it runs to 58 and sticks out on both sides.
 */
const corner = 50;

/**
 * The corner lies over the content, and pointerEvents lets taps through to what is below it.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: corner,
    height: corner,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  ribbon: {
    position: 'absolute',
    top: 10,
    left: -22,
    width: 80,
    alignItems: 'center',
    transform: [{ rotate: '-45deg' }],
    backgroundColor: argb(0xff673ab7),
  },
});
