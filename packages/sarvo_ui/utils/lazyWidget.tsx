/*
 * Wraps a dynamic import in a component that shows progress while loading, the real widget once it
 * is there, and a retry button after a failure. An effect starts the load whenever there is
 * neither widget nor failure, so clearing the failure is all that a retry has to do.
 */
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useArrival, useNewVersion } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../l10n/L10nSarvoUi.ts';
import { TertiaryButton } from '../widgets/buttons/TertiaryButton.tsx';
import { SarvoProgressIndicator } from '../widgets/progress/SarvoProgressIndicator.tsx';

/**
 * A widget that brings a large library, which loads when the widget is first shown:
 * `export const Map = lazyWidget(async () => (await import('./MapView')).MapView)`.
 */
export function lazyWidget<P extends object>(load: () => Promise<ComponentType<P>>): ComponentType<P> {
  // Shared by all places that show this widget: once loaded, later ones start with it and skip the
  // progress indicator.
  let loaded: ComponentType<P> | undefined;
  return function LazyWidget(props: P) {
    const [Widget, setWidget] = useState(() => loaded);
    const [failure, setFailure] = useState<{ readonly error: unknown }>();
    const wasAskedAgain = useRef(false);
    const seekNewVersion = useNewVersion();
    const retry = () => setFailure(undefined);
    const askAgain = () => {
      wasAskedAgain.current = true;
      retry();
    };
    useArrival(failure?.error, retry);
    // Only after a tap on the button is a new version sought first. The progress indicator stays
    // meanwhile, and an error of that search is swallowed so that the button comes back.
    const fail = useEffectEvent(async (error: unknown) => {
      if (wasAskedAgain.current) await seekNewVersion(error).catch(() => {});
      setFailure({ error });
    });
    useEffect(() => {
      if (Widget || failure) return;
      load().then(
        (component) => {
          loaded = component;
          // Wrapped in a function, because React would call a bare component as a state updater.
          setWidget(() => component);
        },
        (error: unknown) => fail(error),
      );
    }, [Widget, failure]);
    if (Widget) return <Widget {...props} />;
    return (
      <View style={styles.centred}>
        {failure ? <Retry onPressed={askAgain} /> : <SarvoProgressIndicator />}
      </View>
    );
  };
}

function Retry({ onPressed }: { readonly onPressed: () => void }) {
  const l10n = useL10n(L10nSarvoUi);
  return <TertiaryButton text={l10n.tryAgain} icon="refresh_outline" onPressed={onPressed} />;
}

const styles = StyleSheet.create({
  centred: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
});
