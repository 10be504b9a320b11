import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { Messages } from 'sarvo_l10n';
import type { ScreenBuilder } from './SarvoRoute.ts';

/**
 * A route whose screen, with all that only it uses, loads when it is first opened:
 * `child: lazyScreen(async () => (await import('./presentation/otpRoutes.tsx')).otpScreen)`.
 */
export function lazyScreen(load: () => Promise<ScreenBuilder>): ScreenBuilder {
  let builder: ScreenBuilder | undefined;
  const loadOnce = async () => {
    const loaded = await load();
    await Messages.ready();
    builder = loaded;
  };
  return (screenArguments) =>
    builder ? (
      builder(screenArguments)
    ) : (
      <LazyScreen load={loadOnce} draw={() => builder?.(screenArguments)} />
    );
}

interface LazyScreenProps {
  readonly load: () => Promise<void>;
  readonly draw: () => ReactNode;
}

function LazyScreen({ load, draw }: LazyScreenProps) {
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>('loading');
  useEffect(() => {
    if (phase !== 'loading') return;
    let isGone = false;
    const settle = (next: 'loaded' | 'failed') => () => isGone || setPhase(next);
    load().then(settle('loaded'), settle('failed'));
    return () => {
      isGone = true;
    };
  }, [phase, load]);
  if (phase === 'loaded') return draw();
  return (
    <View style={styles.page}>
      {phase === 'loading' ? (
        <ActivityIndicator color={red} accessibilityLabel="…" />
      ) : (
        // The texts may be what failed to load: a sign everybody knows stands in.
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Retry"
          style={styles.retry}
          onPress={() => setPhase('loading')}
        >
          <Text style={styles.sign}>↻</Text>
        </Pressable>
      )}
    </View>
  );
}

const red = '#E11931';
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  retry: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  sign: { fontSize: 40, color: red },
});
