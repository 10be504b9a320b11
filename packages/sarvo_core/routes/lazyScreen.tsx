import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Messages } from 'sarvo_l10n';
import { LoadFailure } from './LoadFailure.tsx';
import { reloadPage } from './reloadPage';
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
  const [phase, setPhase] = useState<'loading' | 'again' | 'loaded' | 'failed'>('loading');
  useEffect(() => {
    if (phase === 'loaded' || phase === 'failed') return;
    let isGone = false;
    const settle = (next: 'loaded' | 'failed') => {
      if (isGone) return;
      setPhase(next);
      // Its host may have a newer version by now, without the files of this one.
      if (next === 'failed' && phase === 'again') void reloadPage();
    };
    load().then(
      () => settle('loaded'),
      () => settle('failed'),
    );
    return () => {
      isGone = true;
    };
  }, [phase, load]);
  if (phase === 'loaded') return draw();
  if (phase === 'failed') return <LoadFailure onRetry={() => setPhase('again')} />;
  return (
    <View style={styles.page}>
      <ActivityIndicator color="#E11931" accessibilityLabel="…" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
});
