/*
 * Shows a sheet at the bottom edge that opens and closes on a tap or a vertical pull. Both
 * gestures end in move, which holds the one decision whether anything changes. The sheet doesn't
 * follow the finger: it reacts on release, and the animation runs from the open state alone.
 */
import { useEffectEvent, useState } from 'react';
import { PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { AnimatedClipRect, pageWidth, radius, SarvoText, spacing, useColorTheme, useInsets } from 'sarvo_ui';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { IntroductionNotes } from '../entry/IntroductionNotes.tsx';

/** How far a finger moves before it pulls rather than taps. */
const pull = 10;

/** Lies at the bottom of the picture; pulled up or tapped, it tells how scanning goes. */
export function ScanningGuide({ onMoved }: { readonly onMoved: () => void }) {
  const l10n = useL10n(L10nTiroTransactions);
  const { white, grey6 } = useColorTheme();
  const { bottom } = useInsets();
  const [isOpen, setIsOpen] = useState(false);
  // Pulling an open sheet further up changes nothing, so onMoved isn't called for it.
  const move = (isOpening: boolean) => {
    if (isOpening === isOpen) return;
    setIsOpen(isOpening);
    onMoved();
  };
  // Distances grow downwards: a release at -40 opens, one at 40 closes. The effect event sees the
  // current isOpen, although the responder calling it was created on the first render.
  const onPulled = useEffectEvent((distance: number) => move(distance < 0));
  // Kept in state so that one responder serves all renders; a new one in mid-pull would have lost
  // the distance so far.
  const [handle] = useState(
    () =>
      PanResponder.create({
        // At a distance of 10 the touch is still left to the Pressable; at 11, up or down, the
        // sheet claims it.
        onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > pull,
        onPanResponderRelease: (_, { dy }) => onPulled(dy),
      }).panHandlers,
  );
  return (
    <View
      {...handle}
      style={[styles.sheet, { backgroundColor: white, paddingBottom: bottom }]}
      testID="__guideDraggableScrollableSheet__"
    >
      <Pressable role="button" aria-expanded={isOpen} onPress={() => move(!isOpen)} style={styles.head}>
        <View style={[styles.handle, { backgroundColor: grey6 }]} />
        <SarvoText.subtitle1>{l10n.qrScanGuide}</SarvoText.subtitle1>
      </Pressable>
      <AnimatedClipRect open={isOpen} duration={250}>
        <IntroductionNotes purchase="qr" />
      </AnimatedClipRect>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '100%',
    maxWidth: pageWidth,
    // In a low window, its handle stays in reach.
    maxHeight: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
  },
  head: { minHeight: 90, gap: spacing.m, padding: spacing.m },
  handle: { alignSelf: 'center', width: 40, height: 8, borderRadius: 100 },
});
