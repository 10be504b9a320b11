/*
 * Shows that the app is busy with a hopping figure, beside the text of `Processing` or alone. One
 * animated value runs between 0 and 1 for as long as the figure is mounted, and its height is
 * derived from that.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { mascot } from '../../assets/mascot.ts';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { nativeDriver } from '../../utils/nativeDriver.ts';
import { SvgPicture } from '../images/SvgPicture';
import { Processing } from './Processing.tsx';

interface LoadingProps {
  /** The figure alone, a third of the screen wide. */
  readonly isFullScreen?: boolean;
}

/** The app's figure hops while the customer waits. */
export function Loading({ isFullScreen = false }: LoadingProps) {
  const { width, height } = useWindowDimensions();
  const l10n = useL10n(L10nSarvoUi);
  // The shorter side counts, so the figure also fits a screen on its side: 390 by 840 gives 130.
  const size = isFullScreen ? Math.min(width, height) / 3 : 64;
  return (
    <View role="progressbar" aria-label={l10n.loading} style={styles.row}>
      <View style={!isFullScreen && styles.beside}>
        <HoppingMascot size={size} />
      </View>
      {!isFullScreen && <Processing />}
    </View>
  );
}

/**
 * Built once when the module loads, and shared by all figures on the screen.
 */
const figure = mascot({ mood: 'delighted', arms: 'up' });

export function HoppingMascot({ size }: { readonly size: number }) {
  const [lift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number, easing: (value: number) => number) =>
      Animated.timing(lift, { toValue, duration: 350, easing, ...nativeDriver });
    // Slows down towards the top and speeds up on the way down, as a real jump does; one hop takes
    // 700 ms.
    const up = to(1, Easing.out(Easing.quad));
    const down = to(0, Easing.in(Easing.quad));
    const hops = Animated.loop(Animated.sequence([up, down]));
    hops.start();
    // The loop has no end of its own.
    return () => hops.stop();
  }, [lift]);
  // Positive is down: at size 64 the figure moves from 5.12 below its place to 5.12 above it.
  const translateY = lift.interpolate({ inputRange: [0, 1], outputRange: [size * 0.08, -size * 0.08] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ translateY }] }}>
      <SvgPicture markup={figure} width={size} height={size} fit="contain" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  beside: { marginVertical: 12, marginRight: 32 },
});
