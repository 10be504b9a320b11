/*
 * Lays a loading sign over its children by handing Veiled either a translucent veil or a plain
 * spinner. With keepContentVisible the children stay mounted underneath; without it Veiled takes
 * them out of the tree while loading, and state held in them is lost.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { argb, Loading, SarvoProgressIndicator } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { Veiled } from './Veiled.tsx';

interface ProgressContainerProps {
  readonly isLoading: boolean;
  /** Veils the content while loading; otherwise a spinner stands in for it. */
  readonly keepContentVisible: boolean;
  readonly children: ReactNode;
}

/** Content that has to be waited for. */
export function ProgressContainer({ isLoading, keepContentVisible, children }: ProgressContainerProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const veil = keepContentVisible ? (
    <View style={[styles.centred, styles.veil]} testID="__progressIndicator__">
      <Loading isFullScreen />
    </View>
  ) : (
    <View style={styles.centred}>
      <SarvoProgressIndicator />
    </View>
  );
  // When nothing loads, the veil is false; Veiled then leaves the children in reach and gives its
  // live region no text.
  return (
    <Veiled veil={isLoading && veil} text={l10n.loading} isDense={!keepContentVisible}>
      {children}
    </Veiled>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: argb(0xa0ffffff) },
});
